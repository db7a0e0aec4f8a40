import type { Page } from '@playwright/test';

import { orders } from '../marketplace/state/orders';
import { control, expect, login, test } from './journey';
import { openOrder } from './openOrder';

const ASSEMBLED = 50408;
const NEW = 50416;
const WITH_TAXI = 50384;
const REVIEWED = 50377;
const NO_COURIER_FOUND = 50389;

const title = (page: Page, text: string) => page.getByRole('heading', { name: text, exact: true });

const fieldsOf = (id: number) => {
  const found = orders.find(({ fields }) => fields.id === id);
  if (!found) throw new Error(`No order ${id}`);
  return found.fields;
};

const sent = (endpoint: string) =>
  control({})
    .requests.filter((request) => request.endpoint === endpoint)
    .map(({ body }) => body);

async function open(page: Page, id: number) {
  await login(page);
  await expect(page.getByTestId('order_row_0')).toBeVisible();
  await openOrder(page, id);
}

test('an order without an address asks before it leaves, goes to a courier, and then to another one', async ({
  page,
}) => {
  fieldsOf(ASSEMBLED).plain_address = '';
  await open(page, ASSEMBLED);
  await page.getByText('Assign a courier').click();
  await expect(page.getByText('Delivery address not specified')).toBeVisible();
  await page.getByTestId('btn_blocker_skip').click();
  await page.getByText('Assign a courier').click();
  await page.getByTestId('staff_103').click();
  await expect(title(page, 'Handed over to the courier')).toBeVisible();
  await expect(page.getByText('Assigned to Leo Vidal')).toBeVisible();

  await page.getByTestId('link_anotherCourier').click();
  await expect(title(page, 'Assembled')).toBeVisible();
  await page.getByTestId('btn_order_delivery').click();
  await page.getByTestId('btn_blocker_skip').click();
  await page.getByTestId('btn_order_delivery').click();
  await page.getByTestId('staff_104').click();
  await expect(page.getByText('Assigned to Nina Costa')).toBeVisible();
});

test('a courier from outside is named by the phone', async ({ page }) => {
  await open(page, WITH_TAXI);
  await page.getByTestId('link_anotherCourier').click();
  // The list of the shop's own people doesn't have him.
  control({ next: { endpoint: 'shop/staff/', hold: true } });
  await page.getByTestId('btn_order_delivery').click();
  await page.getByText('Taxi Miguel').click();
  control({ release: 'shop/staff/' });
  await expect(title(page, 'Handed over to the courier')).toBeVisible();
  expect(sent('order/appointCourier/')).toMatchObject([{ phone: '+34 (655) 20-31-44' }]);
});

test("the marketplace's courier is asked for, and a refusal loses nothing that was typed", async ({
  page,
}) => {
  await open(page, NEW);
  await page.getByTestId('btn_order_accept').click();
  const fee = page.getByTestId('courier_fee');
  await fee.fill('7');
  await expect(page.getByText('The minimum delivery fee is 8,€')).toBeVisible();
  await fee.fill('9.50');
  await fee.blur();
  await page.getByTestId('courier_payment_1').click();
  control({ forgetRequests: true, next: { endpoint: 'order/updateStatus/', refuse: { msg: 'Busy' } } });
  await page.getByTestId('btn_courier_find').click();
  await page.getByText('Ok', { exact: true }).click();
  await expect(fee).toHaveValue('9.50');

  await expect(async () => {
    await page.getByTestId('btn_courier_find').click({ timeout: 500 });
    await expect(fee).toBeHidden({ timeout: 900 });
  }).toPass();
  expect(sent('order/updateStatus/').at(-1)).toMatchObject({
    status: '2',
    qv_delivery_sum_refund: '9.50',
    qv_delivery_payment_type: '1',
    mobility_type_id: '10',
  });
});

test('when nobody is found, the shop delivers by itself', async ({ page }) => {
  await open(page, NO_COURIER_FOUND);
  await page.getByTestId('btn_self_delivery').click();
  await page.getByTestId('btn_self_delivery_10').click();
  await expect(page.getByText('Once selected')).toBeHidden();
  await expect(page.getByTestId('btn_order_delivery_myself')).toBeVisible();
});

test('a reply to a review stays in its field until it has arrived', async ({ page }) => {
  await open(page, REVIEWED);
  await page.getByTestId('btn_review_reply').click();
  const field = page.getByTestId('input_review_answer');
  await field.fill('Congratulations!');
  control({ next: { endpoint: 'review/answer/', refuse: { msg: 'Busy' } } });
  await page.getByTestId('btn_review_send').click();
  await expect.poll(() => sent('review/answer/')).toHaveLength(1);
  await expect(field).toHaveValue('Congratulations!');
  await expect(async () => {
    await page.getByTestId('btn_review_send').click({ timeout: 500 });
    await expect(field).toBeHidden({ timeout: 900 });
  }).toPass();
  await expect(page.getByText('Congratulations!')).toBeVisible();
});
