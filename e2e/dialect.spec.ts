import type { Page } from '@playwright/test';

import { moments } from './drill/moments';
import { control, expect, test } from './journey';

/** Only `npm run drill` compares them. */
const compared = process.env.DRILL === 'all' ? moments : [];

async function read(page: Page, { arrive, open, shows }: (typeof moments)[number]) {
  await arrive?.(page);
  await open(page);
  await shows(page).first().waitFor();
  // With the marks, the switches and what stands in the fields. The demo's orders are due so many minutes from now.
  const text = async () => (await page.locator('#root').ariaSnapshot()).replace(/\d+:\d\d/g, 'a time');
  let last = '';
  await expect(async () => {
    const before = last;
    last = await text();
    expect(last).toBe(before);
  }).toPass({ intervals: [600] });
  return last;
}

for (const moment of compared) {
  test(`${moment.name} reads the same from a loosely typed server`, async ({ takeAnotherPhone }) => {
    // The last moment may have left the server loosely typed.
    control({ reset: true });
    const usual = await read(await takeAnotherPhone(), moment);
    control({ reset: true });
    control({ dialect: true });
    expect(await read(await takeAnotherPhone(), moment)).toBe(usual);
  });
}
