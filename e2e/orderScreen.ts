import { orders } from '../marketplace/state/orders';
import { control, expect, login, type Role } from './journey';

import type { Page } from '@playwright/test';

type Tap = { data: { event: string; orderUID: { id: number | string; type?: string } }; foreground: boolean };

/** Opens an order wherever the user is: a notice about it is tapped. */
export async function openOrder(page: Page, id: number | string, type?: string) {
  // The app takes them in once it has started.
  await page.waitForFunction(() => '__notices' in globalThis);
  await page.evaluate(
    (tap) => (globalThis as never as { __notices: { tap: (notice: Tap) => void } }).__notices.tap(tap),
    { data: { event: 'order', orderUID: { id, type } }, foreground: true },
  );
}

/** Opens the app with one order in front of the user. */
export async function startAtOrder(page: Page, id: number, role?: Role) {
  await login(page, role);
  await expect(page.getByTestId('order_row_0')).toBeVisible();
  await openOrder(page, id);
}

export const heading = (page: Page, text: string) => page.getByRole('heading', { name: text, exact: true });

export const requestsTo = (endpoint: string) =>
  control({}).requests.filter((request) => request.endpoint === endpoint);

/** The marketplace's own record of an order. */
export function recordOf(id: number) {
  const found = orders.find(({ fields }) => fields.id === id);
  if (!found) throw new Error(`No order ${id}`);
  return found;
}

/** A refusal is told, with its reason. */
export async function readRefusal(page: Page, reason: string) {
  await expect(page.getByRole('alert')).toContainText(reason);
  await page.getByText('Ok', { exact: true }).click();
}

/** Chooses a picture of the page as the photo that a press on the button asks for. */
export async function choosePhoto(page: Page, button = page.getByText('Upload', { exact: true })) {
  const buffer = await page.screenshot({ type: 'jpeg' });
  const chooser = page.waitForEvent('filechooser');
  await button.click();
  await (await chooser).setFiles({ name: 'bouquet.jpg', mimeType: 'image/jpeg', buffer });
  await page.getByRole('button', { name: 'Select', exact: true }).click();
}
