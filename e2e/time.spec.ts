import { midnight, now, toDay } from '../marketplace/clock';
import { expect, login, test } from './journey';

const HOUR = 60 * 60 * 1000;

for (const [phone, timezoneId, hoursAhead] of [
  ['far in the west', 'Pacific/Honolulu', 0],
  ['far in the east', 'Asia/Kamchatka', 0],
  ['a day behind', 'Europe/Madrid', -26],
  ['a day ahead', 'Europe/Madrid', 26],
] as const) {
  test.describe(phone, () => {
    test.use({ timezoneId });

    test('a phone shows the days of the shop', async ({ page }) => {
      if (hoursAhead) await page.clock.install({ time: Date.now() + hoursAhead * HOUR });
      await login(page);
      await expect(page.getByText(`Today, ${toDay(midnight())}`).first()).toBeVisible();

      await page.getByTestId('tab_Progress').click();
      await expect(page.getByTestId('progress_yesterday')).toContainText(toDay(midnight(-1)));
      await page.getByTestId('progress_tab_2').click();
      await expect(page.getByRole('heading', { name: `Today, ${toDay(midnight())}` })).toBeVisible();
      await expect(page.getByRole('heading', { name: `Yesterday, ${toDay(midnight(-1))}` })).toBeVisible();
    });
  });
}

test('a phone that lies open over midnight asks for the new day’s orders', async ({ page }) => {
  await page.clock.install();
  await login(page);
  const card = page.getByText(`Today, ${toDay(midnight())}`).first();
  await expect(card).toBeVisible();
  const renewal = page.waitForRequest(/\/order\/\?/, { timeout: 10_000 });
  await page.clock.fastForward((midnight(1) - now() + 3 * 60) * 1000);
  await renewal;
});
