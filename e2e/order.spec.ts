import type { Page } from '@playwright/test';

import { control, expect, login, test, type Role } from './journey';
import { openOrder } from './openOrder';

const NEW = 50415;
const LATE = 50407;
const GIVEN_TO_LEO = 50387;
/** Too old for the first page of the list. */
const OLD = 50318;

const title = (page: Page, text: string) => page.getByRole('heading', { name: text, exact: true });

async function openList(page: Page, role: Role = 'director') {
  await login(page, role);
  await expect(page.getByTestId('order_row_0')).toBeVisible();
}

test('a new order is accepted, and a refusal leaves it as it was', async ({ page }) => {
  await openList(page);
  await page.getByText(`№ ${NEW}`).click();
  const accept = page.getByTestId('btn_order_accept');
  control({ next: { endpoint: 'order/updateStatus/', refuse: { msg: 'Busy' } } });
  await accept.click();
  await expect(title(page, 'New order')).toBeVisible();
  // The same request again within two seconds is not sent.
  await expect(async () => {
    await accept.click();
    await expect(title(page, 'Accepted')).toBeVisible({ timeout: 700 });
  }).toPass();
  await page.goBack();
  await expect(page.getByTestId(/^order_row_/).filter({ hasText: `№ ${NEW}` })).not.toContainText(
    'New order',
  );
});

test('a notice that is tapped over an order shows the other one', async ({ page }) => {
  await openList(page);
  await page.getByText(`№ ${LATE}`).click();
  await expect(page.getByText('Order expired!')).toBeVisible();
  await openOrder(page, String(OLD));
  await expect(page.getByText(`№${OLD}`)).toBeVisible();
  await expect(page.getByText('Order expired!')).toBeHidden();
  await expect(page.getByRole('heading').first()).toBeVisible();
});

test('an order that did not load is asked for again', async ({ page }) => {
  await openList(page);
  control({ next: { endpoint: 'order/details/', refuse: { msg: 'Busy' } } });
  await openOrder(page, OLD);
  await page.getByTestId('btn_load_retry').click();
  await expect(page.getByRole('heading').first()).toBeVisible();
});

test('a courier checks the order and sets off by bike', async ({ page }) => {
  await openList(page, 'courier');
  await openOrder(page, GIVEN_TO_LEO);
  await page.getByTestId('btn_order_delivery_start').click();
  const rows = page.getByTestId(/^delivery_products_/);
  await expect(rows).toHaveCount(3);
  for (const row of await rows.all()) await row.click();
  await page.getByTestId('delivery_type_13').click();
  await page.getByTestId('btn_delivery_start').click();
  await expect(page.getByTestId('btn_delivery_near')).toBeVisible();
  expect(control({}).requests.at(-1)).toMatchObject({
    endpoint: 'order/courierLeft/',
    query: { type: '13' },
  });
});
