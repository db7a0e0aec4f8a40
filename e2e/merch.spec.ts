/*
 * Drives the merch pages in a browser, from filling a basket through address and delivery to
 * sending, paying, changing and cancelling an order. Each test goes through openMerch, moves on
 * with the same next button, and checks both the screen and the bodies of the requests that were
 * recorded. control arranges how an endpoint will answer (held, late, refused or with another
 * body), so it has to be called before the press that causes the request. The tests also share
 * merchOrders with the marketplace: one reads a stored order there, others alter the list in place
 * before the page shows it.
 */
import type { Page } from '@playwright/test';

import type { CountryName } from '../marketplace/countries/Country';
import { listProducts, merchOrders } from '../marketplace/state/merch';
import { control, expect, login, loseAnswer, startAgain, test } from './journey';
import { readRefusal, requestsTo } from './orderScreen';

/** Opens the merch orders of a country's demo shop by its menu. */
async function openMerch(page: Page, place: CountryName) {
  await login(page, 'director', undefined, place);
  // The first row proves that the login is through and the shop is loaded before the menu is used.
  await expect(page.getByTestId('order_row_0')).toBeVisible();
  await page.getByTestId('tab_More').click();
  await page.getByTestId('card_merch').click();
}

/** The button of the step in front: the steps before it stay below. */
const next = (page: Page) => page.getByTestId('btn_merch_next').last();

/**
 * Each item has a button with the same test id, so the search begins at the item's own card. The
 * button is there while the item is not in the basket, which is why tests take its return as the
 * sign of an empty one.
 */
const add = (page: Page, item: number) => page.getByTestId(`merch_item_${item}`).getByTestId('btn_merch_add');

/**
 * One button does two things here: it first checks the address and then leads on. Waiting for its
 * text before each press keeps the second press from coming while the address is still being
 * checked.
 */
async function findAddress(page: Page, address: string) {
  await page.getByTestId('input_merch_address').fill(address);
  await expect(next(page)).toHaveText('Check address');
  await next(page).click();
  await expect(next(page)).toHaveText('Next');
  await next(page).click();
}

/**
 * Gives the latest request, so after a refusal it is the body of the repeated try. It is undefined
 * as long as nothing was sent, which lets callers poll it.
 */
const bodyOf = (endpoint: string) => requestsTo(endpoint).at(-1)?.body;

/**
 * Ids of products in the catalogue. They are numbers here and in the test ids, but travel as text
 * in merch_product_id.
 */
const CARDS = 11;
const RIBBON = 22;

// The basket is left in two ways, by going back and by starting the app again, and has to hold
// quantity and address both times. Only taking the item out empties it.
test('a begun order waits for its user like a basket', async ({ page }) => {
  await openMerch(page, 'Spain');
  await page.getByTestId('btn_merch_new').click();
  await add(page, RIBBON).click();
  const quantity = page.getByTestId('input_merch_quantity');
  await quantity.fill('3');
  // Filling leaves the focus in the field, so blur is what tells the page that the typing has
  // ended.
  await quantity.blur();
  await next(page).click();
  await page.getByTestId('input_merch_address').fill('Carrer de Colom 20');
  // Twice back: from the address to the basket, and from there to the list, where a new order is
  // begun.
  await page.goBack();
  await page.goBack();
  await page.getByTestId('btn_merch_new').click();
  await expect(quantity).toHaveValue('3');

  await startAgain(page);
  await page.getByTestId('tab_More').click();
  await page.getByTestId('card_merch').click();
  await page.getByTestId('btn_merch_new').click();
  await expect(quantity).toHaveValue('3');
  await next(page).click();
  await expect(page.getByTestId('input_merch_address')).toHaveValue('Carrer de Colom 20');
  await page.goBack();
  // The ribbon is the only item, so removing it leaves nothing to keep, and the next basket offers
  // it for adding again.
  await page.getByTestId('btn_merch_remove').click();
  await page.goBack();
  await page.getByTestId('btn_merch_new').click();
  await expect(add(page, RIBBON)).toBeVisible();
});

// The user leaves twice during sending. After the refusal the basket must still be there, so that
// it can be sent again; after the success it must be empty. Between sending and answer the button
// for a new order is locked, which is what prevents a double order.
test('whoever leaves while an order is being sent can’t send it again, and hears when it was refused', async ({
  page,
}) => {
  await openMerch(page, 'Belarus');
  const begin = page.getByTestId('btn_merch_new');
  await begin.click();
  await add(page, CARDS).click();
  // Four presses lead from the basket to the send button. Nothing is typed on the way, so the
  // steps pass with what they already hold.
  for (let step = 0; step < 4; step += 1) await next(page).click();
  const send = page.getByTestId('btn_merch_send');
  // The two options work together: hold keeps the answer back until the release below, and refuse
  // settles what it will say then.
  control({
    next: { endpoint: 'merch/createOrder/', hold: true, refuse: { msg: 'The cards are being counted' } },
  });
  await send.click();
  // Going back before the request is out would test another case, so its arrival is awaited first.
  await expect.poll(() => requestsTo('merch/createOrder/')).toHaveLength(1);
  await page.goBack();
  // Order 318 exists from the start, so seeing it proves only that the list is open, not that
  // anything was ordered.
  await expect(page.getByTestId('merch_order_318')).toBeVisible();
  await expect(begin).toBeDisabled();
  control({ release: 'merch/createOrder/' });
  await readRefusal(page, 'The cards are being counted');

  await begin.click();
  // No item is added this time. The refused basket has to be enough to get to the send button
  // again.
  for (let step = 0; step < 4; step += 1) await next(page).click();
  control({ next: { endpoint: 'merch/createOrder/', hold: true } });
  await send.click();
  // The refused request counts as well, so the second try makes it two.
  await expect.poll(() => requestsTo('merch/createOrder/')).toHaveLength(2);
  await page.goBack();
  control({ release: 'merch/createOrder/' });
  await expect(page.getByTestId('merch_order_319')).toBeVisible();
  await begin.click();
  await expect(add(page, CARDS)).toBeVisible();
});

test('ribbons and cards are ordered to a street, and the ribbons are paid', async ({ page }) => {
  // The clock has to be replaced before the page starts its timers, or the jump of a minute after
  // the payment would not move them.
  await page.clock.install();
  await openMerch(page, 'Russia');
  await page.getByTestId('btn_merch_new').click();
  await add(page, CARDS).click();
  const quantity = page.getByTestId('input_merch_quantity');
  // 6 is one more than the limit of 5, so the message appears and the way on is locked; 2 opens it
  // again.
  await quantity.fill('6');
  await quantity.blur();
  await expect(page.getByText('The maximum order quantity is 5 pcs.')).toBeVisible();
  await expect(next(page)).toBeDisabled();
  await quantity.fill('2');
  await quantity.blur();
  await add(page, RIBBON).click();
  // The price of one, and of all.
  await expect(page.getByTestId(`merch_item_${RIBBON}`).getByText('₽')).toHaveCount(2);
  await next(page).click();

  // Typed without a comma before the 8, but expected with one in the request: what is sent is the
  // address as it came back from the check.
  await findAddress(page, 'Москва, Пятницкая улица 8');
  await page.getByTestId('input_merch_phone').fill('7 916 123 45 01');
  await page.getByTestId('input_merch_comment').fill('By noon');
  await next(page).click();
  await page.getByTestId('input_merch_landmark').fill('Blue gate');
  await next(page).click();

  const send = page.getByTestId('btn_merch_send');
  // Only the next answer is refused. The second press on the same button goes through, without
  // anything being typed again.
  control({ next: { endpoint: 'merch/createOrder/', refuse: { msg: 'The ribbons are being counted' } } });
  await send.click();
  await readRefusal(page, 'The ribbons are being counted');
  await send.click();
  await expect(page.getByTestId('btn_merch_new')).toBeVisible();
  // The last of two requests, so it shows that the refusal cost nothing that was entered. The
  // phone has lost its blanks, "7 916 123 45 01" becoming "79161234501", and quantities are text.
  // The ribbon's quantity was never touched and goes out as "1".
  expect(bodyOf('merch/createOrder/')).toMatchObject({
    delivery_type: '100',
    recipient_phone: '79161234501',
    comment: 'By noon',
    address: { result: 'Москва, Пятницкая улица, 8', courier_reference: 'Blue gate' },
    items: [
      { merch_product_id: String(CARDS), quantity: '2' },
      { merch_product_id: String(RIBBON), quantity: '1' },
    ],
  });

  // The ribbons travel and are paid by themselves.
  await page.getByTestId('merch_order_319').click();
  const pay = page.getByTestId('btn_merch_pay');
  await expect(pay).toContainText('Proceed to payment');
  // The wait starts before the click, since a window that opens at once would otherwise be missed.
  const opened = page.waitForEvent('popup');
  await pay.click();
  const payment = await opened;
  await payment.getByRole('button', { name: 'Pay' }).click();
  await expect(payment.getByText('Paid. Thank you!')).toBeVisible();
  await payment.close();
  // Lets the page's timers of a whole minute run out at once. The pay button is expected to go
  // without a reload or another press.
  await page.clock.fastForward(60_000);
  await expect(pay).toBeHidden();
  await expect(page.getByText('Paid', { exact: true }).last()).toBeVisible();

  await page.goBack();
  await expect(page.getByTestId('merch_order_319')).toContainText('Paid');
  await page.goBack();
  await expect(page.getByTestId('card_merch')).toBeVisible();
});

test('a parcel waits at the office that was chosen on the map, also when the connection was lost', async ({
  page,
}) => {
  await openMerch(page, 'Russia');
  await page.getByTestId('btn_merch_new').click();
  await add(page, CARDS).click();
  await next(page).click();
  await findAddress(page, 'Химки, улица Победы 12');
  await next(page).click();
  await page.getByTestId('radio_merch_400').click();
  // The way of delivery alone is not enough: the step stays locked until an office has been chosen
  // on the map.
  await expect(next(page)).toBeDisabled();
  // The steps before keep what they were told.
  await page.goBack();
  await expect(page.getByTestId('input_merch_name')).toHaveValue('Ольга Морозова');
  await next(page).click();
  await page.getByTestId('btn_merch_offices').click();
  await page.getByTestId('map_marker_B2').locator('img').click();
  await page.getByTestId('btn_office_select').click();
  await page.getByTestId('btn_office_next').click();
  await expect(page.getByTestId('btn_merch_offices')).toContainText('улица Победы, 4');
  await next(page).click();

  // Nothing is ordered at this first loss, so the user is told and has to press again. The second
  // loss differs by isDone, and there the order turns up in the list without a further press.
  await loseAnswer(page, 'merch/createOrder/', () => page.getByTestId('btn_merch_send').click());
  await readRefusal(page, 'Failed to save changes');
  // The order is placed, and its answer is lost on the way: it is not ordered again.
  await loseAnswer(page, 'merch/createOrder/', () => page.getByTestId('btn_merch_send').click(), {
    isDone: true,
  });
  await page.getByTestId('merch_order_319').click();
  await expect(page.getByText('Via CDEK to a pick-up point')).toBeVisible();
  // Looks at the stored order, not at the request. It keeps two places apart: the code of the
  // chosen office, which is at number 4, and the recipient's own address at number 12.
  expect(merchOrders.find(({ id }) => id === 319)?.address).toMatchObject({
    department_code: 'B2',
    result: 'Химки, улица Победы, 12',
  });
});

test('in Belarus the post wants an address by its parts', async ({ page }) => {
  await openMerch(page, 'Belarus');
  await page.getByTestId('btn_merch_new').click();
  await add(page, CARDS).click();
  await next(page).click();
  await page.getByTestId('input_merch_region').click();
  await page.getByRole('radio', { name: 'Brest Region' }).click();
  // A region without the other parts does not do; the step opens only after the fields below are
  // filled.
  await expect(next(page)).toBeDisabled();
  await page.getByTestId('input_merch_area_with_type').fill('Пинский');
  await page.getByTestId('input_merch_settlement').fill('Парохонск');
  // The hyphen is left out on the way: "225-710" is expected as "225710" in the request.
  await page.getByTestId('input_merch_postal_code').fill('225-710');
  await expect(next(page)).toHaveText('Confirm');
  await next(page).click();
  await next(page).click();
  await next(page).click();
  await page.getByTestId('btn_merch_send').click();
  await expect(page.getByTestId('merch_order_319')).toBeVisible();
  const body = bodyOf('merch/createOrder/');
  expect(body).toMatchObject({
    delivery_type: '600',
    address: { postal_code: '225710', region: 'Брестская', settlement: 'Парохонск', block: '' },
  });
  // Needs a check of its own, because toMatchObject passes over properties that it was not told
  // about.
  expect(body?.address).not.toHaveProperty('result');
});

test('an order is changed until it is given up', async ({ page }) => {
  await openMerch(page, 'Russia');
  await page.getByTestId('merch_order_318').click();
  await page.getByTestId('btn_edit_MerchDeliveryDetails').click();
  await page.getByTestId('input_merch_comment').fill('Ring once');
  // Typed words are not left behind unasked, and a refusal leaves them where they are.
  control({ next: { endpoint: 'merch/updateOrder/', refuse: { msg: 'Not now' } } });
  await page.goBack();
  // Going back with a changed comment brings up a question, and its Save sends the change just as
  // the button of the form does.
  await page.getByRole('alert').getByText('Save', { exact: true }).click();
  await readRefusal(page, 'Not now');
  // The form is still open after the refusal, so the same words are sent by its own button.
  await next(page).click();
  await expect(page.getByText('Ring once')).toBeVisible();

  await page.getByTestId('btn_edit_MerchItemsList').click();
  await page.getByTestId('merch_item_14').getByTestId('btn_merch_remove').click();
  await next(page).click();
  await expect(page.getByText('Round stickers')).toHaveCount(0);
  // Only the items were changed last, yet the body carries the earlier comment too, so one change
  // must not wipe out the other. length: 1 checks how many items are left, not which.
  expect(bodyOf('merch/updateOrder/')).toMatchObject({ comment: 'Ring once', items: { length: 1 } });

  await page.getByTestId('btn_merch_cancel').click();
  await page.getByTestId('btn_merch_cancel_confirm').click();
  await expect(page.getByTestId('merch_status')).toHaveText('Cancelled');
});

test('a parcel that has arrived ends its order', async ({ page }) => {
  await openMerch(page, 'Russia');
  await page.getByTestId('merch_order_291').click();
  await page.getByTestId('btn_merch_delivered').click();
  await expect(page.getByTestId('merch_status')).toHaveText('Completed');
  // The new status has to reach the list as well, not just the page on which it was set.
  await page.goBack();
  await expect(page.getByTestId('merch_order_291')).toContainText('Completed');
});

test('the orders of a shop without any are asked for once', async ({ page }) => {
  const endpoint = 'merch/getOrders/';
  // With 200 ms for each answer, a chain of requests would show up as about 1500 / 200 = 7 more
  // during the pause below. 50 is more than the test can use up, so none of them would go
  // undelayed.
  control({ next: { endpoint, delay: 200, times: 50 } });
  // Emptied in place, as the marketplace holds the same array, and before the login, so that the
  // first request finds it empty.
  merchOrders.length = 0;
  await openMerch(page, 'Spain');
  await expect(page.getByText('No orders yet')).toBeVisible();
  // Long enough for several more, had each answer led to the next request.
  await page.waitForTimeout(1500);
  expect(requestsTo(endpoint)).toHaveLength(1);
});

test('an address that the marketplace doesn’t know is said to be unknown', async ({ page }) => {
  await openMerch(page, 'Russia');
  await page.getByTestId('btn_merch_new').click();
  await add(page, CARDS).click();
  await next(page).click();
  // A success that brings no address, which is not the same as a refusal: the page has to notice
  // by itself that nothing was found.
  control({ next: { endpoint: 'merch/getAddress/', body: { status: 1 } } });
  await page.getByTestId('input_merch_address').fill('Nowhere 12');
  await next(page).click();
  await expect(page.getByText('Please verify and enter a full address')).toBeVisible();
});

test('an order that was sent from one tab can’t be sent from another', async ({ page, openTab }) => {
  await openMerch(page, 'Belarus');
  await page.getByTestId('btn_merch_new').click();
  await add(page, CARDS).click();
  // Opened after the item was added, so the second tab has the same basket and needs no item of
  // its own.
  const other = await openTab();
  await other.getByTestId('tab_More').click();
  await other.getByTestId('card_merch').click();
  await other.getByTestId('btn_merch_new').click();
  // Both tabs stand at the last step before either one sends. Otherwise the second might be
  // stopped earlier and the send button never be reached.
  for (const tab of [page, other]) for (let step = 0; step < 4; step += 1) await next(tab).click();
  // Proves that the button is locked later by the order of the first tab, and not by something
  // that was lacking all along.
  await expect(other.getByTestId('btn_merch_send')).toBeEnabled();
  await page.getByTestId('btn_merch_send').click();
  await expect(page.getByTestId('merch_order_319')).toBeVisible();
  await expect(other.getByTestId('btn_merch_send')).toBeDisabled();
});

test('nobody is asked while a change is being saved, and a refused one is there again', async ({ page }) => {
  await openMerch(page, 'Russia');
  await page.getByTestId('merch_order_318').click();
  const edit = page.getByTestId('btn_edit_MerchDeliveryDetails');
  await edit.click();
  await page.getByTestId('input_merch_comment').fill('Ring once');
  const endpoint = 'merch/updateOrder/';
  control({ next: { endpoint, hold: true, refuse: { msg: 'Not now' } } });
  await next(page).click();
  await expect.poll(() => requestsTo(endpoint)).toHaveLength(1);
  // Unlike leaving with unsaved words, this brings up no question, since the change is already on
  // its way. The page of the order must be reachable at once.
  await page.goBack();
  await expect(edit).toBeVisible();
  control({ release: endpoint });
  await readRefusal(page, 'Not now');
  await edit.click();
  await expect(page.getByTestId('input_merch_comment')).toHaveValue('Ring once');
});

test('an item of the basket that the catalogue no longer lists is not ordered', async ({ page }) => {
  await openMerch(page, 'Spain');
  await page.getByTestId('btn_merch_new').click();
  await add(page, RIBBON).click();
  await add(page, CARDS).click();
  await page.goBack();
  const result = listProducts().filter(({ id }) => id !== RIBBON);
  // Infinity keeps the ribbon out of each later answer too, so no renewed look at the catalogue
  // can bring it back.
  control({ next: { endpoint: 'merch/getProducts/', result, times: Infinity } });
  await page.getByTestId('btn_merch_new').click();
  await next(page).click();
  await findAddress(page, 'Carrer de Colom 20');
  await next(page).click();
  await page.getByTestId('input_merch_landmark').fill('Blue gate');
  await next(page).click();
  await page.getByTestId('btn_merch_send').click();
  // Sending is not awaited, so the body is polled until it is there. An expected array also fixes
  // the length: a ribbon left in it would fail the test.
  await expect
    .poll(() => bodyOf('merch/createOrder/')?.items)
    .toMatchObject([{ merch_product_id: `${CARDS}` }]);
});

test('a way of delivery that was only tried out is not saved with a comment', async ({ page }) => {
  const TO_THE_DOOR = 300;
  await openMerch(page, 'Russia');
  // Set before order 318 is opened, so that the way it has, 300, differs from the one that is
  // tried out, 400.
  for (const order of merchOrders) order.delivery_type = TO_THE_DOOR;
  await page.getByTestId('merch_order_318').click();
  await page.getByTestId('btn_edit_MerchDeliveryType').click();
  await page.getByTestId('radio_merch_400').click();
  // The choice must have been written to the browser's storage before the app starts again.
  // Otherwise there would be no leftover that could slip into the next change.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toContain('deliveryType');
  await startAgain(page);
  await page.getByTestId('tab_More').click();
  await page.getByTestId('card_merch').click();
  await page.getByTestId('merch_order_318').click();
  await page.getByTestId('btn_edit_MerchDeliveryDetails').click();
  await page.getByTestId('input_merch_comment').fill('Ring once');
  await next(page).click();
  // The comment is sent together with a way of delivery, and that has to be the order's own 300,
  // not the stored trial of 400.
  await expect
    .poll(() => bodyOf('merch/updateOrder/'))
    .toMatchObject({ comment: 'Ring once', delivery_type: `${TO_THE_DOOR}` });
});
