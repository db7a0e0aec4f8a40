/*
 * These browser tests break endpoints or take the connection away, then check what the app shows
 * during the fault and after recovery. `control` sets the faults, while `financeOf` and
 * `findOrderOf` hand over marketplace records that a test edits in place, so the app learns of
 * such an edit only by reading again. A fault has to be set before the step whose request it
 * should meet.
 */
import type { Page } from '@playwright/test';

import { financeOf } from '../marketplace/state/finance';
import { findOrderOf } from '../marketplace/state/orders';
import { comeBackOnline, control, expect, login, startAgain, test } from './journey';
import { startAtOrder } from './orderScreen';

const SPANISH_SHOP = 1;

/** Broken from now on. */
const breakForGood = (endpoint: string) => control({ next: { endpoint, times: Infinity, http: 500 } });

const openTab = (page: Page, tab: string) => page.getByTestId(`tab_${tab}`).click();

/** What breaks, and the way to the screen that shows it. */
const BROKEN: [string, (page: Page) => Promise<unknown>][] = [
  ['order/', (page) => openTab(page, 'Orders')],
  ['order/details/', (page) => page.getByTestId('order_row_0').click()],
  ['chat/list/', (page) => openTab(page, 'Chats')],
  ['progress/', (page) => openTab(page, 'Progress')],
];
for (const [endpoint, open] of BROKEN) {
  test(`${endpoint} that stays broken fails on its own screen, also after a restart`, async ({ page }) => {
    // Set before the login, so that no earlier read can succeed and leave data to show.
    breakForGood(endpoint);
    await login(page);
    for (let start = 0; start < 2; start += 1) {
      await open(page);
      const retry = page.getByTestId('btn_load_retry');
      await retry.click();
      await expect(retry).toBeVisible();
      // An order's details may cover the tabs. `isVisible` answers at once, so the step back is
      // taken only when it is needed.
      if (!(await page.getByTestId('tab_More').isVisible())) await page.goBack();
      await openTab(page, 'ProductsCommon');
      await page.getByTestId('product_row_0').click();
      await expect(page.getByText('Anemone – 7 pcs')).toBeVisible();
      await expect(page.getByText('No internet connection!')).toBeHidden();
      await startAgain(page);
    }
  });
}

test('what is on screen is renewed when it is shown again and after an outage', async ({ page }) => {
  const money = financeOf(SPANISH_SHOP);
  await login(page);
  const accepted = page.getByTestId('order_row_4');
  // The number is read now because `accepted` is a position, not an order: after the change of
  // status, row 4 holds another one.
  const [id] = /\d{5}/.exec(await accepted.innerText())!;
  await openTab(page, 'Progress');
  await page.getByTestId('progress_tab_2').click();
  await expect(page.getByText('€ 1 284.6')).toBeVisible();

  await openTab(page, 'Orders');
  money.balance = 771.5;
  await openTab(page, 'Progress');
  await expect(page.getByText('€ 771.5')).toBeVisible();

  money.balance = 661.5;
  findOrderOf(SPANISH_SHOP, Number(id))!.fields.status = 3;
  control({ gone: true });
  await page.getByTestId('btn_finance_more').click();
  await comeBackOnline(page);
  await expect(page.getByText('€ 661.5')).toBeVisible();
  await page.getByText('Ok', { exact: true }).click();
  await openTab(page, 'Orders');
  await expect(accepted).toBeVisible();
  await expect(accepted).not.toContainText(id);
});

test('a courier hears that an order was not completed, also when the app was ended meanwhile', async ({
  page,
}) => {
  findOrderOf(SPANISH_SHOP, 50386)!.fields.is_near_button = 1;
  await startAtOrder(page, 50386, 'courier');
  await page.getByTestId('btn_delivery_complete').click();
  await page.getByTestId('delivery_receipt_0').click();
  control({ gone: true });
  await page.getByTestId('btn_delivery_finish').click();
  await expect(page.getByText('No internet connection!')).toBeVisible();
  // The step must be in storage before the reload, or the new start would have nothing to tell of.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toContain('order step');
  control({ gone: false });
  await page.reload();
  await expect(page.getByRole('alert')).toContainText('№50386');
  await page.getByText('Ok', { exact: true }).click();
  await expect(page.getByTestId('order_row_0')).toContainText('Delivery in progress');
});

test('what has failed comes by itself once it can be read again', async ({ page }) => {
  await login(page);
  control({ next: { endpoint: 'progress/', http: 500 } });
  await openTab(page, 'Progress');
  await expect(page.getByTestId('btn_load_retry')).toBeVisible();
  // Nobody presses retry here; the longer wait leaves the app time to read again by itself.
  await expect(page.getByTestId('news_0')).toBeVisible({ timeout: 20_000 });
  await expect(page.getByTestId('btn_load_retry')).toBeHidden();
});
