/*
 * Walks a new shop through its registration in a browser: phone number, code, email, main data,
 * payout method, products, schedule and delivery zones. Small helpers bring the page to a known
 * step, and the tests go on from there. The marketplace's answers are steered with control, which
 * has to be called before the tap that sends the request; a held answer comes once it is released.
 * The recorded requests are checked beside the screen, so that a save sent twice, or not at all,
 * is noticed as well.
 */
import type { Page } from '@playwright/test';

import { control, expect, login, openLoggedOut, releaseAnswer, startAgain, test } from './journey';
import { choosePhoto, readRefusal, requestsTo } from './orderScreen';

/**
 * Nobody is registered with this number, so the code leads on to the email field. The known number
 * further down gets the offer to log in instead.
 */
const PHONE = '34611222335';

/**
 * Ends at the email field. Waiting for it matters to a caller that goes back at once: it then
 * leaves the first step, not the screen with the code.
 */
async function signUp(page: Page) {
  await openLoggedOut(page);
  await page.getByTestId('btn_start_reg').click();
  await page.getByTestId('input_login').fill(PHONE);
  await page.getByTestId('btn_send_sms').click();
  await page.getByTestId('input_smscode').fill('1234');
  await expect(page.getByTestId('input_reg_email')).toBeVisible();
}

/**
 * This user's main data are still empty, which the tests rely on when they expect an empty name or
 * a bare address button.
 */
async function openMainData(page: Page) {
  await login(page, 'newDirector');
  await page.getByTestId('btn_reg_step_mainData').click();
  await expect(page.getByTestId('input_shop_name')).toBeVisible();
}

/**
 * The text is only searched for; the address is what the first suggestion holds, so "carrer de la
 * pau 7" becomes "Carrer de la Pau, 7, Valencia". The main data's own button is awaited because
 * the search has to be closed before the caller goes on.
 */
async function findAddress(page: Page, text: string) {
  await page.getByTestId('btn_address').click();
  await page.getByTestId('input_address').fill(text);
  await page.getByTestId('address_suggestion_0').click();
  await expect(page.getByTestId('btn_main_data')).toBeVisible();
}

test('a new number opens a shop, on two days', async ({ page }) => {
  await signUp(page);
  // The spaces around the address are typed on purpose: the request below has to go out without
  // them.
  await page.getByTestId('input_reg_email').fill(' rosa@shop.example ');
  // The second tap doesn't press what the first one has opened.
  await page.getByTestId('btn_reg_email').dblclick();
  await page.getByTestId('input_shop_name').fill('Rosa');
  await findAddress(page, 'carrer de la pau 7');
  await expect(page.getByTestId('btn_address')).toContainText('Carrer de la Pau, 7, Valencia');
  await page.getByTestId('check_pickup').click();
  await page.getByTestId('btn_main_data').click();
  // Once the step has closed, both saves have been recorded and the list can be read without
  // polling.
  await expect(page.getByTestId('btn_main_data')).toBeHidden();
  // An array is matched with its length, so exactly two requests may have gone out. A double tap
  // that sent the email twice would fail here.
  expect(requestsTo('shop/update/').map(({ body }) => body)).toMatchObject([
    { email: 'rosa@shop.example' },
    { name: 'Rosa', city_id: '1', address: 'Carrer de la Pau, 7, Valencia', is_pickup_delivery: '1' },
  ]);

  await page.getByText('PayPal').click();
  await page.getByText('Continue', { exact: true }).click();
  await page.getByRole('textbox').fill('rosa@shop.example');
  // A click fails when several elements have the text; last() settles on one of them.
  await page.getByText('Next', { exact: true }).last().click();
  await expect(page.getByTestId('btn_reg_step_products')).toBeVisible();

  // The second day begins: the app starts anew and has to offer the products as a step, with the
  // earlier ones kept.
  await startAgain(page);
  await page.getByTestId('btn_reg_step_products').click();
  await page.getByTestId('btn_products_create').click();
  await page.getByTestId('product_group_0').click();
  await page.getByTestId('btn_photo_upload').click();
  await choosePhoto(page, page.getByTestId('btn_photo_gallery'));
  await page.getByLabel('Item name*').fill('Greeting card');
  await page.getByLabel('Price*').fill('3');
  await page.getByTestId('btn_product_save').click();
  await page.getByTestId('btn_product_to_list').click();

  await page.getByTestId('btn_reg_steps').click();
  await page.getByTestId('btn_reg_step_scheduleWeek').click();
  await page.getByTestId('btn_schedule_add_days').click();
  await page.getByTestId('period_0_day_0').click();
  await page.getByTestId('btn_schedule_save').click();
  await page.getByTestId('btn_reg_step_deliveryZones').click();
  await page.getByTestId('input_zone_distance').fill('3');
  await page.getByTestId('input_zone_price').fill('4');
  // The rest of the id isn't known here, so the first time that is offered is taken.
  await page
    .getByTestId(/^btn_zone_time_/)
    .first()
    .click();
  await page.getByTestId('btn_zone_save').click();
  await page.getByTestId('btn_zone_done').click();
  await expect(page.getByTestId('banner_moder')).toBeVisible();
});

test('the way back from the first step leads into the app', async ({ page }) => {
  await signUp(page);
  // The code has been used up, so the way back has to pass over its screen and end at the list of
  // steps.
  await page.goBack();
  await expect(page.getByTestId('reg_steps')).toBeVisible();
  await expect(page.getByTestId('input_smscode')).toBeHidden();
});

test('a known number leads to the login', async ({ page }) => {
  await openLoggedOut(page);
  await page.getByTestId('btn_start_reg').click();
  await page.getByTestId('input_login').fill('34611000101');
  await page.getByTestId('btn_send_sms').click();
  await page.getByTestId('input_smscode').fill('1234');
  await page.getByTestId('btn_login_instead').click();
  // The number and code of the registration may still be in the page behind the login, hence
  // last() here and for the code.
  await page.getByTestId('btn_send_sms').last().click();
  await page.getByTestId('input_smscode').last().fill('1234');
  await expect(page.getByTestId('tab_Orders')).toBeVisible();
});

test('a tab from which a step was taken is at its beginning afterwards', async ({ page }) => {
  await login(page, 'newDirector');
  await page.getByTestId('tab_More').click();
  await page.getByTestId('menu_schedule').click();
  await page.getByTestId('btn_schedule_edit').click();
  // From here the schedule hands over to the main data step, which the tab has to forget once the
  // step is done.
  await page.getByTestId('btn_schedule_address').click();
  await page.getByTestId('input_shop_name').fill('Rosa');
  await findAddress(page, 'carrer de la pau 7');
  await page.getByTestId('btn_main_data').click();
  await page.getByText('PayPal').click();
  await page.getByText('Continue', { exact: true }).click();
  await page.getByRole('textbox').fill('rosa@shop.example');
  await page.getByText('Next', { exact: true }).last().click();
  await expect(page.getByTestId('reg_steps')).toBeVisible();
  // The tab has to show its menu again, not the schedule editor in which it was left.
  await page.getByTestId('tab_More').click();
  await expect(page.getByTestId('menu_schedule')).toBeVisible();
  await expect(page.getByTestId('tab_Orders')).toBeVisible();
});

test('what was typed survives a refusal, and the way back asks', async ({ page }) => {
  await openMainData(page);
  // A locator is looked up anew at each use, so this one still serves after the step has been
  // closed and opened again.
  const name = page.getByTestId('input_shop_name');
  await name.fill('Peony & Fern');
  // The refusal counts for the next request alone. The last save of this test therefore goes
  // through without any further order.
  control({ next: { endpoint: 'shop/update/', refuse: { msg: 'This name is taken' } } });
  await page.getByTestId('btn_main_data').click();
  await readRefusal(page, 'This name is taken');

  await expect(name).toHaveValue('Peony & Fern');

  // Whoever doesn't wait for the answer finds it again, too.
  const refuse = { msg: 'This name is taken' };
  // Held and refused at once: the request is out, but its refusal arrives only on release, when
  // the step has already been left.
  control({ next: { endpoint: 'shop/update/', hold: true, refuse } });
  await page.getByTestId('btn_main_data').click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('reg_steps')).toBeVisible();
  control({ release: 'shop/update/' });
  await readRefusal(page, refuse.msg);
  await page.getByTestId('btn_reg_step_mainData').click();
  await expect(name).toHaveValue('Peony & Fern');

  // Now no save is under way and the typed name is still unsaved, so the way back asks. Before,
  // with the save pending, it led straight to the steps.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByTestId('reg_steps')).toBeVisible();
  // One refused, one held and then refused, one sent by the question on the way back: three in
  // all.
  expect(requestsTo('shop/update/')).toHaveLength(3);
});

test('a step goes on where the app was ended', async ({ page }) => {
  await openMainData(page);
  await page.getByTestId('input_shop_name').fill('Peony & Fern');
  await findAddress(page, 'carrer de la pau 7');
  // The reload has to wait until the address is in the stored state, or there might be nothing to
  // go on from.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toContain('Carrer de la Pau, 7');
  await page.reload();
  await page.getByTestId('btn_reg_step_mainData').click();
  await expect(page.getByTestId('btn_address')).toContainText('Carrer de la Pau, 7');
  await expect(page.getByTestId('input_shop_name')).toHaveValue('Peony & Fern');

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByText("Don't save").click();
  await page.getByTestId('btn_reg_step_mainData').click();
  await expect(page.getByTestId('input_shop_name')).toHaveValue('');
  // What wouldn't be saved isn't shown either.
  await expect(page.getByTestId('btn_address')).not.toContainText('Carrer');
});

test('what is ticked while the step is being saved is saved before the next one', async ({ page }) => {
  await openMainData(page);
  await page.getByTestId('input_shop_name').fill('Rosa');
  await findAddress(page, 'carrer de la pau 7');
  control({ next: { endpoint: 'shop/update/', hold: true } });
  await page.getByTestId('btn_main_data').click();
  // The first request has left with the box unticked, and its answer is still held. The tick
  // therefore belongs to no save yet.
  await page.getByTestId('check_pickup').click();
  control({ release: 'shop/update/' });
  await page.getByTestId('btn_main_data').click();
  await expect(page.getByTestId('btn_main_data')).toBeHidden();
  // The first body was made before the tick and says '0', the second one carries it as '1'. Had
  // the step closed with the first answer, the second would be missing.
  expect(requestsTo('shop/update/').map(({ body }) => body.is_pickup_delivery)).toEqual(['0', '1']);
});

test('a position that comes late doesn’t replace a chosen address', async ({ page }) => {
  await openMainData(page);
  // The order makes the test: the position is asked for first, the address is chosen meanwhile,
  // and the position's answer comes last.
  control({ next: { endpoint: 'geocoder/byCoordinate/', hold: true } });
  await page.getByTestId('btn_my_location').click();
  await findAddress(page, 'carrer de la pau 7');
  await releaseAnswer(page, 'geocoder/byCoordinate/');
  await expect(page.getByTestId('btn_address')).toContainText('Carrer de la Pau, 7');

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByTestId('reg_steps')).toBeVisible();
  // One save, and with the chosen address: the late position has reached neither the screen nor
  // the request.
  expect(requestsTo('shop/update/')).toMatchObject([{ body: { address: 'Carrer de la Pau, 7, Valencia' } }]);
});

test('a position that comes after the step was left isn’t taken for a chosen address', async ({ page }) => {
  await openMainData(page);
  control({ next: { endpoint: 'geocoder/byCoordinate/', hold: true } });
  await page.getByTestId('btn_my_location').click();
  await page.getByRole('button', { name: 'Back' }).click();
  await releaseAnswer(page, 'geocoder/byCoordinate/');
  await page.getByTestId('btn_reg_step_mainData').click();
  // Without an address the button bears nothing but its plain label. A position taken for a choice
  // would show up here.
  await expect(page.getByTestId('btn_address')).toHaveAttribute('aria-label', 'Address');
});

test('an open map leaves the back button to the screen over it', async ({ page }) => {
  await openMainData(page);
  await findAddress(page, 'carrer de la pau 7');
  await page.getByTestId('btn_address').click();
  await page.getByTestId('btn_open_map').click();
  const save = page.getByRole('button', { name: 'Save' });
  await expect(save).toBeVisible();
  // The push is repeated until control reports that one has been delivered, since the page may not
  // be ready for it at once.
  await expect.poll(() => control({ push: { notification: { data: { event: 'chats' } } } }).pushed).toBe(1);
  await expect(save).toBeHidden();
  // The step back has to close the screen that the push has opened. If the map took it, its save
  // button wouldn't come back.
  await page.goBack();
  await expect(save).toBeVisible();
});

test('a pin on the map names the place below it, also when it is saved at once', async ({ page }) => {
  await openMainData(page);
  await findAddress(page, 'carrer de la pau 7');
  await page.getByTestId('btn_address').click();
  await page.getByTestId('btn_open_map').click();
  // The drag begins once the map knows its first place; otherwise there would be no old address
  // for the new one to replace.
  await expect(page.getByTestId('map_address')).toContainText('Carrer de la Pau, 7');
  await page.mouse.move(200, 300);
  await page.mouse.down();
  // The way is cut into six moves, so that the map sees a drag of 140 to the left and 180 up, not
  // a single jump.
  await page.mouse.move(60, 120, { steps: 6 });
  await page.mouse.up();
  // Nothing waits for the new address here: saving has to cope with a place whose name may still
  // be on its way.
  await page.getByTestId('btn_map_save').click();
  await expect(page.getByTestId('btn_main_data')).toBeVisible();
  await expect(page.getByTestId('btn_address')).not.toContainText('Carrer de la Pau, 7');
});
