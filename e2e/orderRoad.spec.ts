/*
 * Follows an order through photo, delivery and late completion, with helpers of its own for
 * opening an order, reading the request log and picking a picture. The tests script a refusal or a
 * lost answer through control just before the click it should hit, then repeat the action and
 * compare what was sent. What they guard is that a photo or typed text outlives the failure.
 */
import type { Page } from '@playwright/test';

import { control, expect, login, test } from './journey';
import { openOrder } from './openOrder';

const ACCEPTED = 50410;
const LATE = 50407;
/** In delivery by the courier of the journeys. */
const GIVEN_TO_LEO = 50386;

/**
 * The first row is awaited because openOrder needs a list that has loaded.
 */
async function open(page: Page, id: number) {
  await login(page);
  await expect(page.getByTestId('order_row_0')).toBeVisible();
  await openOrder(page, id);
}

/**
 * An empty command changes nothing and just returns the state. The log keeps the order of sending,
 * so index 1 is the second attempt; endpoints are compared whole, including the closing slash.
 */
const requestsTo = (endpoint: string) =>
  control({}).requests.filter((request) => request.endpoint === endpoint);

async function choosePhoto(page: Page) {
  const buffer = await page.screenshot({ type: 'jpeg' });
  // The wait has to start before the click and must not be awaited yet. Awaiting it here would
  // block forever, and starting it after the click could miss the event.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Upload', { exact: true }).click();
  await (await chooser).setFiles({ name: 'bouquet.jpg', mimeType: 'image/jpeg', buffer });
  await page.getByRole('button', { name: 'Select', exact: true }).click();
}

test('the photo of an order stays on screen until the marketplace has it', async ({ page }) => {
  await open(page, ACCEPTED);
  await page.getByTestId('btn_order_photo_start').click();
  await choosePhoto(page);
  const photo = page.getByTestId('order_photo_image');
  const send = page.getByTestId('btn_order_photo_save');

  control({ next: { endpoint: 'order/uploadPhoto/', refuse: { msg: 'No room' } } });
  await send.click();
  await expect(page.getByRole('alert')).toContainText('Try again');
  await expect(photo).toBeVisible();

  await send.click();
  await expect(page.getByRole('heading', { name: 'Assembled', exact: true })).toBeVisible();
  // Index 0 is the refused upload. The second one must carry the file again, although no photo was
  // chosen in between.
  expect(requestsTo('order/uploadPhoto/')[1]).toMatchObject({
    body: { order: String(ACCEPTED), type: 'flowphoto_prev', image_made_by: '0' },
    files: [expect.any(String)],
  });
});

test('a courier tells that the order is near and gives it to a neighbour', async ({ page }) => {
  await login(page, 'courier', { notifications: 'granted' });
  await page.getByTestId('btn_later').click();
  await openOrder(page, GIVEN_TO_LEO);
  await expect(page.getByTestId('order_gps')).toContainText('GPS not available');
  await page.getByTestId('order_gps').click();
  await expect(page.getByTestId('order_gps')).toContainText('GPS available');
  await page.getByTestId('btn_delivery_near').click();
  await page.getByTestId('btn_delivery_complete').click();
  await page.getByTestId('delivery_receipt_1').click();
  const finish = page.getByTestId('btn_delivery_finish');
  // With receipt 1 chosen, the button stays away until the details say who took the order.
  await expect(finish).toBeHidden();
  await page.getByTestId('input_delivery_details').fill('Mrs Lopez, door 4');

  // What was typed outlives an answer that never comes.
  control({ next: { endpoint: 'order/updateStatus/', drop: true } });
  await finish.click();
  await expect(page.getByTestId('input_delivery_details')).toHaveValue('Mrs Lopez, door 4');
  // The same request again within two seconds is not sent.
  await expect(async () => {
    // isVisible answers at once without waiting, so a round in which the button has already gone
    // does no harm. The 700 ms limit keeps rounds short, letting toPass press again until the two
    // seconds are over.
    if (await finish.isVisible()) await finish.click();
    await expect(finish).toBeHidden({ timeout: 700 });
  }).toPass();
  expect(requestsTo('order/updateStatus/').at(-1)?.body).toMatchObject({
    status: '3',
    receipt_type: '1',
    delivery_details: 'Mrs Lopez, door 4',
  });
});

test('a late order that was delivered in time is completed', async ({ page }) => {
  await open(page, LATE);
  await page.getByTestId('delivery_finish_0').click();
  // Continuing must take the expiry notice away and lead to the same choice of receipt as an
  // ordinary delivery.
  await page.getByTestId('btn_late_continue').click();
  await expect(page.getByText('Order expired!')).toBeHidden();
  await expect(page.getByTestId('delivery_receipt_0')).toBeVisible();
});
