import { expect, test } from './journey';
import { startAtOrder } from './orderScreen';

test.use({ locale: 'de-DE' });

test('a page speaks its own language, and English where that has no words', async ({ page }) => {
  await startAtOrder(page, 50412);
  await expect(page.getByText('Lieferadresse').first()).toBeVisible();
  expect(await page.content()).not.toContain('[missing');
});
