/*
 * Covers a shop's list of items: finding, filtering, hiding, starring, stock, paging, and the way
 * to another branch or to the shop's page. Much of it is judged by the requests the app sends, so
 * the list is opened only after its first two requests are accounted for, and tests that count
 * later ones empty the log first. Holding an answer back shows whether the screen changes at once
 * or waits for the marketplace. Changes to the imported `products` reach the app as if customers
 * had made them.
 */
import type { Page } from '@playwright/test';

import { products } from '../marketplace/state/products';
import { control, expect, login, lookAway, type Role, steadyFinger, takeAnswer, test } from './journey';
import { requestsTo } from './orderScreen';

const row = (page: Page, name: string) => page.getByTestId(/^product_row_/).filter({ hasText: name });
const MARKET = 'Bouquet "Market morning"';
/** Visible below it, with a stock. */
const OTHER = 'Bouquet "Oranges"';

/**
 * Both requests are waited for on purpose. A renewal that came late would use up an answer that a
 * test arranges for the same endpoint, or be counted among the test's own requests.
 */
async function openProducts(page: Page, role: Role = 'director') {
  await login(page, role);
  await expect.poll(() => requestsTo('product/products/').length).toBe(1);
  await page.getByTestId('tab_ProductsCommon').click();
  await expect(row(page, MARKET)).toBeVisible();
  // The start has brought the first page, and the list renews it.
  await expect.poll(() => requestsTo('product/products/').length).toBe(2);
}

test('a shop finds an item by its name, and is back at all items with one press', async ({ page }) => {
  await openProducts(page);
  await page.getByTestId('btn_products_search').click();
  await page.getByTestId('input_products_search').fill('vinyl');
  await expect(page.getByTestId(/^product_row_/)).toHaveCount(1);
  await page.getByTestId('input_products_search').fill('no such thing');
  // The button is offered when nothing was found, and it drops the search as well: the bouquet is
  // back without the field being emptied.
  await page.getByTestId('btn_products_show_all').click();
  await expect(row(page, MARKET)).toBeVisible();
});

test('who searches the items before the first orders have come keeps what was found', async ({ page }) => {
  // Without the orders the start can't go on, so the search happens in the middle of it.
  control({ next: { endpoint: 'order/', hold: true } });
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await page.getByTestId('btn_products_search').click();
  await page.getByTestId('input_products_search').fill('vinyl');
  await expect(page.getByTestId(/^product_row_/)).toHaveCount(1);
  // The wait begins before the release and is awaited after it; the other way round the answer
  // could be missed.
  const goingOn = takeAnswer(page, 'shop/');
  control({ release: 'order/' });
  await goingOn;
  // Had the rest of the start fetched the items once more without the search, the last request
  // would lack it and the result would be overwritten.
  expect(requestsTo('product/products/').at(-1)?.query).toMatchObject({ search: 'vinyl' });
});

test('order and filters hold once they are confirmed', async ({ page }) => {
  await openProducts(page);
  control({ forgetRequests: true });
  const filters = page.getByTestId('btn_products_filters');
  await filters.click();
  // This unticks all filters, but Escape leaves without confirming, so they have to be ticked
  // again when the sheet is opened anew.
  await page.getByTestId('check_filter_all').click();
  await page.keyboard.press('Escape');
  await filters.click();
  await expect(page.getByTestId('check_filter_all')).toBeChecked();

  await page.getByTestId('btn_sorting_rating').click();
  // All are ticked at this point. One press clears them, and the next leaves "starred" as the only
  // one.
  await page.getByTestId('check_filter_all').click();
  await page.getByTestId('check_filter_starred').click();
  // The log was emptied at the start of the test, so zero means that no press in the sheet has
  // asked for anything by itself.
  expect(requestsTo('product/products/')).toHaveLength(0);
  await page.getByTestId('btn_filters_apply').click();
  await expect(row(page, MARKET)).toBeHidden();
  await expect(page.getByText('by rating')).toBeVisible();
  // One confirmation makes one request, with the order and the filter together. A second request
  // would make the array too long.
  expect(requestsTo('product/products/').map(({ query }) => query)).toEqual([
    expect.objectContaining({ order_by: 'rating', filters: ['starred'] }),
  ]);
});

test('the items follow a change of the themed categories also when all were ticked by hand', async ({
  page,
}) => {
  await openProducts(page);
  const filters = page.getByTestId('btn_products_filters');
  const all = page.getByTestId('check_filter_all');
  // Opens the sheet and presses "all" once; the expected state makes sure that the press did what
  // the test builds on.
  const tickAll = async (isTicked: boolean) => {
    await filters.click();
    await all.click();
    await expect(all).toBeChecked({ checked: isTicked });
  };
  await tickAll(false);
  // All are ticked again, but now by the user's choice and not by default. A list that took this
  // for a fixed choice of categories would miss the one added below.
  await all.click();
  await page.getByTestId('btn_filters_apply').click();
  await page.getByTestId('tab_Progress').click();
  await page.getByText('Rules and standards').first().click();
  await page.getByText('Standards', { exact: true }).click();
  await page.getByText('Edit themed categories').click();
  await page.getByTestId('btn_category_add').click();
  await page.getByTestId('input_category').fill('Sant Jordi');
  await page.getByTestId('btn_category_save').click();
  await expect(page.getByTestId('input_category')).toBeHidden();
  // Emptied only after the category is saved, so that what is counted at the end comes from the
  // way back to the list.
  control({ forgetRequests: true });
  const tab = page.getByTestId('tab_ProductsCommon');
  // `isVisible` answers at once without waiting, so the loop goes back one screen at a time until
  // the tab bar is there.
  while (!(await tab.isVisible())) await page.goBack();
  await tab.click();
  await expect.poll(() => requestsTo('product/products/').length).toBeGreaterThan(0);
});

test('an item is hidden when the server has agreed, and stays when it says no', async ({ page }) => {
  await openProducts(page);
  const hide = row(page, MARKET).getByRole('switch');
  control({ next: { endpoint: 'product/updatestatus/', hold: true, refuse: { msg: 'Not now' } } });
  await hide.click();
  // The answer is still held, so the item must show its old state. In the preview the same switch
  // turns before the answer.
  await expect(hide).toBeChecked();
  control({ release: 'product/updatestatus/' });
  await expect(page.getByText('Not now')).toBeVisible();
  await page.getByRole('button', { name: /^ok$/i }).click();
  await expect(hide).toBeChecked();

  await steadyFinger(page);
  await hide.click();
  await expect(hide).not.toBeChecked();
  await expect(row(page, MARKET)).toContainText('You have hidden this item');
});

test('a star shines at once, and goes out when there are no more', async ({ page }) => {
  await openProducts(page);
  const star = row(page, MARKET).getByTestId(/btn_product_star/);
  const endpoint = 'product/updateStarred/';
  control({ next: { endpoint, hold: true, refuse: { msg: 'No star left' } } });
  await star.click();
  await page.getByText('Yes, star this item').click();
  // The star is shown while the answer is still held. After the refusal it has to be taken back,
  // which the button's old text tells.
  await expect(star).toContainText('starred');
  await expect.poll(() => requestsTo(endpoint).length).toBe(1);
  control({ release: endpoint });
  await expect(page.getByText('No star left')).toBeVisible();
  await page.getByRole('button', { name: /^ok$/i }).click();
  await expect(star).toContainText('Star an');
});

test('a sold out item leaves the catalogue, and comes back with new stock', async ({ page }) => {
  await openProducts(page);
  const stock = row(page, MARKET).getByTestId(/btn_product_stock/);
  // Waits until the sheet has gone, so that the next call opens it anew and doesn't type into the
  // old one.
  const put = async (count: string) => {
    await stock.click();
    await page.getByTestId('input_stock').fill(count);
    await page.getByTestId('btn_stock_confirm').click();
    await expect(page.getByTestId('input_stock')).toBeHidden();
  };
  await put('0');
  await expect(row(page, MARKET)).toContainText('out of stock');
  // With no stock the item can't be switched on by hand. Below, 7 new pieces bring it back without
  // a press on the switch.
  await expect(row(page, MARKET).getByRole('switch')).toBeDisabled();
  await put('7');
  await expect(stock).toContainText('7 pcs');
  await expect(row(page, MARKET).getByRole('switch')).toBeChecked();
});

test('the stock is set against what is left now, and a late answer disturbs no other item', async ({
  page,
}) => {
  await openProducts(page);
  const open = (name: string) =>
    row(page, name)
      .getByTestId(/btn_product_stock/)
      .click();
  const count = page.getByTestId('input_stock');
  const endpoint = 'product/updateAvailabilityCount/';
  // Customers have bought since the list was read.
  products.find(({ name }) => name === MARKET)!.availability_count = '2';
  await open(MARKET);
  // The list was read before the change, so the 2 can only be right if the count is fetched when
  // the sheet opens.
  await expect(count).toHaveValue('2');

  control({ next: { endpoint, hold: true } });
  await page.getByTestId('btn_stock_confirm').click();
  await expect.poll(() => requestsTo(endpoint).length).toBe(1);
  // The sheet is closed while its answer is still on the way, and the same field is then opened
  // for another item.
  await page.keyboard.press('Escape');
  await expect(count).toBeHidden();
  await open(OTHER);
  await count.fill('77');
  const taken = takeAnswer(page, endpoint);
  control({ release: endpoint });
  await taken;
  await steadyFinger(page);
  // The late answer belongs to the first item. It must neither close this sheet nor replace the 77
  // that was typed but not confirmed.
  await expect(count).toHaveValue('77');
});

test('a page that got lost is asked for again, and seen stock is confirmed', async ({ page }) => {
  await openProducts(page);
  // The first page is already there, so the lost answer is the one for the second page.
  control({ next: { endpoint: 'product/products/', drop: true }, forgetRequests: true });
  const toEnd = async () => {
    // The wheel works where the pointer is, so the pointer has to be over the list first.
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 4000);
  };
  const retry = page.getByTestId('btn_load_retry');
  // The list may still grow while it is scrolled, so one turn of the wheel need not reach the end.
  // The short timeout lets a failed try scroll again soon.
  await expect(async () => {
    await toEnd();
    await expect(retry).toBeVisible({ timeout: 500 });
  }).toPass();
  await retry.click();
  await expect(async () => {
    await toEnd();
    await expect(row(page, 'Greeting card')).toBeVisible({ timeout: 500 });
  }).toPass();
  // Page 2 is lost, asked for again, and followed by 3: the retry neither skips the lost page nor
  // starts over at the first.
  expect(requestsTo('product/products/').map(({ query }) => query.page)).toEqual(['2', '2', '3']);
  expect(requestsTo('product/ConfirmAvailability/').length).toBeGreaterThan(0);
});

test('another branch begins a session of its own', async ({ page }) => {
  await openProducts(page);
  await page.getByTestId('btn_products_branch').click();
  await page.getByText('Carrer de Cuba, 31').click();
  await expect(page.getByTestId('btn_products_branch')).toBeHidden();
  // The change of branch leads to the orders, so the items have to be opened again before the new
  // address can be read there.
  await expect(page.getByTestId('orders_header')).toBeVisible();
  await page.getByTestId('tab_ProductsCommon').click();
  await expect(page.getByTestId('btn_products_branch')).toContainText('Carrer de Cuba, 31');
  await page.getByTestId('btn_products_branch').click();
  await expect(page.getByRole('radio', { checked: true })).toHaveAccessibleName(/Carrer de Cuba, 31/);
});

test('a shop with a handful of items is told how many it needs', async ({ page }) => {
  const items = [{ id: 7, name: 'Only rose', cost: '3', final_cost: '3', images: [] }];
  // Twice, because the start and the list each ask for the first page. With one, the renewal would
  // bring the full list and the hint would go.
  control({ next: { endpoint: 'product/products/', times: 2, result: { items, pages: 1 } } });
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await expect(page.getByText('List at least 15 items')).toBeVisible();
  await page.getByText('Add items').click();
  await expect(page.getByTestId('btn_products_create')).toBeHidden();
});

test('another number of filters begins with all of them', async ({ page }) => {
  await openProducts(page);
  const filters = page.getByTestId('btn_products_filters');
  await filters.click();
  await page.getByTestId('check_filter_all').click();
  await page.getByTestId('check_filter_starred').click();
  await page.getByTestId('btn_filters_apply').click();
  await expect(row(page, MARKET)).toBeHidden();

  // Only now does the marketplace know a third filter, after "starred" alone was confirmed. The
  // text is put in before the first filter and ends in a comma, so the array must not be empty.
  await page.route(/\/product\/products\/\?/, async (route) => {
    const response = await route.fetch();
    const body = await response.text();
    await route.fulfill({
      response,
      body: body.replace('"filters":[', '"filters":[{"value":"new","title":"New ones"},'),
    });
  });
  await lookAway(page);
  // The bouquet has no star, so seeing it again means that the old choice was given up. All three
  // filters are then ticked, the new one included.
  await expect(row(page, MARKET)).toBeVisible();
  await filters.click();
  for (const name of ['all', 'starred', 'new']) {
    await expect(page.getByTestId(`check_filter_${name}`)).toBeChecked();
  }
});

test('the shop’s page opens in a browser although its link begins with the app’s own scheme', async ({
  page,
  context,
}) => {
  // Set before the login, so that the link is already replaced when the app first reads it. Status
  // and headers stay those of the real answer.
  await page.route(/manager\/checkAccess/, async (route) => {
    const response = await route.fetch();
    const body = await response.text();
    await route.fulfill({
      response,
      body: body.replace(/"app_link":"[^"]*"/, '"app_link":"quenvar://shop/1"'),
    });
  });
  await openProducts(page);
  await page.getByTestId('btn_shopfront_open').click();
  // Awaited only after the press: the new page may open before a later wait would begin.
  const opened = context.waitForEvent('page');
  await page.getByTestId('btn_shopfront_app').click();
  await expect(await opened).toHaveURL(/^http/);
});
