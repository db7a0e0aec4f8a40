/*
 * Drives a product's preview in the browser: making an item, reading its details, hiding it,
 * deleting it, and trying another kind. Most tests start from the list and open the row of one
 * bouquet, then wait for a line of its composition as the sign that the details have come. Answers
 * of the marketplace are arranged with `control` before the press that asks for them, and
 * `requestsTo` tells what the app has sent. The imported `products` are the marketplace's own
 * state, so a test can change an item behind the app's back.
 */
import type { Page } from '@playwright/test';

import type { CountryName } from '../marketplace/countries/Country';
import { products, productsOf } from '../marketplace/state/products';
import { control, expect, login, releaseAnswer, settle, steadyFinger, takeAnswer, test } from './journey';
import { requestsTo } from './orderScreen';

/**
 * The text may stand anywhere in the row, so a name that is part of another would match two rows,
 * and a click on it would fail.
 */
const row = (page: Page, name: string) => page.getByTestId(/^product_row_/).filter({ hasText: name });
const block = (page: Page, name: string) => page.getByTestId(`block_${name}`);
/**
 * The fields come in the order of the page; a block with several needs `first()` or `last()`
 * before it can be filled.
 */
const inputs = (page: Page, name: string) => block(page, name).getByRole('textbox');
const dialogButton = (page: Page, name: string) => page.getByRole('alert').getByText(name, { exact: true });
const MARKET = 'Bouquet "Market morning"';

async function openProducts(page: Page, place?: CountryName) {
  await login(page, 'director', undefined, place);
  await page.getByTestId('tab_ProductsCommon').click();
  await expect(row(page, MARKET)).toBeVisible();
}

/**
 * The composition is not among what the list knows: when loading fails, the name is there and this
 * line is not. Waiting for it means that the details have arrived.
 */
async function openPreview(page: Page) {
  await openProducts(page);
  await row(page, MARKET).click();
  await expect(page.getByText('Anemone – 7 pcs')).toBeVisible();
}

test('food from abroad names who made and brought it, and customers read it so', async ({ page }) => {
  await openProducts(page, 'Russia');
  await page.getByTestId('btn_products_create').click();
  await page.getByTestId('product_group_4').click();
  await page.getByTestId('product_type_402').click();
  await page.getByTestId('product_duration_1').click();
  await page.getByTestId('btn_photo_skip').click();

  await page.getByTestId('input_product_name').fill('Pralines');
  // The comma is read as a decimal point. 10% of 1200.5 is the 120.05 expected below, and 1200.5 −
  // 120.05 = 1080.45 is the price looked for in the preview.
  await page.getByTestId('input_product_cost').fill('1200,5');
  await page.getByTestId('input_product_discount').fill('10');
  await expect(page.getByText('120.05 ₽')).toBeVisible();
  await inputs(page, 'ConsistSet').first().fill('ribb');
  await page.getByTestId('suggestion_0').click();
  // Once the suggestion is taken, the last field of the block is the count, hence the "2 pcs" of
  // the ribbon later on.
  await inputs(page, 'ConsistSet').last().fill('2');
  await inputs(page, 'Weight').fill('0,5');
  await block(page, 'DeliveryMethod').getByRole('switch', { name: 'By courier' }).click();
  await inputs(page, 'DeliveryMethod').fill('3');
  await page.getByTestId('btn_ai_description').click();
  await expect(page.getByTestId('input_description')).toHaveValue(/2 pcs Ribbon|Ribbon 2 pcs/);
  await page.getByTestId('input_composition').fill('Cocoa, sugar, nuts');
  await inputs(page, 'NutritionalValue').first().fill('540');
  // What is missing behind the fold opens it.
  await page.getByTestId('btn_product_save').click();
  await dialogButton(page, 'Ok').click();
  await page.getByTestId('input_manufacturer_country').fill('bel');
  await page.getByText('Belgium', { exact: true }).click();
  // With a country from abroad the save is still held back, now for the names and addresses. The
  // block with the complaint has to be scrolled into view, not merely be on the page.
  await page.getByTestId('btn_product_save').click();

  await dialogButton(page, 'Ok').click();
  await expect(block(page, 'ManufacturerExtended').getByRole('alert')).toBeInViewport();
  await page.getByTestId('input_manufacturer_name').fill('Van Damme & Sons');
  await page.getByTestId('input_manufacturer_address').fill('Bruges');
  await page.getByTestId('input_importer_name').fill('Sweet Trade');
  await page.getByTestId('input_importer_address').fill('Moscow');
  await page.getByTestId('btn_product_save').click();
  await page.getByTestId('btn_product_to_list').click();
  // The array has to match in length too: the two saves that were held back have sent nothing, and
  // only the third made an item.
  await expect
    .poll(() => requestsTo('product/createRange/'))
    .toMatchObject([
      { body: { manufacturer_country: '10', importer_name: 'Sweet Trade', kilocalories: '540' } },
    ]);

  // `\D*` lets currency signs stand between the figures, and `\s` also takes a non-breaking space
  // in 1 080.45.
  await row(page, 'Pralines').click();
  await expect(page.getByRole('heading', { name: 'Pralines' }).locator('..')).toHaveText(
    /1200\.5\D*1\s080\.45\D*-10%/,
  );
  for (const text of ['Ribbon – 2 pcs', '0,5 kg', 'By courier: 3 hours', 'Energy, kcal: 540'])
    await expect(page.getByText(text)).toBeVisible();
  // The ampersand typed above is not in the text shown. Playwright folds white space when it
  // compares, so the two spaces here count as one.
  await expect(page.getByText('Belgium')).toContainText('Name of the manufacturer: Van Damme  Sons');
  await expect(page.getByText('Belgium')).toContainText('Address of the importer: Moscow');
});

test('the preview counts the stars of the whole shop, not of the list', async ({ page }) => {
  // More than one page of them, and hardly one on the first page of the list.
  const own = productsOf(products[0].shopId);
  // The last 16 of the shop's items get a star and the others lose theirs, whatever they had
  // before. The 2 expected below are what remains beside those 16, so a count taken from the first
  // page would come out too high.
  own.forEach((product, index) => Object.assign(product, { starred: index >= own.length - 16 }));
  await openPreview(page);
  await expect(page.getByText('2 available to star')).toBeVisible();
});

test('an item is hidden from its preview, and shown again when the server says no', async ({ page }) => {
  await openPreview(page);
  const shown = page.getByTestId('switch_product_status');
  const endpoint = 'product/updatestatus/';
  // The refusal is held back, so that the switch can be seen turned before the server has said
  // anything. In the list the same switch waits for the answer.
  control({ next: { endpoint, hold: true, refuse: { msg: 'Not now' } } });
  await shown.click();
  await expect(shown).not.toBeChecked();
  // The request has to have arrived before its answer is released.
  await expect.poll(() => requestsTo(endpoint).length).toBe(1);
  control({ release: endpoint });
  await dialogButton(page, 'Ok').click();
  await expect(shown).toBeChecked();

  await steadyFinger(page);
  // Nothing is arranged for this press, so it goes through, and the row in the list has to show
  // the new state as well.
  await shown.click();
  await expect(page.getByText('Item is not available to customers.')).toBeVisible();
  await page.getByTestId('btn_product_back').click();
  await expect(row(page, MARKET).getByRole('switch')).not.toBeChecked();
});

test('a preview that could not be loaded shows what is known, and the rest after another try', async ({
  page,
}) => {
  await openProducts(page);
  // Only the next answer is refused; the retry gets the real one. Until then the heading shows the
  // name that the list already had.
  control({ next: { endpoint: 'product/shopProductInfo/', refuse: { msg: 'Not now' } } });
  await row(page, MARKET).click();
  await expect(page.getByTestId('btn_load_retry')).toBeVisible();
  await expect(page.getByRole('heading', { name: MARKET })).toBeVisible();
  await page.getByTestId('btn_load_retry').click();
  await expect(page.getByText('Anemone – 7 pcs')).toBeVisible();
});

test('an item that was deleted elsewhere says so, and leaves the list', async ({ page }) => {
  await openProducts(page);
  // The answer is held so that the item can vanish between the press on its row and the reply.
  control({ next: { endpoint: 'product/shopProductInfo/', hold: true } });
  await row(page, MARKET).click();
  await expect.poll(() => requestsTo('product/shopProductInfo/')).toHaveLength(1);
  // The row was visible, so the name is found. A missing one would give −1, and `splice` would
  // then take out the last product instead.
  products.splice(
    products.findIndex(({ name }) => name === MARKET),
    1,
  );
  control({ release: 'product/shopProductInfo/' });
  await expect(page.getByText('This item does not exist any more')).toBeVisible();
  await expect(page.getByText('Item is available to customers')).toBeHidden();
  await page.getByTestId('btn_product_back').last().click();
  await expect(page.getByTestId('btn_products_create')).toBeVisible();
  await expect(row(page, MARKET)).toBeHidden();
});

test('another kind of item is tried and left, and the item is what it was', async ({ page }) => {
  await openPreview(page);
  await page.getByTestId('btn_product_change_type').click();
  await page.getByTestId('product_type_103').click();
  await expect(page.getByText('Bouquets · Dried flowers')).toBeVisible();
  // The composition is carried over to the other kind, and must still be dropped when the change
  // is not saved.
  await expect(inputs(page, 'Consist').first()).toHaveValue('Anemone');
  await page.goBack();
  await dialogButton(page, "Don't save").click();
  await page.getByTestId('btn_product_back').last().click();
  await expect(page.getByText('Anemone – 7 pcs')).toBeVisible();
});

test('a deleted item is gone from the list, also when nothing came back', async ({ page }) => {
  await openPreview(page);
  // The app gets no answer to its request, and has to treat the item as deleted all the same.
  control({ next: { endpoint: 'product/delete/', lose: true } });
  await page.getByTestId('btn_product_delete').click();
  await dialogButton(page, 'Yes').click();
  await expect(page.getByTestId('btn_products_create')).toBeVisible();
  await expect(row(page, MARKET)).toBeHidden();
});

test('whoever looks at the photos and adds none has nothing to save', async ({ page }) => {
  await openPreview(page);
  await page
    .getByTestId(/^btn_photo_add_/)
    .first()
    .click();
  await page.getByTestId('btn_photo_skip').click();
  await expect(page.getByTestId('btn_product_save')).toBeEnabled();
  await page.goBack();
  await expect(page.getByText('Anemone – 7 pcs')).toBeVisible();
  // A hidden alert is also true before anything has happened, so this comes after the preview is
  // back. Leaving with unsaved changes would have asked first, as it does after a change of kind.
  await expect(page.getByRole('alert')).toBeHidden();
});

test('an item that is opened while its list is still being searched shows its details', async ({ page }) => {
  await openProducts(page);
  const fields = 'range/typeProperties/';
  control({ next: { endpoint: fields, hold: true } });
  await page.getByTestId('btn_products_search').click();
  await page.getByTestId('input_products_search').fill('Market');
  // `takeAnswer` is called before the click, so the answer to the search can't slip by unnoticed.
  // The details are still held then, and come only after the list was renewed.
  await Promise.all([takeAnswer(page, 'product/products/'), row(page, MARKET).click()]);
  await releaseAnswer(page, fields);
  await expect(page.getByText('Anemone – 7 pcs')).toBeVisible();
});

test('an item of which nothing more is known than its price is asked for once', async ({ page }) => {
  await openProducts(page);
  const fields = 'range/typeProperties/';
  // Each answer stays empty, however often it is asked for. An app that took "nothing" for "not
  // loaded yet" would go on asking, and the count after `settle` would be more than one.
  control({ next: { endpoint: fields, times: Infinity, result: { items: [], fields: {} } } });
  await Promise.all([takeAnswer(page, fields), row(page, MARKET).click()]);
  await expect(page.getByTestId('btn_product_edit')).toBeEnabled();
  await settle(page);
  expect(requestsTo(fields)).toHaveLength(1);
});
