/*
 * Checks what happens to an open order when something comes between: a notice about another one, a
 * colleague's change, a slow answer or the back button. Most tests begin with startAtOrder, switch
 * orders with openOrder, and use control to hold or refuse an answer, so that two events overlap
 * in a fixed sequence. recordOf reaches the marketplace's own record, to change an order without
 * the app or to read what was stored in the end.
 */
import { control, expect, login, test } from './journey';
import { heading, openOrder, recordOf, requestsTo, startAtOrder } from './orderScreen';

const ACCEPTED = 50410;
const LATE = 50407;
const WITH_FLORIST = 50412;
/** Too old for the first page of the list. */
const OLD = 50318;

test('a notice that is tapped over an order shows the other one, also when it loads only at the second try', async ({
  page,
}) => {
  await startAtOrder(page, LATE);
  await expect(page.getByText('Order expired!')).toBeVisible();
  control({ next: { endpoint: 'order/details/', refuse: { msg: 'Busy' } } });
  // The id is text here and a number in other tests; openOrder takes both, and the app has to find
  // the order either way.
  await openOrder(page, String(OLD));
  await expect(page.getByText(`№${OLD}`)).toBeVisible();
  await expect(page.getByText('Order expired!')).toBeHidden();
  // Only one answer was set to be refused, so the retry gets the real details.
  await page.getByTestId('btn_load_retry').click();
  await expect(heading(page, 'Order completed')).toBeVisible();
});

test('the order of a notice that opened the app stays when the list comes after it', async ({ page }) => {
  control({ next: { endpoint: 'order/', hold: true } });
  await login(page);
  await expect(page.getByTestId('orders_header')).toBeVisible();
  await openOrder(page, OLD);
  await expect(heading(page, 'Order completed')).toBeVisible();
  // Listening begins before the release, or the answer might come unnoticed. The pattern wants a
  // question mark right after "order/", so answers of order/details/ don't count as the list.
  const list = page.waitForResponse(/\/order\/\?/);
  control({ release: 'order/' });
  await list;
  // Pressed only after the list has arrived: the order must still be there and usable, not just
  // drawn for a moment.
  await page.getByTestId('btn_review_reply').click();
  await expect(page.getByTestId('input_review_answer')).toBeVisible();
});

test('the back button leaves the sheet, then the order, then the app', async ({ page, origins }) => {
  // Gives the history an entry before the app, so that the last step back has somewhere to go.
  await page.goto(`${origins.marketplace}/pages/before`);
  await startAtOrder(page, ACCEPTED);
  await page.getByTestId('btn_set_courier').click();
  const courier = page.getByTestId('staff_103');
  await expect(courier).toBeVisible();
  await page.goBack();
  await expect(courier).toBeHidden();
  await expect(heading(page, 'Accepted')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('order_row_0')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/before/);
});

test('a late order that was delivered in time is completed', async ({ page }) => {
  await startAtOrder(page, LATE);
  await page.getByTestId('delivery_finish_0').click();
  await page.getByTestId('btn_late_continue').click();
  await expect(page.getByText('Order expired!')).toBeHidden();
  await expect(page.getByTestId('delivery_receipt_0')).toBeVisible();
});

test('a sheet goes when a colleague has done what it is for', async ({ page }) => {
  await startAtOrder(page, ACCEPTED);
  await page.getByTestId('btn_set_courier').click();
  await expect(page.getByTestId('staff_103')).toBeVisible();
  Object.assign(recordOf(ACCEPTED).fields, { status: 3 });
  const data = { event: 'order_update', order_id: String(ACCEPTED), order_type: 'crm' };
  // control runs again at each poll, so the news is pushed until somebody has received it. A
  // single push could go out before the app listens.
  await expect.poll(() => control({ push: { data } }).pushed).toBeGreaterThan(0);
  await expect(heading(page, 'Order completed')).toBeVisible();
  await expect(page.getByTestId('staff_103')).toBeHidden();
});

test('what is slow about one order holds up no other one', async ({ page }) => {
  await startAtOrder(page, 50386, 'courier');
  // Never released in this test: the order that is opened next must not wait for it.
  control({ next: { endpoint: 'order/noticeNear/', hold: true } });
  await page.getByTestId('btn_delivery_near').click();
  await expect.poll(() => requestsTo('order/noticeNear/')).toHaveLength(1);
  await openOrder(page, 50387);
  const start = page.getByTestId('btn_order_delivery_start');
  await expect(start).toBeEnabled();

  // Starts the count anew, so that the one request to order/details/ awaited below is the one that
  // the news about 50382 causes. That one is held as well, and the open order 50387 must still
  // move on.
  control({ forgetRequests: true, next: { endpoint: 'order/details/', hold: true } });
  const news = { data: { event: 'order_update', order_id: '50382', order_type: 'order' } };
  await expect.poll(() => control({ push: news }).pushed).toBe(1);
  await expect.poll(() => requestsTo('order/details/')).toHaveLength(1);
  await start.click();
  await expect(page.getByTestId('delivery_products_0')).toBeVisible();
});

test('an order that is long in coming anew can be moved on meanwhile', async ({ page }) => {
  await login(page, 'courier');
  await expect(page.getByTestId('order_row_0')).toBeVisible();
  // Held to the end, so whatever the page shows comes from what the list already knew.
  control({ next: { endpoint: 'order/details/', hold: true } });
  await page.getByTestId('order_row_0').click();
  const near = page.getByTestId('btn_delivery_near');
  await expect(near).toBeDisabled();
  // click waits until the button is enabled, which has to happen although the details never
  // arrive.
  await near.click();
  await expect(page.getByTestId('btn_delivery_complete')).toBeVisible();
});

test('of two people chosen one after the other the last one has the order', async ({ page }) => {
  await startAtOrder(page, ACCEPTED);
  await page.getByTestId('btn_set_courier').click();
  // Only the first choice, 103, is held. The second is made while it is still on its way, so the
  // two could end in the wrong order.
  control({ next: { endpoint: 'order/appointCourier/', hold: true } });
  await page.getByTestId('staff_103').click();
  await page.getByTestId('staff_104').click();
  control({ release: 'order/appointCourier/' });
  await expect(page.getByTestId('staff_104')).toBeHidden();
  expect(recordOf(ACCEPTED).courierId).toBe(104);
});

test('back from the chat that an order led to is the order', async ({ page }) => {
  await startAtOrder(page, 50412);
  await page.getByTestId('btn_order_help').click();
  await expect(page.getByTestId('chat_messages')).toContainText('Your Friday hours are live now.');
  await expect(page.getByTestId('input_chat')).toHaveValue('Question about order # 50412 ');
  await page.goBack();
  await expect(heading(page, 'Accepted')).toBeVisible();
});

test('what an order asks goes with it when a notice opens another one', async ({ page }) => {
  const [asked, other] = [WITH_FLORIST, ACCEPTED];
  await startAtOrder(page, asked);
  const question = page.getByText('Do you want to reassign the employee?');
  const florist = page.getByTestId('staff_105');
  await page.getByTestId('order_florist').click();
  await expect(question).toBeVisible();
  await openOrder(page, other);
  await expect(page.getByText(`№${other}`)).toBeVisible();
  await expect(question).toBeHidden();

  // The question was dropped, not answered, so it is asked again before the staff are shown.
  await openOrder(page, asked);
  await page.getByTestId('order_florist').click();
  await page.getByRole('button', { name: 'Yes', exact: true }).click();
  await expect(florist).toBeVisible();
  await openOrder(page, other);
  await expect(page.getByText(`№${other}`)).toBeVisible();
  await expect(florist).toBeHidden();
  await page.getByTestId('btn_set_courier').click();
  await page.getByTestId('staff_103').click();
  await expect(page.getByTestId('order_courier')).toBeVisible();
  // Exactly one appointment, and for the order on screen: the choice must not fall to the one
  // whose florist was being changed.
  expect(requestsTo('order/appointCourier/').map(({ body }) => body.order)).toEqual([String(other)]);
});
