import type { Page } from '@playwright/test';

import { control, expect, login, test } from './journey';

test.use({ viewport: { width: 1280, height: 800 }, hasTouch: false });

const MARKET = 'Bouquet "Market morning"';
const row = (page: Page) => page.getByTestId(/^product_row_/).filter({ hasText: MARKET });

async function openItems(page: Page) {
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await expect(row(page)).toBeVisible();
}

test('the Tab key stays with the tab that is shown', async ({ page }) => {
  await openItems(page);
  await page.getByTestId('tab_Chats').click();
  await expect(page.getByTestId('chat_row_0')).toBeVisible();
  const reached = new Set<string | undefined>();
  for (let press = 0; press < 30; press += 1) {
    await page.keyboard.press('Tab');
    reached.add(
      await page.evaluate(() => {
        const holder = document.activeElement?.closest<HTMLElement>('[data-testid]');
        return holder?.dataset.testid;
      }),
    );
  }
  expect([...reached]).toContain('chat_row_0');
  expect([...reached].filter((id) => id?.includes('product'))).toEqual([]);

  await page.getByTestId('tab_ProductsCommon').click();
  await row(page).getByRole('switch').focus();
  await expect(row(page).getByRole('switch')).toBeFocused();
});

test('the space bar on the switch of an item hides the item and opens nothing', async ({ page }) => {
  await openItems(page);
  await row(page).getByRole('switch').press('Space');
  await expect(row(page)).toContainText('You have hidden this item');
  expect(control({}).requests.map(({ endpoint }) => endpoint)).toContain('product/updatestatus/');
  await expect(page.getByTestId('btn_product_edit')).toHaveCount(0);
});

test('the Tab key leads through the form of an item and leaves it in its place', async ({ page }) => {
  await openItems(page);
  await row(page).click();
  await page.getByTestId('btn_product_edit').click();
  const name = page.getByTestId('input_product_name');
  await expect(name).not.toHaveValue('');
  const left = async () => (await name.boundingBox())!.x;
  const before = await left();
  await page.getByTestId('input_product_cost').focus();
  for (let press = 0; press < 3; press += 1) {
    await page.keyboard.press('Tab');
    expect(await left()).toBe(before);
  }
});

test('whoever opens an item by key and comes back goes on from its row', async ({ page }) => {
  await openItems(page);
  await row(page).press('Enter');
  await expect(page.getByTestId('btn_product_edit')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().press('Enter');
  await expect(row(page)).toBeFocused();
});

test('a key that is pressed twice asks whether to delete an item and doesn’t answer', async ({ page }) => {
  await openItems(page);
  await row(page).click();
  await expect(page.getByText('Anemone – 7 pcs')).toBeVisible();
  const remove = page.getByRole('button', { name: 'Delete item' });
  await remove.press('Enter');
  const yes = page.getByRole('button', { name: 'Yes' });
  await expect(yes).toBeVisible();
  await expect(remove).not.toBeFocused();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Tab');
  await expect(yes).toBeFocused();
  expect(control({}).requests.map(({ endpoint }) => endpoint)).not.toContain('product/delete/');

  await page.keyboard.press('Enter');
  await expect(row(page)).toHaveCount(0);
});

test('a mouse drags the tabs beyond the edge into sight, and opens none by that', async ({ page }) => {
  await login(page);
  await page.getByTestId('tab_Chats').click();
  await expect(page.getByTestId('chat_row_0')).toBeVisible();
  const archive = page.getByRole('tab', { name: 'Archive' });
  await expect(archive).not.toBeInViewport();
  const disputes = page.getByRole('tab', { name: 'Disputes' });
  await expect(async () => {
    const { x, y } = (await disputes.boundingBox())!;
    await page.mouse.move(x + 50, y + 5);
    await page.mouse.down();
    await page.mouse.move(x - 50, y + 5, { steps: 5 });
    await page.mouse.up();
    await expect(archive).toBeInViewport({ ratio: 1, timeout: 500 });
  }).toPass();
  await expect(disputes).toHaveAttribute('aria-selected', 'false');
  await archive.click();
  await expect(archive).toHaveAttribute('aria-selected', 'true');
});

test('the wheel beside the column and Page Down move the list before anything was pressed', async ({
  page,
}) => {
  await openItems(page);
  const top = () => page.getByTestId('products_list').evaluate((list) => list.scrollTop);
  await page.mouse.move(60, 400);
  await page.mouse.wheel(0, 200);
  await expect.poll(top).toBe(200);
  await page.keyboard.press('PageDown');
  await expect.poll(top).toBeGreaterThan(600);
});

test('Enter sends a message and Shift+Enter begins a line; the field keeps the focus, also after the button', async ({
  page,
}) => {
  await login(page);
  await page.getByTestId('tab_Chats').click();
  await page
    .getByTestId(/^chat_row_/)
    .filter({ hasText: 'Emma Larsen' })
    .click();
  const field = page.getByTestId('input_chat');
  const newest = page.getByTestId('chat_message').last();
  await field.pressSequentially('Good');
  await field.press('Shift+Enter');
  await field.pressSequentially('morning');
  await field.press('Enter');
  await expect(newest).toContainText('Good\nmorning');
  await expect(field).toHaveValue('');
  await expect(field).toBeFocused();

  await expect(page.getByTestId('chat_under_way')).toBeHidden();
  control({ next: { endpoint: 'chat/createMessage/', hold: true } });
  await field.pressSequentially('Your roses are here');
  await page.getByTestId('btn_chat_send').press('Enter');
  await expect(newest).toContainText('Your roses');
  await expect(field).toBeFocused();

  // The answer to the first one is told, also while the second one is still on its way.
  const answer = 'Emma Larsen: Wonderful, thank you so much!';
  await expect(page.locator('[aria-live]').filter({ hasText: answer })).toHaveCount(1);
});
