import { expect, login, test } from './journey';
import { startAtOrder } from './orderScreen';

test.use({ locale: 'de-DE' });

test('a page speaks its own language, and English where that has no words', async ({ page }) => {
  await startAtOrder(page, 50412);
  await expect(page.getByText('Lieferadresse').first()).toBeVisible();
  expect(await page.content()).not.toContain('[missing');
});

test('words that got lost on their way are asked for again, and English ones are not waited for', async ({
  page,
}) => {
  const lost: string[] = [];
  await page.route(/\/(de|en)-[0-9a-f]{32}\.js$/, (route, request) => {
    const url = request.url();
    if (url.includes('/en-') || lost.filter((one) => one === url).length < 2) {
      lost.push(url);
      return route.abort();
    }
    return route.continue();
  });
  await login(page);
  await expect(page.getByText('Bestellungen').first()).toBeVisible();
  expect(lost.some((url) => url.includes('/de-'))).toBe(true);
});
