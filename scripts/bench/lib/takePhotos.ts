import type { Browser } from '@playwright/test';

import { drawPicture } from '../../../marketplace/pictures';

/** Photos, as the real marketplace sends them. */
export async function takePhotos(browser: Browser) {
  const page = await browser.newPage({ viewport: { width: 400, height: 400 } });
  const photos: Buffer[] = [];
  for (const name of ['bouquet-1', 'bouquet-2', 'bouquet-3', 'bouquet-4', 'cake-1', 'gift-1']) {
    await page.setContent(`<style>body { margin: 0 } svg { width: 400px }</style>${drawPicture(name)}`);
    photos.push(await page.screenshot({ type: 'jpeg' }));
  }
  await page.close();
  return photos;
}
