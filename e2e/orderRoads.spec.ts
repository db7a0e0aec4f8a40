/*
 * Takes orders along whole roads: own courier, marketplace courier, courier from outside, post and
 * pickup. The longest test runs three phones against one backend, so that an action on one is
 * checked on another. Refusals, held answers and dropped requests are scripted with control right
 * before the step they should meet, and the step is then repeated. Time is moved by editing the
 * record instead of waiting.
 */
import { control, expect, login, pressUntilOnline, startAgain, test } from './journey';
import {
  choosePhoto,
  heading,
  openOrder,
  readRefusal,
  recordOf,
  requestsTo,
  startAtOrder,
} from './orderScreen';

/** Neither the address nor the time is known yet. */
const NEW = 50413;
const NEW_WITH_COURIER_SERVICE = 50416;
const WITH_TAXI = 50384;
const NO_COURIER_FOUND = 50389;
const PARCEL = 50403;
const PICKUP = 50399;

test('director, florist and courier bring a new order to its end', async ({ page, takeAnotherPhone }) => {
  // Three people work here.
  test.slow();
  // Each phone is a page of its own with its own login, while control and the request log are
  // common to all three. A scripted answer therefore goes to whichever phone calls that endpoint
  // next.
  const [florist, courier] = await Promise.all([takeAnotherPhone(), takeAnotherPhone()]);
  await Promise.all([
    startAtOrder(page, NEW),
    startAtOrder(florist, NEW, 'florist'),
    login(courier, 'courier', { notifications: 'granted' }),
  ]);
  control({ next: { endpoint: 'order/updateStatus/', refuse: { msg: 'Busy' } } });
  await page.getByTestId('btn_order_accept').click();
  await readRefusal(page, 'Busy');
  // The refused attempt must not move the order on; without this check a heading that changed too
  // early would go unnoticed.
  await expect(heading(page, 'New order')).toBeVisible();
  await page.getByTestId('btn_order_accept').click();
  await expect(heading(page, 'Accepted')).toBeVisible();

  await florist.getByTestId('btn_order_photo_start').click();
  await choosePhoto(florist);
  const send = florist.getByTestId('btn_order_photo_save');
  control({ next: { endpoint: 'order/uploadPhoto/', refuse: { msg: 'No room' } } });
  await send.click();
  await expect(florist.getByRole('alert')).toContainText('No room');
  await expect(florist.getByTestId('order_photo_image')).toBeVisible();
  await send.click();
  // The director's phone is told.
  await expect(heading(page, 'Assembled')).toBeVisible();
  // Index 1 is the accepted upload after the refused one, and it has to contain the file even
  // though the florist chose it just once.
  expect(requestsTo('order/uploadPhoto/')[1]).toMatchObject({
    body: { order: String(NEW), type: 'flowphoto_prev', image_made_by: '0' },
    files: [expect.any(String)],
  });

  // Whoever would deliver it themselves is asked for what is missing, too.
  await page.getByTestId('btn_order_delivery_myself').click();
  // Skipping the question about missing data doesn't carry on by itself: delivery has to be
  // pressed again afterwards. The same happens below, once the first courier has been taken off.
  await page.getByTestId('btn_blocker_skip').click();
  await page.getByTestId('btn_order_delivery').click();
  await page.getByTestId('staff_104').click();
  await expect(page.getByText('Assigned to Nina Costa')).toBeVisible();
  // Taking Nina off brings the question back, so the skip given earlier doesn't hold for the next
  // assignment.
  await page.getByTestId('link_anotherCourier').click();
  await page.getByTestId('btn_order_delivery').click();
  await page.getByTestId('btn_blocker_skip').click();
  await page.getByTestId('btn_order_delivery').click();
  await page.getByTestId('staff_103').click();
  await expect(page.getByText('Assigned to Leo Vidal')).toBeVisible();

  await courier.getByTestId('btn_later').click();
  await openOrder(courier, NEW);
  await expect(courier.getByTestId('order_gps')).toContainText('GPS not available');
  await courier.getByTestId('order_gps').click();
  await expect(courier.getByTestId('order_gps')).toContainText('GPS available');
  // What things cost is the shop's affair.
  const [seen, hidden] = [page, courier].map((screen) => screen.getByText('€').filter({ visible: true }));
  // The director's page is checked first to show that prices can be found this way. Without it, a
  // count of zero on the courier's page could just mean that the search text is wrong.
  await expect(seen).not.toHaveCount(0);
  await expect(hidden).toHaveCount(0);
  await courier.getByTestId('btn_order_delivery_start').click();
  // Both products are ticked one after the other, before the type of transport and the start.
  for (const row of [0, 1]) await courier.getByTestId(`delivery_products_${row}`).click();
  await courier.getByTestId('delivery_type_13').click();
  await courier.getByTestId('btn_delivery_start').click();
  await courier.getByTestId('btn_delivery_near').click();
  // The chosen type travels in the query, not in the body: delivery_type_13 gives type '13'.
  expect(requestsTo('order/courierLeft/')).toMatchObject([{ query: { type: '13' } }]);

  await courier.getByTestId('btn_delivery_complete').click();
  await courier.getByTestId('delivery_receipt_1').click();
  const finish = courier.getByTestId('btn_delivery_finish');
  await expect(finish).toBeHidden();
  await courier.getByTestId('input_delivery_details').fill('Mrs Lopez, door 4');
  // A first request that never arrives is sent again by itself.
  control({ next: { endpoint: 'order/updateStatus/', drop: true } });
  await finish.click();
  await pressUntilOnline(courier);
  // The courier finishes, but the director's page is the one examined, so this also proves that
  // the completion reached the backend and came back to another phone.
  await expect(heading(page, 'Order completed')).toBeVisible();
  expect(requestsTo('order/updateStatus/').at(-1)?.body).toMatchObject({
    status: '3',
    receipt_type: '1',
    delivery_details: 'Mrs Lopez, door 4',
  });
});

test('a photo that was refused when its order has been left waits there, also for the next start', async ({
  page,
}) => {
  const endpoint = 'order/uploadPhoto/';
  await startAtOrder(page, NEW);
  await page.getByTestId('btn_order_accept').click();
  await page.getByTestId('btn_order_photo_start').click();
  await choosePhoto(page);
  // With hold the answer is kept back until release names the endpoint, which leaves time to walk
  // away from the order while the upload is still open.
  control({ next: { endpoint, hold: true, refuse: { msg: 'No room' } } });
  await page.getByTestId('btn_order_photo_save').click();
  // Leaving before the request has been logged would test an upload that hadn't begun.
  await expect.poll(() => requestsTo(endpoint)).toHaveLength(1);
  await page.goBack();
  control({ release: endpoint });
  // The order is no longer on screen, so the message has to name it by number.
  await readRefusal(page, `№${NEW}: No room`);
  await startAgain(page);
  await expect(page.getByTestId('order_row_0')).toBeVisible();
  await openOrder(page, NEW);
  // No photo is chosen after the restart; the upload can succeed only if the picture was kept.
  await page.getByTestId('btn_order_photo_save').click();
  await expect(heading(page, 'Assembled')).toBeVisible();
});

test("the marketplace's courier is asked for, comes and is rated", async ({ page }) => {
  await startAtOrder(page, NEW_WITH_COURIER_SERVICE);
  await page.getByTestId('btn_order_accept').click();
  const fee = page.getByTestId('courier_fee');
  // 7 lies below the minimum of 8 and brings up the notice; 9.50 lies above it and is the amount
  // sent later.
  await fee.fill('7');
  await expect(page.getByText('The minimum delivery fee is 8,€')).toBeVisible();
  await fee.fill('9.50');
  await fee.blur();
  await page.getByTestId('courier_payment_1').click();
  control({ next: { endpoint: 'order/updateStatus/', refuse: { msg: 'Nobody rides today' } } });
  await page.getByTestId('btn_courier_find').click();
  await readRefusal(page, 'Nobody rides today');
  // The refusal must leave the form as filled in, since the next click sends it without typing
  // anything again.
  await expect(fee).toHaveValue('9.50');
  await page.getByTestId('btn_courier_find').click();
  await expect(fee).toBeHidden();
  // No kind of courier was picked here, so '10' is what the form sends when it is left alone.
  expect(requestsTo('order/updateStatus/').at(-1)?.body).toMatchObject({
    status: '2',
    qv_delivery_sum_refund: '9.50',
    qv_delivery_payment_type: '1',
    mobility_type_id: '10',
  });

  const order = recordOf(NEW_WITH_COURIER_SERVICE);
  order.fields.flowphoto_prev_skipped = 1;
  // Moving the start of the search back makes it look older without any waiting, and the push
  // makes the page notice. The steps add up: after 0, 60 and 240 the start lies 300 seconds
  // earlier than at first. A missing start counts as 0.
  const passTime = (seconds: number) => {
    order.searchedSince = (order.searchedSince ?? 0) - seconds;
    control({ push: { data: { event: 'order_update', order_id: String(order.fields.id) } } });
  };
  // Zero leaves the start where it was and serves to announce the skipped photo set just above.
  passTime(0);
  await expect(page.getByTestId('link_stopSearch')).toBeVisible();
  passTime(60);
  await expect(page.getByText('Courier at the shop')).toBeVisible();
  passTime(240);
  // This refusal has no message of its own, so the page has to fall back on its general 'Refused'.
  control({ next: { endpoint: 'review/addQvDelivery/', refuse: {} } });
  await page.getByTestId('courier_stars_4').click();
  await readRefusal(page, 'Refused');
  await page.getByTestId('courier_stars_5').click();
  // Both attempts are logged, the refused 4 and then the 5, in that order. Polling is needed
  // because nothing on the page is awaited after the second click.
  await expect
    .poll(() => requestsTo('review/addQvDelivery/').map(({ body }) => body.rating))
    .toEqual(['4', '5']);
});

test('when nobody is found, the shop delivers by itself', async ({ page }) => {
  await startAtOrder(page, NO_COURIER_FOUND);
  await page.getByTestId('btn_self_delivery').click();
  // The answer ending in 10 chooses delivery by the shop itself and must close the question,
  // leaving the button for the shop's own delivery.
  await page.getByTestId('btn_self_delivery_10').click();
  await expect(page.getByText('Once selected')).toBeHidden();
  await page.getByTestId('btn_order_delivery_myself').click();
  await expect(page.getByTestId('btn_order_delivery_start')).toBeVisible();
});

test('a courier from outside is named by the phone', async ({ page }) => {
  await startAtOrder(page, WITH_TAXI);
  await page.getByTestId('link_anotherCourier').click();
  // The list of the shop's own people doesn't have him.
  control({ next: { endpoint: 'shop/staff/', hold: true } });
  await page.getByTestId('btn_order_delivery').click();
  await page.getByTestId('staff_34611203144').click();
  control({ release: 'shop/staff/' });
  await expect(heading(page, 'Handed over to the courier')).toBeVisible();
  // The test id holds the bare digits, 34611203144, while the request must carry the number as
  // written, with its plus sign, space and dashes.
  expect(requestsTo('order/appointCourier/')).toMatchObject([{ body: { phone: '+34611 20-31-44' } }]);
});

test('a parcel is packed and posted, once the key of the postal service is right', async ({ page }) => {
  await startAtOrder(page, PARCEL);
  // The address is taken from the record so that the check follows the test data; the cast is
  // needed to reach into settings whose type doesn't spell out the post office.
  const { post_office: office } = recordOf(PARCEL).fields.delivery_settings as {
    post_office: { address: string };
  };
  await expect(page.getByText(office.address)).toBeVisible();
  // Code 15 matters more than the message here: the page shows its own wording about the key, not
  // the 'Wrong key' sent along.
  control({ next: { endpoint: 'order/updateStatus/', refuse: { code: 15, msg: 'Wrong key' } } });
  await page.getByTestId('btn_order_photo_skip').click();
  await readRefusal(page, 'CDEK API key is incorrect');
  await page.getByTestId('btn_order_photo_skip').click();
  await expect(heading(page, 'Assembled')).toBeVisible();
  await page.getByTestId('btn_order_delivery').click();
  await expect(heading(page, 'Delivery')).toBeVisible();
});

test('a customer comes for the order', async ({ page }) => {
  await startAtOrder(page, PICKUP);
  // The same button that asks for a courier on other orders leads straight to waiting for the
  // customer here, so no one has to be assigned.
  await page.getByTestId('btn_order_delivery').click();
  await expect(heading(page, 'Ready for self pick-up')).toBeVisible();
  await expect(page.getByText('773 09 14')).toBeVisible();
  await page.getByTestId('btn_delivery_complete').click();
  await expect(heading(page, 'Order completed')).toBeVisible();
});
