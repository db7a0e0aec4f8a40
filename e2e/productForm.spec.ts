/*
 * Drives the item form in a real browser through Playwright: creating, editing, photos, drafts,
 * and how these survive reloads, other tabs, other users and bad answers. The helpers bring a page
 * to a known point, and the tests go on from there. Tests set up special answers through
 * `control`, which has to happen before the press that sends the request. Results are checked
 * twice over, on the page and in the requests that `requestsTo` lists. Drafts pass through the
 * browser's storage, so several tests wait for the write before they reload or open a second tab.
 */
import type { Page } from '@playwright/test';

import { products } from '../marketplace/state/products';
import {
  control,
  expect,
  login,
  loseAnswer,
  PHONES,
  releaseAnswer,
  takeAnswer,
  test,
  type Role,
} from './journey';
import { requestsTo } from './orderScreen';

/**
 * One string both steers the answer and counts the requests, so the two can't come to mean
 * different endpoints.
 */
const CREATION = 'product/createRange/';
/**
 * The text matches as a part and regardless of case, so 'Market morning' also finds a row named
 * 'Bouquet "Market morning, large"'. The locator is looked up anew at each use and stays valid
 * after a reload. A click fails if several rows match, hence `first()` or `last()` in places.
 */
const row = (page: Page, name: string) => page.getByTestId(/^product_row_/).filter({ hasText: name });
/**
 * Bound to the alert, so that the same word elsewhere on the page isn't pressed. With `exact`,
 * 'Ok' doesn't match a longer text that contains it.
 */
const dialogButton = (page: Page, name: string) => page.getByRole('alert').getByText(name, { exact: true });

/** Lets an answer go that was held back, once its question has come. */
async function release(endpoint: string, count = 1) {
  // `count` is the number of requests to this endpoint in the list so far, not the number held
  // back. A second attempt therefore passes 2, and a surplus request makes the wait fail.
  await expect.poll(() => requestsTo(endpoint).length).toBe(count);
  control({ release: endpoint });
}

/**
 * Unlike product_group_1, this group leads straight to the photo step, without a choice of type
 * between.
 */
const ADD_ON = 'product_group_0';

/**
 * Logs in by itself, so it suits a page nobody has logged in on yet. It ends where the group of
 * the item is chosen.
 */
async function openWizard(page: Page) {
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await page.getByTestId('btn_products_create').click();
}

/** Pictures of one colour each, told apart by their names. */
async function drawPhotos(page: Page, names: string[]) {
  // The drawing runs inside the browser, which has a canvas. The pictures come back as base64 text
  // because what `evaluate` returns has to be serialized.
  const drawn = await page.evaluate(
    (colors) =>
      colors.map((color) => {
        const canvas = Object.assign(document.createElement('canvas'), { width: 400, height: 400 });
        const pen = canvas.getContext('2d')!;
        // The name of the photo doubles as a CSS colour. A word that isn't a colour would be
        // ignored and leave the picture black.
        pen.fillStyle = color;
        pen.fillRect(0, 0, 400, 400);
        // A data URL is a header, a comma and the base64 data. Base64 has no commas, so the second
        // part is the whole picture.
        return canvas.toDataURL('image/jpeg').split(',')[1];
      }),
    names,
  );
  return names.map((name, index) => ({
    name: `${name}.jpg`,
    mimeType: 'image/jpeg',
    buffer: Buffer.from(drawn[index], 'base64'),
  }));
}

/** Picks photos in the sheet that asks for them. */
async function pickPhotos(page: Page, ...names: string[]) {
  await choosePhotos(page, await drawPhotos(page, names));
}

/**
 * Hides the browser's own `File` type in this module. It follows whatever `drawPhotos` returns,
 * which has the shape that `setFiles` takes.
 */
type File = Awaited<ReturnType<typeof drawPhotos>>[number];

async function choosePhotos(page: Page, files: File[]) {
  // The wait starts before the click and is awaited after it. Awaited here, it would block the
  // very click that opens the chooser; started later, it could miss the event.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('btn_photo_gallery').click();
  // Handing over ten megabytes takes the runner a while.
  await (await chooser).setFiles(files, { timeout: 30_000 });
}

/** What each picture shows in its middle. */
const readColors = (pictures: Element[]) =>
  pictures.map((picture) => {
    // This function is sent to the browser by `evaluateAll`, so it can't use anything from this
    // module. A picture that hasn't loaded yet draws nothing, leaves the pixel at zero and is
    // reported as 'nothing'.
    const pen = document.createElement('canvas').getContext('2d')!;
    pen.drawImage(picture as HTMLImageElement, 0, 0, 9, 9);
    // The whole picture is shrunk to 9 by 9 pixels, so the pixel at 4, 4 is its middle.
    const [red, green, blue] = pen.getImageData(4, 4, 1, 1).data;
    // Limits are used instead of exact values because JPEG shifts colours a little. CSS green is
    // 0, 128, 0: it fails the two tests against 200 and passes the one against 100.
    return red > 200 ? 'red' : blue > 200 ? 'blue' : green > 100 ? 'green' : 'nothing';
  });

/** A long press lifts a photo; the finger takes it to the place of another one. */
async function carry(page: Page, from: string, to: string) {
  // Both places are measured before the press, while the photos are at rest. An element that isn't
  // visible has no box, and the next line would then throw.
  const [start, end] = await Promise.all([from, to].map((id) => page.getByTestId(id).boundingBox()));
  await page.mouse.move(start!.x + 30, start!.y + 30);
  await page.mouse.down();
  // The pause makes this a long press. Moving at once would be an ordinary drag.
  await page.waitForTimeout(400);
  // Eight moves in between instead of one jump, so that the page sees the finger travel.
  await page.mouse.move(end!.x + 30, end!.y + 30, { steps: 8 });
  await page.mouse.up();
}

/** The card's form, with its one photo. */
async function openCardForm(page: Page) {
  // Leaves the form with a photo and a name but no price. The tests that save fill in the price
  // themselves, and the first one relies on its absence.
  await openWizard(page);
  await page.getByTestId(ADD_ON).click();
  await page.getByTestId('btn_photo_upload').click();
  await pickPhotos(page, 'red');
  await page.getByRole('button', { name: 'Select', exact: true }).click();
  await page.getByLabel('Item name*').fill('Greeting card');
}

test('an add-on item goes from its photo into the catalogue', async ({ page }) => {
  await openCardForm(page);
  const save = page.getByTestId('btn_product_save');

  // What is missing is said where it is missing.
  await save.click();
  await dialogButton(page, 'Ok').click();
  await expect(page.getByTestId('block_NamePrice').getByText('Fill in: Price')).toBeInViewport();
  // While the price is missing there is no save button. The later `save.click()` waits until the
  // filled-in price has brought it back.
  await expect(save).toBeHidden();
  await page.getByLabel('Price*').fill('3,5');

  // Held back so that the message about the running creation stays long enough to be seen.
  control({ next: { endpoint: CREATION, hold: true } });
  await save.click();
  await expect(page.getByText('Creating an item…')).toBeVisible();
  await release(CREATION);
  await expect(page.getByText('Item saved and submitted for moderation')).toBeVisible();
  await page.getByTestId('btn_product_to_list').click();
  await expect(row(page, 'Greeting card')).toBeVisible();
  // The array has to match in length too, so this also shows that the first press, without a
  // price, sent nothing.
  expect(requestsTo(CREATION)).toMatchObject([
    { body: { name: 'Greeting card', product_type: '3' }, files: ['0'] },
  ]);
});

test('an item keeps its photo when another tab has looked at it and was closed', async ({
  page,
  openTab,
}) => {
  await openCardForm(page);
  await page.reload();
  await page.getByTestId('tab_ProductsCommon').click();
  await expect(row(page, 'Greeting card')).toBeVisible();
  const other = await openTab();
  await other.getByTestId('tab_ProductsCommon').click();
  await row(other, 'Greeting card').click();
  // The draft has to be really open in the other tab before that tab closes; otherwise the test
  // would prove nothing.
  await expect(other.getByLabel('Item name*')).toHaveValue('Greeting card');
  await other.close();
  await row(page, 'Greeting card').click();
  await page.getByLabel('Price*').fill('3');
  await page.getByTestId('btn_product_save').click();
  await expect(page.getByText('Item saved and submitted for moderation')).toBeVisible();
  // The one file in the request shows that closing the other tab didn't take the photo away from
  // this one.
  expect(requestsTo(CREATION)).toMatchObject([{ files: ['0'] }]);
});

test('a draft with a photo that has become an item is gone from another tab, too', async ({
  page,
  openTab,
}) => {
  await openCardForm(page);
  await page.getByLabel('Price*').fill('3');
  // The draft has to be in storage, price and all, before the second tab opens and looks for it.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toContain('Greeting card');
  const other = await openTab();
  await other.getByTestId('tab_ProductsCommon').click();
  await row(other, 'Greeting card').click();
  await expect(other.getByLabel('Price*')).toHaveValue('3');

  await page.getByTestId('btn_product_save').click();
  await expect(page.getByText('Item saved and submitted for moderation')).toBeVisible();
  // Nothing is pressed in the other tab: its form has to go away by itself.
  await expect(other.getByTestId('btn_product_save')).toBeHidden();
});

test('a refused item stays as it was typed, also after the user has gone on', async ({ page }) => {
  await openCardForm(page);
  await page.getByLabel('Price*').fill('3');
  control({ next: { endpoint: CREATION, refuse: { msg: 'There is such an item' } } });
  await page.getByTestId('btn_product_save').click();
  await expect(page.getByRole('alert')).toContainText('There is such an item');
  await dialogButton(page, 'Ok').click();
  await expect(page.getByLabel('Item name*')).toHaveValue('Greeting card');

  // Refused and held at once, so that the refusal arrives when the user is already back at the
  // list.
  control({ next: { endpoint: CREATION, hold: true, refuse: { msg: 'Still there' } } });
  await page.getByTestId('btn_product_save').click();
  await page.getByTestId('btn_product_to_list').click();
  // Two, because the request refused earlier counts as well.
  await release(CREATION, 2);
  await expect(page.getByRole('alert')).toContainText('Still there');
  await dialogButton(page, 'Ok').click();
  await row(page, 'Greeting card').click();
  // Nothing is typed again and no special answer is set, so this attempt succeeds with what the
  // refused form kept.
  await page.getByTestId('btn_product_save').click();
  await expect(page.getByText('Done')).toBeVisible();
});

test('a lost connection keeps the form until the server is back', async ({ page }) => {
  await openCardForm(page);
  await page.getByLabel('Price*').fill('3');
  await loseAnswer(page, CREATION, () => page.getByTestId('btn_product_save').click());
  // What the press didn't get is told now.
  await dialogButton(page, 'Ok').click();

  // The item is created, and the answer is lost on its way: it isn't created twice.
  await page.getByLabel('Price*').fill('4');
  // The new price tells the attempts apart: the first was lost with 3, this one carries 4, and the
  // list has to show € 4.
  await loseAnswer(page, CREATION, () => page.getByTestId('btn_product_save').click(), { isDone: true });
  await expect(page.getByText('Done')).toBeVisible();
  // One request for each press. The form reaches 'Done' after the second loss without sending a
  // third.
  expect(requestsTo(CREATION)).toHaveLength(2);
  await page.getByTestId('btn_product_to_list').click();
  // `first()` lets this check pass even if two rows match for a moment; the count below then waits
  // until one is left.
  await expect(row(page, 'Greeting card').first()).toContainText('€ 4');
  await expect(row(page, 'Greeting card')).toHaveCount(1);
});

test('a size that could mean two is asked about', async ({ page }) => {
  await openWizard(page);
  await page.getByTestId('product_group_1').click();
  await page.getByTestId('product_type_103').click();
  await page.getByTestId('btn_photo_skip').click();
  const width = page.getByLabel('Width');
  // The dot may separate thousands or decimals, so this is 1200 or 1.2. The first answer offered
  // is taken to mean 1200.
  await width.fill('1.200');
  await page.getByTestId('amount_0').click();
  await expect(width).toHaveValue('1200');
  await expect(page.getByTestId('amount_0')).toBeHidden();
});

test('a bouquet that was left unfinished waits as a draft, with its photos in their order', async ({
  page,
}) => {
  await openWizard(page);
  await page.getByTestId('product_group_1').click();
  await page.getByTestId('product_type_103').click();
  await page.getByTestId('btn_photo_upload').click();
  // One broken file doesn't hold up the others.
  const [red, blue, green] = await drawPhotos(page, ['red', 'blue', 'green']);
  // The broken file keeps the name and type of the red photo and differs in its bytes alone, so it
  // can be told only by its content. Four files go in and three photos come out, in the order
  // given.
  await choosePhotos(page, [red, { ...red, buffer: Buffer.from('no picture') }, blue, green]);
  await dialogButton(page, 'Ok').click();
  await expect(page.getByTestId(/^photo_\d$/)).toHaveCount(3);
  const colors = () =>
    page
      .getByTestId(/^photo_\d$/)
      .locator('img')
      .evaluateAll(readColors);
  expect(await colors()).toEqual(['red', 'blue', 'green']);

  // The photo is moved, not swapped: red, blue, green becomes green, red, blue. A swap would give
  // green, blue, red.
  await carry(page, 'photo_2', 'photo_0');
  expect(await colors()).toEqual(['green', 'red', 'blue']);
  await page.getByLabel('Item name*').fill('Lavender');
  await page.goBack();
  await dialogButton(page, 'Save draft').click();

  // It outlives the app, and so do its photos.
  const countFiles = async () => (await (await caches.open('kept files')).keys()).length;
  // The reload has to wait for all three photos to be stored. The broken file isn't among them.
  await expect.poll(() => page.evaluate(countFiles)).toBe(3);
  await page.reload();
  await page.getByTestId('tab_ProductsCommon').click();
  await row(page, 'Lavender').click();
  await expect(page.getByLabel('Item name*')).toHaveValue('Lavender');
  expect(await colors()).toEqual(['green', 'red', 'blue']);
  // After the move, photo_1 is the red one, so green and blue are left.
  await page.getByTestId('photo_1').click();
  await page.getByTestId('btn_photo_remove').click();
  await dialogButton(page, 'Delete').click();
  expect(await colors()).toEqual(['green', 'blue']);

  // The button leads from one missing thing to the next, until the item can be sent.
  await expect(page.getByTestId('btn_product_fault')).toHaveText('Fill in: Price');
  await page.getByLabel('Price*').fill('12');
  await page.getByTestId('btn_product_fault').click();
  await page.getByLabel('Flower, greenery or packaging').fill('Lavender');
  await page.getByLabel('Quantity, pcs').fill('30');
  await page.getByRole('switch', { name: 'By post' }).click();
  await page.getByText('Compose with AI').click();
  // The text is built from the composition typed just before, flower and quantity included.
  await expect(page.getByLabel('What makes this item special?')).toHaveValue(/Lavender 30 pcs/);
  await page.getByTestId('btn_product_save').click();
  await expect(page.getByText('Done')).toBeVisible();
  await page.getByTestId('btn_product_to_list').click();
  await expect(row(page, 'Lavender')).toHaveCount(1);
  // Two files, since the removed photo isn't sent. The switch arrives as the text 'true', not as a
  // boolean.
  expect(requestsTo(CREATION)).toMatchObject([{ body: { is_delivery_post: 'true' }, files: ['0', '1'] }]);
});

test('a wrong field that is folded away is named, and a draft opens with the form as it is now', async ({
  page,
}) => {
  await openWizard(page);
  await page.getByTestId('product_group_1').click();
  await page.getByTestId('product_type_103').click();
  await page.getByTestId('btn_photo_skip').click();
  await page.getByLabel('Item name*').fill('Lavender');
  const fold = page.getByTestId('btn_product_extended');
  await fold.click();
  await expect(page.getByRole('checkbox', { name: 'Wedding season' })).toBeVisible();
  // A lone minus isn't a size, so the field is wrong when the next click folds it away.
  await page.getByLabel('Height').last().fill('-');
  await fold.click();
  await page.getByTestId('btn_product_fault').click();
  // The field was folded away, so the press has to unfold its section and scroll to it.
  await expect(page.getByLabel('Height').last()).toBeInViewport();

  await page.goBack();
  await dialogButton(page, 'Save draft').click();
  // The wizard has asked for these fields already. Emptying the list of requests makes the count
  // below cover the opening of the draft alone.
  control({ forgetRequests: true });
  for (let step = 0; step < 2; step += 1) await page.goBack();
  await row(page, 'Lavender').click();
  await expect(page.getByLabel('Item name*')).toHaveValue('Lavender');
  expect(requestsTo('range/typeProperties/')).toHaveLength(1);
});

test('a draft that is open in two tabs is one item', async ({ page, openTab }) => {
  await openWizard(page);
  await page.getByTestId('product_group_1').click();
  await page.getByTestId('product_type_103').click();
  await page.getByTestId('btn_photo_skip').click();
  await page.getByLabel('Item name*').fill('Lavender');
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toContain('Lavender');
  const other = await openTab();
  await other.getByTestId('tab_ProductsCommon').click();
  await row(other, 'Lavender').click();
  await page.getByLabel('Price*').fill('12');
  // The price shows up in the other tab without a reload.
  await expect(other.getByLabel('Price*')).toHaveValue('12');

  await page.goBack();
  await dialogButton(page, 'Delete').click();
  // Deleting the draft in one tab closes its form in the other, which lands on the list.
  await expect(other.getByTestId('btn_products_create')).toBeVisible();
  await expect(row(other, 'Lavender')).toHaveCount(0);
});

test('what was being typed when the session ended waits as a draft', async ({ page }) => {
  await openWizard(page);
  await page.getByTestId('product_group_1').click();
  await page.getByTestId('product_type_103').click();
  await page.getByTestId('btn_photo_skip').click();
  await page.getByLabel('Item name*').fill('Lavender');
  control({ endSessions: true });
  // The search for what fits finds out.
  await page.getByLabel('Flower, greenery or packaging').fill('Lave');
  await expect(page.getByTestId('btn_start_login')).toBeVisible();
  // Nobody pressed 'Save draft' here, yet the name has to be in storage.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toContain('Lavender');
});

/** Leaves a bouquet unfinished. */
async function beginBouquet(page: Page, name: string) {
  // Expects a logged-in page that shows the products, unlike `openWizard`, which sees to that
  // itself.
  await page.getByTestId('btn_products_create').click();
  await page.getByTestId('product_group_1').click();
  await page.getByTestId('product_type_103').click();
  await page.getByTestId('btn_photo_skip').click();
  await page.getByLabel('Item name*').fill(name);
  await page.goBack();
  await dialogButton(page, 'Save draft').click();
  // After the reload the row can come only from what was stored, not from the memory of the page.
  await page.reload();
  await page.getByTestId('tab_ProductsCommon').click();
  await expect(row(page, name)).toBeVisible();
}

async function switchBranch(page: Page, address: string) {
  await page.getByTestId('btn_products_branch').click();
  await page.getByRole('radio', { name: address }).click();
  await expect(page.getByTestId('btn_products_branch')).toBeHidden();
  // Choosing a branch leads to the orders. Waiting for them keeps the press on the products tab
  // from coming before the screen has changed.
  await expect(page.getByTestId('orders_header')).toBeVisible();
  await page.getByTestId('tab_ProductsCommon').click();
  await expect(page.getByTestId('btn_products_branch')).toContainText(address);
}

/**
 * Logs the present user out first, so somebody has to be logged in.
 */
async function enterAs(page: Page, role: Role) {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByTestId('btn_menu_profile').click();
  await page.getByTestId('btn_logout').click();
  await page.getByText('Yes, log out').click();
  await page.getByTestId('btn_start_login').click();
  await page.getByTestId('input_login').fill(PHONES[role]);
  await page.getByText('Get code via SMS').click();
  await page.getByTestId('input_smscode').fill('1234');
  await page.getByTestId('tab_ProductsCommon').click();
  // Waits for a row, so that a later check that a draft is hidden doesn't pass merely because the
  // list is still empty.
  await expect(page.getByTestId(/^product_row_/).first()).toBeVisible();
}

test('what was begun waits in its branch', async ({ page }) => {
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await beginBouquet(page, 'Lavender');
  await switchBranch(page, 'Carrer de Cuba, 31');
  await expect(row(page, 'Lavender')).toBeHidden();
  await switchBranch(page, 'Carrer de la Pau, 14');
  await expect(row(page, 'Lavender')).toBeVisible();
});

test('what was begun waits for its user through a logout, and nobody else sees it', async ({ page }) => {
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await beginBouquet(page, 'Lavender');
  await enterAs(page, 'florist');
  await expect(row(page, 'Lavender')).toBeHidden();
  // The draft belongs to the user of `login(page)`, so that has to be the director as well.
  await enterAs(page, 'director');
  await row(page, 'Lavender').click();
  await expect(page.getByLabel('Item name*')).toHaveValue('Lavender');
});

test('a change that was refused after its form was left is there again at the item itself', async ({
  page,
}) => {
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  const open = async () => {
    // `open` runs twice, the second time with a refused change waiting. `last()` keeps the click
    // possible if several rows carry the name by then.
    await row(page, 'Market morning').last().click();
    await page.getByTestId('btn_product_edit').click();
  };
  await open();
  await page.getByLabel('Price*').fill('71');
  control({ next: { endpoint: 'product/updateRange/', hold: true, refuse: { msg: 'Not now' } } });
  await page.getByTestId('btn_product_save').click();
  await page.getByTestId('btn_product_to_list').click();
  await release('product/updateRange/');
  await dialogButton(page, 'Ok').click();

  await open();
  await expect(page.getByLabel('Price*')).toHaveValue('71');
  await page.getByLabel('Item name*').fill('Bouquet "Market morning, large"');
  await page.getByTestId('btn_product_save').click();
  await expect(page.getByText('Done')).toBeVisible();
  await page.getByTestId('btn_product_to_list').click();
  // The new name tells the saved item apart. One row with € 71 shows that the price from the
  // refused attempt went along with the later name.
  await expect(row(page, 'Market morning, large')).toHaveCount(1);
  await expect(row(page, 'Market morning, large')).toContainText('€ 71');
});

test('a price that was typed and not saved gives way to a newer one, and leaves nothing to save', async ({
  page,
}) => {
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await row(page, 'Market morning').click();
  await page.getByTestId('btn_product_edit').click();
  await page.getByLabel('Price*').fill('40');
  // The reload below must find the unsaved change in storage.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toContain('item/');
  // Changes the state in the test's own process, so the app isn't told. It now has 40 typed and
  // stored against a newer 45.
  products.find(({ name }) => name.includes('Market morning'))!.cost = '45';
  await page.reload();
  await page.getByTestId('tab_ProductsCommon').click();
  await row(page, 'Item not saved').click();
  await expect(page.getByLabel('Price*')).toHaveValue('45');
  await page.goBack();
  // The row for the unsaved change is gone too: the typed price has lost, and nothing else was
  // changed.
  await expect(row(page, 'Market morning')).toHaveCount(1);
});

test('an item with unsaved changes opens also while a list comes', async ({ page }) => {
  const fields = 'range/typeProperties/';
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await row(page, 'Market morning').click();
  await page.getByTestId('btn_product_edit').click();
  await page.getByLabel('Price*').fill('71');
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toContain('item/');
  await page.reload();
  await page.getByTestId('tab_ProductsCommon').click();
  await expect(row(page, 'Item not saved')).toBeVisible();
  // With the fields held back, the item can't finish opening before the searched list has come.
  control({ next: { endpoint: fields, hold: true } });
  await page.getByTestId('btn_products_search').click();
  await page.getByTestId('input_products_search').fill('Market');
  // Both start together, so the list arrives while the item is being opened. The fields are let go
  // afterwards.
  await Promise.all([takeAnswer(page, 'product/products/'), row(page, 'Item not saved').click()]);
  await releaseAnswer(page, fields);
  await expect(page.getByLabel('Price*')).toHaveValue('71');
});

test('an item whose creation was cut short by the end of the app is there once', async ({ page }) => {
  await openCardForm(page);
  await page.getByLabel('Price*').fill('3');
  control({ next: { endpoint: CREATION, hold: true } });
  await page.getByTestId('btn_product_save').click();
  // The request has to have reached the server before the reload, or there would be no creation to
  // cut short.
  await expect.poll(() => requestsTo(CREATION).length).toBe(1);
  await page.reload();
  // Let go after the reload, so the page that asked is no longer there to hear the answer.
  control({ release: CREATION });
  await page.getByTestId('tab_ProductsCommon').click();
  await expect(row(page, 'Greeting card')).toHaveCount(1);
  // The one row has to be the finished item, not the draft that was left behind.
  await expect(row(page, 'Greeting card')).not.toContainText('You have not filled in');
  expect(requestsTo(CREATION)).toHaveLength(1);
});

test('an item is changed only by its user, and the list shows its new photo', async ({ page }) => {
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  const first = page.getByTestId('product_row_0');
  const picture = await first.locator('img').first().getAttribute('src');
  await first.click();

  const edit = page.getByTestId('btn_product_edit');
  await edit.click();
  // Waits until the form has filled itself in. Leaving an empty form wouldn't show that loading
  // the values doesn't count as a change.
  await expect(page.getByLabel('Item name*')).not.toHaveValue('');
  await page.goBack();
  await expect(page.getByRole('alert')).toBeHidden();

  await edit.click();
  await page.getByTestId('btn_photo_replace').click();
  await pickPhotos(page, 'red');
  await page.getByRole('button', { name: 'Select', exact: true }).click();
  await page.getByTestId('btn_product_save').click();
  await page.getByTestId('btn_product_to_list').click();
  await expect(first.locator('img').first()).not.toHaveAttribute('src', picture!);
  // A single request: opening the form and leaving it untouched sent none.
  expect(requestsTo('product/updateRange/')).toMatchObject([{ files: ['0'] }]);
});

test('what a colleague has changed of an item since its form was opened stays', async ({
  page,
  takeAnotherPhone,
}) => {
  const colleague = await takeAnotherPhone();
  const phones = [colleague, page];
  for (const phone of phones) {
    await login(phone);
    await phone.getByTestId('tab_ProductsCommon').click();
    await row(phone, 'Market morning').click();
    await phone.getByTestId('btn_product_edit').click();
    // Both forms hold 36 before either of them changes anything.
    await expect(phone.getByLabel('Price*')).toHaveValue('36');
  }
  await colleague.getByLabel('Price*').fill('71');
  await page.getByLabel('Item name*').fill('Bouquet "Dawn"');
  // The colleague comes first in the list and is done before the other saves, so the second save
  // starts from an outdated price.
  for (const phone of phones) {
    await phone.getByTestId('btn_product_save').click();
    await expect(phone.getByText('Done')).toBeVisible();
  }
  // The last request is the one from `page`. It carries its own new name and the colleague's 71,
  // not the 36 its form was opened with.
  expect(requestsTo('product/updateRange/').at(-1)?.body).toMatchObject({
    name: 'Bouquet "Dawn"',
    cost: '71',
  });
});

test('a sold-out add-on item gets a new price and stays what it is', async ({ page }) => {
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await page.getByTestId('btn_products_search').click();
  await page.getByTestId('input_products_search').fill('Bar of dark');
  await row(page, 'Bar of dark chocolate').click();
  await expect(page.getByText('Available, pcs: 0')).toBeVisible();
  await page.getByTestId('btn_product_edit').click();
  await page.getByLabel('Price*').fill('6');
  await page.getByTestId('btn_product_save').click();
  await expect(page.getByText('Done')).toBeVisible();
  // Zero is a value here: both zeros have to be sent along and not dropped as if they were empty.
  expect(requestsTo('product/updateRange/')).toMatchObject([
    { body: { cost: '6', availability_count: '0', range_type_id: '0', product_type: '3' } },
  ]);
});

test('an item is saved without the photos that are too large, once that is agreed', async ({ page }) => {
  // Triples the time limit, as the large file takes long to hand over.
  test.slow();
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await page.getByTestId('product_row_0').click();
  await page.getByTestId('btn_product_edit').click();
  await page.getByTestId('btn_photo_add_detail').last().click();
  const [small] = await drawPhotos(page, ['red']);
  // Bytes after the end of a JPEG don't disturb its decoding, so this is still a red picture, but
  // one of more than ten million bytes.
  const buffer = Buffer.concat([small.buffer, Buffer.alloc(10_000_000)]);
  await choosePhotos(page, [{ ...small, buffer }]);
  await page.getByTestId('btn_product_save').click();
  // This choice leads back to the form without saving, so the next press on save asks again.
  await page.getByTestId('btn_photos_replace').click();
  await page.getByTestId('btn_product_save').click();
  await page.getByTestId('btn_photos_leave_out').click();
  await expect(page.getByText('Done')).toBeVisible();
  // No file goes along, so the large photo was left out, while `images` still has its length of
  // five.
  expect(requestsTo('product/updateRange/')).toMatchObject([{ body: { images: { length: 5 } }, files: [] }]);
});

test('a description can be typed while nobody says whether it may be generated', async ({ page }) => {
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await page.getByTestId('product_row_0').click();
  // Held back for the rest of the test, so the form has to manage without an answer.
  control({ next: { endpoint: 'product/canGenerateDescription/', hold: true } });
  await page.getByTestId('btn_product_edit').click();
  // Makes sure the question is under way before the typing starts.
  await expect.poll(() => requestsTo('product/canGenerateDescription/')).toHaveLength(1);
  // `fill` waits for a field that can be edited, so a blocked one would fail here without a
  // further check.
  await page.getByTestId('input_description').fill('Peonies');
});
