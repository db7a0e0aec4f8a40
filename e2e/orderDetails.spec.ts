/*
 * Goes through the forms of a single order (address and time, marking codes, promo code,
 * rejection, review, surcharge, delay) and what becomes of them when an answer is refused, lost or
 * late. startAtOrder opens an order, control prepares the next answers, and requestsTo shows what
 * was really sent. Many tests change recordOf(...).fields while a form is open, to play the
 * customer or a colleague. The app learns of that only by a push, a renewed look or its next
 * request, so the sequence of these steps matters.
 */
import type { Page } from '@playwright/test';

import { control, expect, failLook, lookAway, releaseAnswer, takeAnswer, test } from './journey';
import { heading, openOrder, readRefusal, recordOf, requestsTo, startAtOrder } from './orderScreen';

const ACCEPTED = 50412;
/** One of three marking codes is there. */
const MARKED = 50409;
const PICKUP = 50397;
const WITHOUT_ADDRESS = 50405;
const REVIEWED = 50377;
const AT_RISK = 50385;
const LATE = 50407;
/** Only the marketplace's courier may deliver these; the recipient of the second one hasn't said when and where to. */
const BY_MARKETPLACE = 50395;
const OPEN_BY_MARKETPLACE = 50411;

test('an address is saved only with the place that belongs to it', async ({ page }) => {
  await startAtOrder(page, ACCEPTED);
  await page.getByTestId('btn_order_edit').click();
  const address = page.getByTestId('input_edit_address');
  const save = page.getByTestId('btn_edit_save');
  const suggestion = page.getByTestId('edit_suggestion_0');
  const error = page.getByText('Enter delivery address');

  // A stray letter does no harm.
  const known = await address.inputValue();
  // One more letter turns the address into an unknown one. Typing the old text back is enough to
  // make it valid again, without choosing a suggestion.
  await address.fill(`${known}x`);
  await expect(error).toBeVisible();
  await address.fill(known);
  await expect(save).toBeVisible();

  await address.fill('Carrer de Col');
  await expect(suggestion).toContainText('Carrer de Colom, 7');
  // Held so that the text of the suggestion is already in the field while its place is not yet
  // known.
  control({ next: { endpoint: 'geocoder/byKey/', hold: true } });
  await suggestion.click();
  await expect(address).toHaveValue('Carrer de Colom, 7 ');
  // The place is told while another address is being typed already.
  await address.fill('Avinguda del Po');
  control({ release: 'geocoder/byKey/' });
  // The place that has just come belongs to Carrer de Colom. It must not make the half-typed
  // Avinguda valid, or the order would get one street with the place of another.
  await expect(error).toBeVisible();
  await expect(save).toBeHidden();

  await expect(suggestion).toContainText('Avinguda del Port, 7');
  await suggestion.click();
  await save.click();
  await expect(page.getByTestId('btn_order_map')).toHaveText('Valencia, Avinguda del Port, 7');
  // Exactly one request: neither the stray letter nor the suggestion that was given up has been
  // saved.
  expect(requestsTo('order/updateTimeAddress/')).toHaveLength(1);
  const { body } = requestsTo('order/updateTimeAddress/')[0];
  expect(body).toMatchObject({ address: 'Avinguda del Port, 7', city_id: '1' });
  // The time stays as it is, so it isn't sent.
  expect(body).not.toHaveProperty('dt_from');
});

for (const [what, id] of [
  ['a delivery', ACCEPTED],
  ['a pick-up, which has no address', PICKUP],
] as const) {
  test(`another day brings its nearest time: ${what}`, async ({ page }) => {
    // A pick-up gets both its address fields emptied before it is opened, so the form has to save
    // a time without asking for an address.
    if (id === PICKUP) Object.assign(recordOf(id).fields, { plain_address: '', address_geocode: '' });
    await startAtOrder(page, id);
    await page.getByTestId('btn_order_edit').click();
    await page.getByTestId('wheel_edit_day').press('ArrowDown');
    // Nothing can be saved between the turn of the wheel and the finding of a time for the new
    // day. The click below waits until the button is back.
    await expect(page.getByTestId('btn_edit_save')).toBeHidden();
    await expect(page.getByText('The closest delivery slot is 08:00 - 10:00')).toBeVisible();
    await page.getByTestId('btn_edit_save').click();
    await expect(page.getByTestId('wheel_edit_day')).toBeHidden();
    await expect(page.getByText('08:00 - 10:00').last()).toBeVisible();
  });
}

test('marking codes are typed until none is missing, and a refused one can be mended', async ({ page }) => {
  await startAtOrder(page, MARKED);
  await page.getByTestId('btn_codes_missing').click();
  const code = page.getByTestId('input_code');
  const next = page.getByTestId('btn_code_next');

  control({ next: { endpoint: 'nomenclature/storeCode/', refuse: { msg: 'Unknown code' } } });
  await code.fill('0104');
  await next.click();
  await expect(page.getByRole('alert')).toHaveText('Unknown code');
  await expect(code).toHaveValue('0104');
  // A scanner may add a blank, and the answer may get lost.
  control({ next: { endpoint: 'nomenclature/storeCode/', lose: true } });
  // One code is there already, so these two complete the three. The first has a blank at its end
  // and its answer is lost, and it still has to count once.
  for (const text of ['0105 ', '0106']) {
    await code.fill(text);
    await next.click();
    // An empty field shows that the first code was taken and the next may be typed. After the
    // second one none is missing, so there is no such wait.
    if (text === '0105 ') await expect(code).toHaveValue('');
  }
  await page.getByTestId('btn_codes_complete').click();
  await expect(page.getByText('3/3 pcs')).toBeVisible();

  // Counted from 0, so 1 is the first code typed here, after the one that was there before. It
  // comes back as "0105", without the blank.
  await page.getByTestId('btn_code_edit_1').click();
  await expect(code).toHaveValue('0105');
  await code.fill('0107');
  await next.click();
  await page.getByTestId('btn_codes_complete').click();
  await expect(page.getByText('0107')).toBeVisible();
});

test('no more codes are taken for an order that is cancelled meanwhile', async ({ page }) => {
  await startAtOrder(page, MARKED);
  await page.getByTestId('btn_codes_missing').click();
  await page.getByTestId('input_code').fill('0105');
  Object.assign(recordOf(MARKED).fields, { has_client_refuse: 1, refuse_type_reason: 'client' });
  control({ push: { data: { event: 'order_update', order_id: String(MARKED), order_type: 'crm' } } });
  await expect(heading(page, 'Customer cancelled the order')).toBeVisible();
  // The typed code was never sent, and the cancellation must not send it on its way out.
  expect(requestsTo('nomenclature/storeCode/')).toEqual([]);
});

test('a promo code that was not sent stays in its form', async ({ page }) => {
  // Set before the app starts, as these settings are asked for at its beginning; 9 leaves room for
  // their being asked for again.
  control({ next: { endpoint: 'setting/init/', times: 9, result: { cluster: 'ru', country_id: 1 } } });
  await startAtOrder(page, ACCEPTED);
  await page.getByTestId('btn_order_promo').click();
  const amount = page.getByTestId('input_promo');
  const send = page.getByTestId('btn_promo_send');
  await expect(send).toBeDisabled();
  // A refusal without a word, then one with its reason.
  control({ next: { endpoint: 'order/sendPromo/', body: { status: 0, errors: [] } } });
  await amount.fill('10');
  await send.click();
  // The list of errors was empty, so the app has to fall back on words of its own.
  await expect(page.getByRole('alert')).toContainText('Something went wrong');
  // No answer is arranged for this one: the marketplace itself refuses a gift of 9000.
  await amount.fill('9000');
  await send.click();
  await expect(page.getByRole('alert')).toHaveText('The gift is worth more than the order');
  // It is made, and the answer is lost: another press would make a second one.
  await amount.fill('12');
  control({ next: { endpoint: 'order/sendPromo/', lose: true } });
  await send.click();
  await expect(amount).toBeHidden();
  // The sums of 10 and 9000 were sent too, so only requests for 12 are counted.
  expect(requestsTo('order/sendPromo/').filter(({ body }) => body.value === '12')).toHaveLength(1);
});

test('a rejection names its price, and promises nothing while that is unknown', async ({ page }) => {
  await startAtOrder(page, ACCEPTED);
  // The first look at the price fails, so the form opens without knowing whether a penalty is due.
  control({ next: { endpoint: 'order/refuseInfo/', refuse: { msg: 'Busy' } } });
  const openForm = () => page.getByTestId('btn_order_reject').click();
  const penalty = page.getByText('the shop will incur a penalty');
  await openForm();
  await page.getByTestId('refuse_reason_6').click();
  // Saying that there is no penalty would be a promise that nobody has confirmed.
  await expect(page.getByText('without penalties')).toBeHidden();
  await page.getByTestId('input_refuse_reason').fill('The vase broke');
  // Closes the form without sending. What was typed has to be there when it is opened again.
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('input_refuse_reason')).toBeHidden();

  // Whoever knows the reason still has to see the price.
  control({ next: { endpoint: 'order/refuseInfo/', hold: true } });
  await openForm();
  // The reason is already filled in, so it is the missing price alone that locks the button.
  await expect(page.getByTestId('btn_refuse_send')).toBeDisabled();
  control({ release: 'order/refuseInfo/' });
  await expect(penalty).toBeVisible();
  // A later look that fails must not take away a price that is already known, nor the typed
  // reason.
  await failLook(page, 'order/refuseInfo/');
  await expect(penalty).toBeVisible();
  await expect(page.getByTestId('input_refuse_reason')).toHaveValue('The vase broke');
  await page.getByTestId('btn_refuse_send').click();
  await expect(page.getByText('Order cancelled')).toBeVisible();
});

test('a reply to a review stays in its field until it has arrived', async ({ page }) => {
  await startAtOrder(page, REVIEWED);
  await page.getByTestId('btn_review_reply').click();
  const field = page.getByTestId('input_review_answer');
  const send = page.getByTestId('btn_review_send');
  await field.fill('Congratulations!');
  control({ next: { endpoint: 'review/answer/', refuse: { msg: 'Busy' } } });
  await send.click();
  await readRefusal(page, 'Busy');
  await expect(field).toHaveValue('Congratulations!');
  // The same text goes out again from the same field, and only its arrival closes the form.
  await send.click();
  await expect(field).toBeHidden();
  await expect(page.getByText('Congratulations!')).toBeVisible();
});

test('a comment goes out alone: the time that the customer has chosen meanwhile stays', async ({ page }) => {
  await startAtOrder(page, ACCEPTED);
  await page.getByTestId('btn_order_edit').click();
  // A new time is saved first. The form that is opened next thus has one that it could wrongly
  // send along.
  await page.getByTestId('wheel_edit_day').press('ArrowDown');
  await page.getByTestId('btn_edit_save').click();
  await expect(page.getByTestId('wheel_edit_day')).toBeHidden();

  await page.getByTestId('btn_order_edit').click();
  await page.getByTestId('input_edit_comment_shop').fill('With a card');
  // Forgets the request that moved the time, so that the first one found below belongs to the
  // comment.
  control({ forgetRequests: true });
  await page.getByTestId('btn_edit_save').click();
  await expect(page.getByTestId('wheel_edit_day')).toBeHidden();
  await expect(page.getByText('With a card')).toBeVisible();
  const { body } = requestsTo('order/updateTimeAddress/')[0];
  expect(body).toMatchObject({ shop_additional_info: 'With a card' });
  // Had the time or the address been sent along, it would overwrite what the customer may have
  // changed since the form was opened.
  expect(body).not.toHaveProperty('dt_from');
  expect(body).not.toHaveProperty('address');
});

test('an address that was missing is entered with all that the courier has to know', async ({ page }) => {
  await startAtOrder(page, WITHOUT_ADDRESS);
  await page.getByTestId('btn_order_enter_address').click();
  await page.getByTestId('input_edit_address').fill('Carrer de Col');
  await page.getByTestId('edit_suggestion_0').click();
  await page.getByTestId('input_edit_details').fill('Flat 7');
  await page.getByTestId('input_edit_comment_courier').fill('Beware of the dog');
  await page.getByTestId('btn_edit_save').click();
  await expect(page.getByTestId('btn_order_map')).toHaveText('Valencia, Carrer de Colom, 7');
  await expect(page.getByText('Flat 7')).toBeVisible();
  await expect(page.getByTestId('btn_edit_save')).toBeHidden();
  // Each text has a field of its own. The words for the courier go to info, and the shop's own
  // comment stays empty.
  expect(recordOf(WITHOUT_ADDRESS).fields).toMatchObject({
    address_details: 'Flat 7',
    info: 'Beware of the dog',
    shop_additional_info: '',
  });
});

test('a surcharge needs its title and its sum, and is then listed', async ({ page }) => {
  await startAtOrder(page, ACCEPTED);
  await page.getByText('Surcharge invoice').click();
  const send = page.getByTestId('btn_invoice_send');
  const title = page.getByTestId('input_invoice_name');
  await expect(title).toHaveValue(`Delivery surcharge for order #${ACCEPTED}`);
  // The title is filled in from the start, so what still keeps the button away is the sum.
  await expect(send).toBeHidden();
  // The comma is taken as a decimal point: "7,50" is sent as "7.50" and listed as € 7.5.
  await page.getByTestId('input_invoice_sum').fill('7,50');
  await page.getByTestId('input_invoice_comment').fill('The tall one');
  await title.fill('');
  await expect(send).toBeHidden();
  await title.fill('A vase');
  await send.click();
  await expect(send).toBeHidden();
  await expect(page.getByText('€ 7.5')).toBeVisible();
  expect(requestsTo('surcharge/add/')).toMatchObject([
    {
      body: {
        order_id: `${ACCEPTED}`,
        sum: '7.50',
        currency: 'EUR',
        reason: 'A vase',
        comment: 'The tall one',
      },
    },
  ]);
});

test('an order that may be late warns the shop, which tells the customer once', async ({ page }) => {
  await startAtOrder(page, AT_RISK);
  await expect(page.getByText('Hurry up, the order may be late')).toBeVisible();
  const report = page.getByTestId('btn_order_report_delay');
  await report.click();
  const wheel = page.getByTestId('wheel_order_delay');
  const done = page.getByTestId('btn_order_delay');
  await expect(wheel).toBeVisible();
  // Opening the wheel chooses nothing, so there is no delay to send yet.
  await expect(done).toBeHidden();
  // Going back closes only the wheel and leaves the order open, where the report can be started
  // again.
  await page.goBack();
  await report.click();

  await wheel.press('ArrowDown');
  await wheel.press('ArrowDown');
  control({ next: { endpoint: 'order/executionDelay/', refuse: { msg: 'Not now' } } });
  await done.click();
  await readRefusal(page, 'Not now');
  // The refusal leaves the wheel where two steps had brought it, so the second press sends the
  // same 30 minutes.
  await expect(wheel).toHaveAttribute('aria-valuetext', '30 mins');
  await done.click();

  await expect(page.getByTestId('order_row_0')).toBeVisible();
  // Index 1 is the second try, as the refused one was recorded at 0.
  expect(requestsTo('order/executionDelay/')[1]).toMatchObject({
    query: { order: String(AT_RISK) },
    body: { order_id: String(AT_RISK), delay: '30' },
  });
  // A report that arrived leads back to the list, so the order is opened anew to see that it can't
  // be reported twice.
  await openOrder(page, AT_RISK);
  await expect(page.getByText('The text message regarding the delay has been sent.')).toBeVisible();
  await expect(report).toBeHidden();
});

test('a delay is reported of a late order, and of no order that is on time, over or a courier’s', async ({
  page,
  takeAnotherPhone,
}) => {
  const NEW = 50415;
  const CANCELLED = 50381;
  // The risk is set on all three, so that a missing button is due to their state and not to a lack
  // of danger. ACCEPTED stays without it, as the order that is on time.
  for (const id of [NEW, CANCELLED, REVIEWED]) Object.assign(recordOf(id).fields, { risk_of_delay: 1 });
  const report = page.getByTestId('btn_order_report_delay');
  await startAtOrder(page, LATE);
  await page.getByTestId('modal_late_close').click();
  await expect(report).toBeVisible();
  for (const id of [ACCEPTED, NEW, CANCELLED, REVIEWED]) {
    await openOrder(page, id);
    // The number has to be there before the button is looked for, or its absence could belong to a
    // page that isn't drawn yet.
    await expect(page.getByText(`№${id}`, { exact: true }).last()).toBeVisible();
    await expect(report).toBeHidden();
  }

  const courier = await takeAnotherPhone();
  const OWN = 50387;
  Object.assign(recordOf(OWN).fields, { risk_of_delay: 1 });
  await startAtOrder(courier, OWN, 'courier');
  // Waits until the courier's order is drawn, since a missing button on an empty page would prove
  // nothing.
  await expect(courier.getByText('When', { exact: true })).toBeVisible();
  await expect(courier.getByTestId('btn_order_report_delay')).toBeHidden();
});

test("the shop moves the time at which the marketplace's courier comes", async ({ page }) => {
  await startAtOrder(page, BY_MARKETPLACE);
  await page.getByTestId('btn_order_courier_time').click();
  // One step down on the wheel leads from the first interval to the second, which is index 1.
  // Reading it from the record spares the test fixed times.
  const { from, to } = recordOf(BY_MARKETPLACE).fields.qvDelivery!.deliveryIntervals[1];
  const wheel = page.getByTestId('courier_time');
  await wheel.press('ArrowDown');
  await page.getByText('Save', { exact: true }).click();
  await expect(wheel).toBeHidden();
  await expect(page.getByText(`In ${from}`, { exact: true })).toBeVisible();
  expect(requestsTo('order/updateCourierIncomingTime/')).toMatchObject([
    { query: { order_id: String(BY_MARKETPLACE) }, body: { from, to } },
  ]);
});

test('the shop learns that the marketplace is asking the recipient already', async ({ page }) => {
  await startAtOrder(page, OPEN_BY_MARKETPLACE);
  // The time can still be entered for the recipient, but there is none yet that could be moved, so
  // the button for the courier's time is absent.
  await expect(page.getByTestId('btn_order_enter_time')).toBeVisible();
  await expect(page.getByTestId('btn_order_courier_time')).toBeHidden();
  await page.getByTestId('btn_order_asked').click();
  const notice = page.getByText("We've sent the recipient a text message");
  await expect(notice).toBeVisible();
  await page.getByText('Got it', { exact: true }).click();
  await expect(notice).toBeHidden();
});

test('a delay that is answered late leaves its user at the order that is open by then', async ({ page }) => {
  await startAtOrder(page, AT_RISK);
  await page.getByTestId('btn_order_report_delay').click();
  await page.getByTestId('wheel_order_delay').press('ArrowDown');
  control({ next: { endpoint: 'order/executionDelay/', hold: true } });
  await page.getByTestId('btn_order_delay').click();
  // The report must be under way before the other order is opened, or its answer would not come
  // late.
  await expect.poll(() => requestsTo('order/executionDelay/')).toHaveLength(1);

  await openOrder(page, ACCEPTED);
  await expect(page.getByText(`№${ACCEPTED}`, { exact: true })).toBeVisible();
  // Takes the button that is on screen, should that of the order left behind still be in the
  // document.
  await page.getByTestId('btn_order_edit').filter({ visible: true }).click();
  const comment = page.getByTestId('input_edit_comment_shop');
  await comment.fill('With a card');
  // A report that succeeds usually leads to the list of orders. Here another order is open with
  // words typed into its form, and the answer must neither close it nor empty the field.
  await releaseAnswer(page, 'order/executionDelay/');
  await expect(comment).toHaveValue('With a card');
  await page.keyboard.press('Escape');
  await page.goBack();
  await expect(page.getByTestId('wheel_order_delay')).toBeHidden();
});

// The app can notice the colleague's message at two moments: when it is looked at again, and when
// the user presses send. Both have to end alike, so they share one test.
for (const [does, act] of [
  ['is shown again', lookAway],
  ['is to be sent', (page) => page.getByTestId('btn_order_delay').click()],
] satisfies [string, (page: Page) => Promise<void>][]) {
  test(`the report of a delay closes when a colleague was quicker: it ${does}`, async ({ page }) => {
    await startAtOrder(page, AT_RISK);
    await page.getByTestId('btn_order_report_delay').click();
    const wheel = page.getByTestId('wheel_order_delay');
    await wheel.press('ArrowDown');
    // Set only after the wheel was turned, so the app still believes that nobody has told the
    // customer.
    recordOf(AT_RISK).fields.sms_sent = 1;
    await act(page);
    await expect(wheel).toBeHidden();
    await expect(page.getByText('The text message regarding the delay has been sent.')).toBeVisible();
    await expect(page.getByRole('alert')).toBeHidden();
    // Even the press on the button sends no report: the app has to look at the order first, or the
    // customer would get a second message.
    expect(requestsTo('order/executionDelay/')).toEqual([]);
  });
}

test('the customer of an order that is over by then hears of no delay', async ({ page }) => {
  await startAtOrder(page, AT_RISK);
  await page.getByTestId('btn_order_report_delay').click();
  const wheel = page.getByTestId('wheel_order_delay');
  await wheel.press('ArrowDown');
  // 3 is the status of a completed order. It changes behind the open wheel, and the app isn't told
  // by a push.
  recordOf(AT_RISK).fields.status = 3;
  await page.getByTestId('btn_order_delay').click();
  await expect(wheel).toBeHidden();
  await expect(page.getByRole('alert')).toBeHidden();
  // The wheel closes without an alert, so a look at the requests is what shows that nothing was
  // reported.
  expect(requestsTo('order/executionDelay/')).toEqual([]);
});

test('a delay that was not told is no success, also when the order is in no danger any more', async ({
  page,
}) => {
  const endpoint = 'order/executionDelay/';
  await startAtOrder(page, AT_RISK);
  await page.getByTestId('btn_order_report_delay').click();
  await page.getByTestId('wheel_order_delay').press('ArrowDown');
  control({ next: { endpoint, hold: true, refuse: { msg: 'Not now' } } });
  await page.getByTestId('btn_order_delay').click();
  // The order changes only while the report is on its way; a change before that could keep it from
  // being sent at all.
  await expect.poll(() => requestsTo(endpoint)).toHaveLength(1);
  recordOf(AT_RISK).fields.risk_of_delay = 0;
  // The wait for the details starts together with the look away, so their answer can't be missed.
  // After it the app knows that the danger is over, while the report is still unanswered.
  await Promise.all([takeAnswer(page, 'order/details/'), lookAway(page)]);
  control({ release: endpoint });
  // The order no longer needs a report, yet the refusal must still be shown, or the user would
  // think that the customer knows.
  await readRefusal(page, 'Not now');
});
