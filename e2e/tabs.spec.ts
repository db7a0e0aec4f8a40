import type { Page } from '@playwright/test';

import { control, expect, login, PHONES, type Role, test } from './journey';
import { openOrder, readRefusal, requestsTo, startAtOrder } from './orderScreen';

const WELCOME = 'Automate your sales';
const field = (page: Page) => page.getByTestId('input_chat');

async function openChat(page: Page, name: string) {
  await page.getByTestId('tab_Chats').click();
  await page
    .getByTestId(/^chat_row_/)
    .filter({ hasText: name })
    .click();
}

async function logOut(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByTestId('btn_menu_profile').click();
  await page.getByTestId('btn_logout').click();
  await page.getByText('Yes, log out').click();
}

async function enterAs(page: Page, role: Role) {
  await page.getByTestId('btn_start_login').click();
  await page.getByTestId('input_login').fill(PHONES[role]);
  await page.getByText('Get code via SMS').click();
  await page.getByTestId('input_smscode').fill('1234');
}

const readKeptToken = (page: Page) =>
  page.evaluate(() => JSON.parse(JSON.parse(localStorage.getItem('root')!).auth).token);

test('a logout and another user take all tabs along, and no tab brings the former one back', async ({
  page,
  openTab,
}) => {
  await login(page);
  const other = await openTab();
  await openChat(other, 'Emma Larsen');
  await field(other).fill('For Emma');
  await logOut(page);
  await expect(page.getByText(WELCOME)).toBeVisible();
  await expect(other.getByText(WELCOME)).toBeVisible();
  expect(await readKeptToken(other)).toBe('');

  await enterAs(other, 'florist');
  await expect(other.getByTestId('orders_header')).toBeVisible();
  await expect(page.getByTestId('orders_header')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Progress' })).toBeHidden();
  await openChat(page, 'Emma Larsen');
  await expect(field(page)).toHaveValue('');
  for (const tab of [page, other]) {
    await tab.reload();
    await expect(tab.getByTestId('orders_header')).toBeVisible();
    await expect(tab.getByRole('tab', { name: 'Progress' })).toBeHidden();
  }
});

test('another branch takes all tabs along', async ({ page, openTab }) => {
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  const other = await openTab();
  await other.getByTestId('tab_ProductsCommon').click();
  await other
    .getByTestId(/^product_row_/)
    .first()
    .waitFor();
  await page.getByTestId('btn_products_branch').click();
  await page.getByRole('radio', { name: 'Carrer de Cuba, 31' }).click();
  for (const tab of [page, other]) {
    await expect(tab.getByTestId('btn_products_branch')).toBeHidden();
    await tab.getByTestId('tab_ProductsCommon').click();
    await expect(tab.getByTestId('btn_products_branch')).toContainText('Carrer de Cuba, 31');
  }
});

test('a step that an order takes in one tab shows in the others', async ({ page, openTab }) => {
  await startAtOrder(page, 50386, 'courier');
  const other = await openTab();
  await expect(other.getByTestId('order_row_0')).toBeVisible();
  await openOrder(other, 50386);
  await expect(other.getByTestId('btn_delivery_near')).toBeVisible();
  await page.getByTestId('btn_delivery_near').click();
  await expect(other.getByTestId('btn_delivery_complete')).toBeVisible();
});

test('what is typed in different chats at the same time is kept, and seen in every tab', async ({
  page,
  openTab,
}) => {
  await login(page);
  const other = await openTab();
  await openChat(page, 'Emma Larsen');
  await openChat(other, 'Daniel Ortega');
  await Promise.all([
    field(page).pressSequentially('Green or white ribbon?', { delay: 10 }),
    field(other).pressSequentially('Ten roses on Friday', { delay: 10 }),
  ]);
  await other.goBack();
  await openChat(other, 'Emma Larsen');
  await expect(field(other)).toHaveValue('Green or white ribbon?');
  await page.close();
  await other.reload();
  await openChat(other, 'Daniel Ortega');
  await expect(field(other)).toHaveValue('Ten roses on Friday');
});

test('a tab of an older app gives way to a newer one, with what was typed', async ({ page, openTab }) => {
  await login(page);
  await openChat(page, 'Emma Larsen');
  await field(page).fill('Green or white ribbon?');
  const other = await openTab();
  const isAnew = page.waitForEvent('load');
  await other.evaluate(() => {
    const now = JSON.stringify({ version: 1000, rehydrated: true });
    new BroadcastChannel('root').postMessage([{ name: '_persist', now }]);
  });
  await isAnew;
  await openChat(page, 'Emma Larsen');
  await expect(field(page)).toHaveValue('Green or white ribbon?');
});

async function openWithdrawal(page: Page) {
  await page.getByRole('tab', { name: 'Progress' }).click();
  await page.getByTestId('progress_tab_2').click();
  await page.getByTestId('btn_finance_withdraw').click();
}

const countPayouts = () => requestsTo('finance/withdraw/').length;

/** The other tabs are quicker whenever all of them want to have the same in hand. */
const beSlow = (page: Page) =>
  page.evaluate(() => {
    const ask = navigator.locks.request.bind(navigator.locks) as (...request: unknown[]) => Promise<unknown>;
    const askLate = async (...request: unknown[]) => {
      await new Promise((resolve) => setTimeout(resolve, 500));
      return ask(...request);
    };
    Object.assign(navigator.locks, { request: askLate });
  });

test('a payout under way in one tab can not be sent from another, and is told once', async ({
  page,
  openTab,
}) => {
  await login(page);
  const other = await openTab();
  await openWithdrawal(page);
  await openWithdrawal(other);
  await beSlow(page);
  control({ next: { endpoint: 'finance/withdraw/', hold: true } });
  await page.getByTestId('input_withdrawal').fill('100');
  await page.getByTestId('btn_withdraw').click();
  await expect(other.getByTestId('input_withdrawal')).toHaveValue('100');
  await expect(other.getByTestId('input_withdrawal')).not.toBeEditable();
  // A tab that starts meanwhile leaves it to the one that sends it.
  await other.reload();
  await openWithdrawal(other);
  await expect(other.getByTestId('input_withdrawal')).not.toBeEditable();
  await expect.poll(countPayouts).toBe(1);

  control({ release: 'finance/withdraw/' });
  await readRefusal(page, 'Request successfully sent');
  await expect(other.getByTestId('input_withdrawal')).toBeEditable();
  await expect(other.getByText('Request successfully sent')).toBeHidden();
  expect(countPayouts()).toBe(1);
});

test('a payout that is sent from two tabs in the same moment is sent once', async ({ page, openTab }) => {
  await login(page);
  const other = await openTab();
  await openWithdrawal(page);
  await openWithdrawal(other);
  await page.getByTestId('input_withdrawal').fill('100');
  await expect(other.getByTestId('input_withdrawal')).toHaveValue('100');
  // Neither hears of the other before both have it in hand.
  const press = (tab: Page, at: number) =>
    tab.evaluate((time) => {
      const button = document.querySelector<HTMLElement>('[data-testid="btn_withdraw"]')!;
      while (Date.now() < time);
      button.click();
    }, at);
  control({ next: { endpoint: 'finance/withdraw/', delay: 1000 } });
  const at = Date.now() + 1000;
  await Promise.all([press(page, at), press(other, at)]);
  const isTold = (tab: Page) => tab.getByText('Request successfully sent').isVisible();
  await expect.poll(async () => (await isTold(page)) || (await isTold(other))).toBe(true);
  const second = (await isTold(page)) ? other : page;
  await expect(second.getByTestId('input_withdrawal')).toBeEditable();
  expect(countPayouts()).toBe(1);
});

test('a payout whose tab was closed is settled by another one', async ({ page, openTab }) => {
  await login(page);
  const other = await openTab();
  await openWithdrawal(page);
  await openWithdrawal(other);
  control({ next: { endpoint: 'finance/withdraw/', hold: true } });
  await page.getByTestId('input_withdrawal').fill('100');
  await page.getByTestId('btn_withdraw').click();
  await expect.poll(countPayouts).toBe(1);
  await page.close();
  control({ release: 'finance/withdraw/' });
  await readRefusal(other, 'Request successfully sent');
  expect(countPayouts()).toBe(1);
});
