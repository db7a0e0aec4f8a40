import type { Page } from '@playwright/test';

import { chatsOf } from '../marketplace/state/chats';
import { control, expect, login, loseAnswer, test } from './journey';
import { readRefusal, requestsTo } from './orderScreen';

const next = (page: Page) => page.getByTestId('btn_dispute_next');
const answer = (page: Page, text: string) => page.getByText(text, { exact: true }).click();
const goOn = (page: Page) => page.getByTestId('btn_dispute_notice').click();

async function openDispute(page: Page, order: number | string) {
  await login(page);
  await page.getByTestId('tab_Chats').click();
  await page
    .getByTestId(/^chat_row_/)
    .filter({ hasText: String(order) })
    .click();
}

/** The customer is content: nothing can be done or written any more. */
async function expectClosed(page: Page) {
  await expect(page.getByTestId('chat_message').last()).toContainText('That settles it');
  await expect(page.getByTestId('input_chat')).toBeHidden();
  await expect(page.getByTestId('btn_dispute_promo')).toBeHidden();
  await expect(page.getByTestId('dispute_first_message')).toBeVisible();
}

test('the shop agrees and delivers; the customer doubts it once, then the dispute is closed', async ({
  page,
}) => {
  await openDispute(page, 50357);
  await page.getByTestId('btn_dispute_accept').click();
  await answer(page, 'No, go back to chat');
  expect(requestsTo('dispute/shopDecision/')).toHaveLength(0);

  // Nothing is called agreed before the server has said so.
  control({ next: { endpoint: 'dispute/shopDecision/', refuse: { msg: 'Not now' } } });
  await next(page).click();
  await answer(page, 'Yes, I accept');
  await readRefusal(page, 'Not now');
  await expect(next(page)).toHaveText('Accept the dispute');
  await expect(page.getByTestId('btn_dispute_notice')).toBeHidden();

  // What never arrives is sent again.
  await next(page).click();
  await loseAnswer(page, 'dispute/shopDecision/', () => answer(page, 'Yes, I accept'));
  await expect(page.getByText(/Deliver what is missing from the order/)).toBeVisible();
  await goOn(page);

  await next(page).click();
  await answer(page, 'Yes, delivered');
  await expect(page.getByText("Waiting for the customer's response")).toBeVisible();
  await expect(page.getByText('The customer did not confirm the item delivery.')).toBeVisible();
  await goOn(page);
  await next(page).click();
  await answer(page, 'Yes, delivered');
  await expectClosed(page);
});

test('the shop declines and finds another way with the customer', async ({ page }) => {
  await openDispute(page, 50365);
  await page.getByTestId('btn_dispute_refuse').click();
  await answer(page, 'Yes, I accept');
  await expect(page.getByText("You have declined the customer's terms")).toBeVisible();
  await goOn(page);
  await expect(page.getByTestId('btn_dispute_refuse')).toBeHidden();

  await next(page).click();
  await answer(page, 'Yes');
  await expectClosed(page);
  await page.getByTestId('btn_dispute_order').click();
  await expect(page.getByTestId('btn_order_help')).toBeVisible();
  await expect(page.getByTestId('btn_go_to_dispute')).toBeHidden();
});

test('what a colleague decides while one is asked stands', async ({ page, takeAnotherPhone }) => {
  const colleague = await takeAnotherPhone();
  for (const phone of [colleague, page]) await openDispute(phone, 50365);
  await page.getByTestId('btn_dispute_refuse').click();
  await next(colleague).click();
  await answer(colleague, 'Yes, I accept');
  await expect(next(page)).toHaveText('Delivered');
  await answer(page, 'Yes, I accept');
  await expect(page.getByRole('alert')).toContainText('Something went wrong');
  expect(requestsTo('dispute/shopDecision/')).toMatchObject([{ body: { decision: '1' } }]);
});

test('a part of the money goes back, and a promo code on top', async ({ page }) => {
  await openDispute(page, 50318);
  await page.getByTestId('btn_dispute_promo').click();
  await page.getByTestId('input_promo').fill('5');
  await page.getByTestId('btn_promo_send').click();
  await expect(page.getByTestId('input_promo')).toBeHidden();
  expect(requestsTo('order/sendPromo/')).toMatchObject([{ body: { order: '50318', value: '5' } }]);

  // The order lies in another tab, and its way back leads here.
  await page.getByTestId('btn_dispute_order').click();
  await expect(page.getByTestId('btn_order_help')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(next(page)).toBeVisible();

  await next(page).click();
  await answer(page, 'Yes');
  await expectClosed(page);
});

test('a decision shows also while the live channel is silent', async ({ page }) => {
  await page.routeWebSocket(/./, (socket) => void socket.close());
  await openDispute(page, 50357);
  await next(page).click();
  await answer(page, 'Yes, I accept');
  await goOn(page);
  await expect(next(page)).toHaveText('Delivered');
});

test('a dispute about no known order has no promo code to give', async ({ page }) => {
  const chat = chatsOf(1).find(({ dispute }) => String(dispute?.order_id) === '50318')!;
  Object.assign(chat, { orders: [], dispute: { ...chat.dispute, order_id: undefined } });
  await openDispute(page, 'Pavel Novak');
  await expect(next(page)).toBeVisible();
  await expect(page.getByTestId('btn_dispute_promo')).toBeHidden();
});
