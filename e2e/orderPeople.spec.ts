/*
 * Drives a browser through the screen of a single order, from messages, chat and couriers to
 * florist, photo and rejection. The tests share one pattern: startAtOrder opens an order by its
 * id, buttons are pressed by test id, and the outcome is read from the page, from the logged
 * requests (requestsTo) or from the backend's own record (recordOf). control scripts the backend's
 * next answer, so it has to run before the click that causes the request. Where a test edits a
 * record, the edit comes before the page loads it or before a push that announces it.
 */
import { control, expect, test } from './journey';
import { choosePhoto, readRefusal, recordOf, requestsTo, startAtOrder } from './orderScreen';

/**
 * These ids select the state a test starts from. Pushes and request bodies carry them as text,
 * hence String(...) in the expectations.
 */
const ACCEPTED = 50410;
const WITH_CHAT = 50412;
const WITH_COURIER_SERVICE = 50416;
const NO_COURIER_FOUND = 50389;
const COURIER_ON_THE_WAY = 50391;
const PHOTOGRAPHED = 50400;
const WITHOUT_FLORIST = 50405;
const NEW = 50413;

test('a message is read before it goes out, and holds up the next one to anybody of the order', async ({
  page,
}) => {
  const endpoint = 'order/sendOrderMessageTemplate/';
  await startAtOrder(page, ACCEPTED);
  await page.getByTestId('btn_contact_receiver').click();
  // Locators are looked up afresh at each use, so first still works at the end of the test, when
  // the customer's contacts are open instead of the receiver's. The filter skips hidden elements
  // with the same test id.
  const [first, second] = [0, 1].map((index) =>
    page.getByTestId(`btn_sms_${index}`).filter({ visible: true }),
  );
  await first.click();
  await expect(page.getByText('Flowers are waiting for you!')).toBeVisible();
  // Cancelling the first preview must send nothing: both requests expected below carry the
  // template of the second button.
  await page.getByTestId('btn_sms_cancel').click();
  await second.click();
  await expect(page.getByText('Our courier is at your door.')).toBeVisible();
  control({ next: { endpoint, refuse: { msg: 'Busy' } } });
  const send = page.getByTestId('btn_sms_send');
  await send.click();
  await page.getByRole('alert').getByRole('button').click();
  // A busy phone takes both taps of a trembling finger at once.
  await send.evaluate((button: HTMLElement) => [1, 2].forEach(() => button.click()));
  await page.getByRole('alert').getByRole('button').click();
  await expect(send).toBeHidden();
  const message = { body: { orderId: String(ACCEPTED), templateId: '4', contactType: '2' } };
  // An array in toMatchObject must match in length too. Three taps on send were made, one refused
  // and two at once, so exactly two requests prove that the double tap went out as one.
  expect(requestsTo(endpoint)).toMatchObject([message, message]);

  // The message went to the receiver, yet the wait also has to block the customer's buttons,
  // because it belongs to the order and not to the person.
  await page.goBack();
  await page.getByTestId('btn_contact_customer').click();
  await expect(page.getByText('You can resend the SMS in')).toBeVisible();
  await expect(first).toBeDisabled();
});

test('the way to the customer leads into their own chat', async ({ page }) => {
  await startAtOrder(page, WITH_CHAT);
  await page.getByTestId('btn_contact_customer').click();
  await page.getByTestId('btn_contact_chat').click();
  await expect(page.getByTestId('chat_messages')).toContainText('Emma');
});

test("the marketplace's courier is put off, asked for as chosen, and called off with a reason", async ({
  page,
}) => {
  await startAtOrder(page, WITH_COURIER_SERVICE);
  await page.getByTestId('btn_order_accept').click();
  await page.getByTestId('btn_courier_later').click();
  const find = page.getByTestId('btn_courier_find');
  // Putting the courier off closes the form without a request being checked; the next two clicks
  // open it again from the order.
  await expect(find).toBeHidden();
  await page.getByTestId('btn_set_courier').click();
  await page.getByTestId('btn_marketplace_courier').click();
  await page.getByText('Carrer de Cuba, 31').click();
  // One press moves the time from the first interval to the second, which is why the request is
  // compared with deliveryIntervals[1].
  await page.getByTestId('courier_time').press('ArrowDown');
  await page.getByTestId('courier_kind_20').click();
  // Expected ids and times come from the record rather than being written out here, so they follow
  // the test data. Index 1 of shopAddresses must remain the address clicked above.
  const { deliveryIntervals, shopAddresses } = recordOf(WITH_COURIER_SERVICE).fields.qvDelivery!;
  await find.click();
  await expect(find).toBeHidden();
  // Accepting the order uses the same endpoint, so the last request is taken, not the first.
  expect(requestsTo('order/updateStatus/').at(-1)?.body).toMatchObject({
    qv_delivery_shop_address: String(shopAddresses[1].id),
    qv_delivery_dt_from: deliveryIntervals[1].from,
    qv_delivery_dt_to: deliveryIntervals[1].to,
    mobility_type_id: '20',
  });

  // The push names the order but doesn't carry the changed field, so the record has to be changed
  // before it is sent.
  recordOf(WITH_COURIER_SERVICE).fields.flowphoto_prev_skipped = 1;
  control({ push: { data: { event: 'order_update', order_id: String(WITH_COURIER_SERVICE) } } });
  await page.getByTestId('link_stopSearch').click();
  await page.getByTestId('search_refuse_reason').fill('Leo is free');
  await page.getByTestId('btn_search_stop').click();
  await expect(page.getByTestId('btn_order_delivery_myself')).toBeVisible();
  // Status 2 is also what a request for a courier sends; here qv_delivery_using set to 'false'
  // marks the calling off, and the typed reason travels as refuse_comment.
  expect(requestsTo('order/updateStatus/').at(-1)?.body).toMatchObject({
    status: '2',
    qv_delivery_using: 'false',
    refuse_comment: 'Leo is free',
  });
});

test('a search that takes too long can be given up when the marketplace asks', async ({ page }) => {
  const { fields } = recordOf(WITH_COURIER_SERVICE);
  const { qvDelivery } = fields;
  // fields and qvDelivery are references into the record, so these assignments change what the
  // page will load. They must precede startAtOrder to let the test begin in the middle of a
  // search.
  Object.assign(fields, { status: 4, deliverytype: 5, flowphoto_prev_skipped: 1 });
  qvDelivery!.courier = { status: 1 };
  await startAtOrder(page, WITH_COURIER_SERVICE);
  await expect(page.getByTestId('link_stopSearch')).toBeVisible();
  // The question is switched on after the running search has been seen, so the alert has to come
  // from the update and not from the first load.
  qvDelivery!.modalStatus.notification = true;
  control({ push: { data: { event: 'order_update', order_id: String(WITH_COURIER_SERVICE) } } });
  await expect(page.getByRole('alert')).toContainText('Continue the search');
  await page.getByRole('alert').getByText('Select another delivery method').click();
  await expect(page.getByTestId('btn_order_delivery_myself')).toBeVisible();
});

test('when nobody is found, the marketplace searches again', async ({ page }) => {
  await startAtOrder(page, NO_COURIER_FOUND);
  await page.getByTestId('btn_courier_search').click();
  await page.getByTestId('btn_self_delivery_20').click();
  await expect(page.getByText('Searching for a courier')).toBeVisible();
  await expect(page.getByTestId('btn_self_delivery')).toBeHidden();
  // The suffix of the pressed button is the answer sent: btn_self_delivery_20 gives '20'. The
  // one-element array also rules out a second request.
  expect(requestsTo('order/delivery-by-shop/')).toMatchObject([{ body: { answer: '20' } }]);
});

test('couriers are told how to find the shop', async ({ page }) => {
  await startAtOrder(page, COURIER_ON_THE_WAY);
  await page.getByTestId('btn_landmark').click();
  await page.getByTestId('input_landmark').fill('The red door');
  await page.getByTestId('btn_landmark_save').click();
  await expect(page.getByTestId('btn_landmark')).toContainText('The red door');

  // A colleague knows better.
  recordOf(COURIER_ON_THE_WAY).fields.qvDelivery!.shopLandmark = 'The blue door';
  const data = { event: 'order_update', order_id: String(COURIER_ON_THE_WAY), order_type: 'order' };
  // The push sits inside the poll and is sent again on each try until control reports 1 in pushed.
  // A single call would have no second chance if the page weren't reachable yet.
  await expect.poll(() => control({ push: { data } }).pushed).toBe(1);
  await expect(page.getByTestId('btn_landmark')).toContainText('The blue door');
  await page.getByTestId('btn_landmark').click();
  // The input must start from the colleague's text, not from 'The red door' typed earlier on this
  // page, or saving again would undo the newer landmark.
  await expect(page.getByTestId('input_landmark')).toHaveValue('The blue door');
});

test('a florist is chosen, and another one only after a question', async ({ page }) => {
  await startAtOrder(page, WITHOUT_FLORIST);
  await page.getByTestId('btn_set_florist').click();
  await page.getByTestId('staff_105').click();
  const florist = page.getByTestId('order_florist');
  await expect(florist).toBeVisible();
  // The first choice went through without a question; changing it needs the Yes before the staff
  // list can be used.
  await florist.click();
  await page.getByRole('button', { name: 'Yes', exact: true }).click();
  await page.getByTestId('staff_106').click();
  // Nothing on the page is awaited after the click, so the record is polled until the request has
  // arrived.
  await expect.poll(() => recordOf(WITHOUT_FLORIST).floristId).toBe(106);
});

test('a photo that the customer dislikes gives way to another one, which may be refused first', async ({
  page,
}) => {
  await startAtOrder(page, PHOTOGRAPHED);
  await expect(page.getByTestId('photo_disliked')).toBeVisible();
  // Kept for two comparisons: a refused upload must leave this value in place, and the accepted
  // one must replace it.
  const old = recordOf(PHOTOGRAPHED).fields.flowphoto_prev;
  control({ next: { endpoint: 'order/uploadPhoto/', refuse: { msg: 'No room' } } });
  await page.getByTestId('btn_photo_change').click();
  await choosePhoto(page);
  await expect(page.getByRole('alert')).toContainText('No room');
  expect(recordOf(PHOTOGRAPHED).fields.flowphoto_prev).toBe(old);
  // The retry works with the photo chosen before, as no file is picked a second time.
  await page.getByTestId('btn_photo_retry').click();
  await expect(page.getByText('Photo uploaded')).toBeVisible();
  expect(recordOf(PHOTOGRAPHED).fields.flowphoto_prev).not.toBe(old);
  await expect(page.getByTestId('photo_disliked')).toBeHidden();
});

test('a new order that the shop rejects tells the customer only what is meant for them', async ({ page }) => {
  await startAtOrder(page, NEW);
  await page.getByTestId('btn_order_refuse').click();
  await page.getByTestId('refuse_reason_1').click();
  // Two texts are typed so that a mix-up shows: the reason has to go out as comment and the
  // apology as comment_client.
  await page.getByTestId('input_refuse_reason').fill('The supplier let us down');
  await page.getByTestId('input_refuse_comment').fill('We are sorry');
  control({ next: { endpoint: 'order/reject/', refuse: { msg: 'Busy' } } });
  await page.getByTestId('btn_refuse_send').click();
  await readRefusal(page, 'Busy');
  // The sheet has closed, and kept the words.
  await page.getByTestId('btn_order_refuse').click();
  // Nothing is typed again before this second attempt, so the body checked below proves that
  // reason and both texts survived the refusal.
  await page.getByTestId('btn_refuse_send').click();
  await page.getByTestId('btn_refused_to_list').click();
  await expect(page.getByTestId('orders_header')).toBeVisible();
  expect(requestsTo('order/reject/').at(-1)?.body).toMatchObject({
    refuse: '1',
    comment: 'The supplier let us down',
    comment_client: 'We are sorry',
  });
});
