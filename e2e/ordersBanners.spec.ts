import type { Page } from '@playwright/test';

import { control, expect, login, startAgain, test } from './journey';
import { requestsTo } from './orderScreen';

const NEW_DIRECTOR = 107;
const FLORIST = 105;
const DIRECTOR = 101;

const sheet = (page: Page, title: string) => page.getByRole('heading', { name: title });

test('a new shop sets up its first delivery zone and goes on to its moderation', async ({ page }) => {
  const doneSteps = ['mainData', 'finance', 'products', 'scheduleWeek'] as const;
  control({ change: { user: NEW_DIRECTOR, shop: { doneSteps: [...doneSteps] } } });
  await login(page, 'newDirector');
  // Nobody looks at a shop yet that has steps left.
  await expect(page.getByTestId('reg_steps')).toBeVisible();
  await expect(page.getByText('Shop under moderation')).toBeHidden();
  await page.getByTestId('btn_reg_step_deliveryZones').click();

  const save = page.getByTestId('btn_zone_save');
  await page.getByTestId('input_zone_distance').fill('3');
  await page.getByTestId('input_zone_price').fill('350');
  await page.getByTestId('btn_zone_time_2000').click();
  await expect(save).toBeHidden();
  await page.getByTestId('input_zone_start').click();
  // The wheels begin at the hour that it is, and midnight stands for no time.
  await page.getByTestId('wheel_hours').press('ArrowDown');
  await page.getByTestId('btn_time_save').click();

  // What was typed outlives a refusal and a closed sheet.
  control({ next: { endpoint: 'shop/updateDeliveryZone/', refuse: { msg: 'Not now' } } });
  await save.click();
  await expect(page.getByText('Not now')).toBeVisible();
  await page.getByText('Ok', { exact: true }).click();
  await page.getByTestId('btn_zone_close').click();
  await page.getByTestId('btn_reg_step_deliveryZones').click();
  await expect(page.getByTestId('input_zone_price')).toHaveValue('350');
  await expect(page.getByTestId('btn_zone_time_2000')).toBeChecked();

  await save.click();
  // However the sheet is closed.
  await expect(page.getByTestId('btn_zone_done')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('btn_zone_done')).toBeHidden();
  await expect(page.getByTestId('banner_moder')).toBeVisible();
  await expect(page.getByTestId('reg_steps')).toBeHidden();
  expect(requestsTo('shop/updateDeliveryZone/').at(-1)?.body).toMatchObject({
    radius_to: '3',
    delivery_cost: '350',
    delivery_day: '2',
  });
});

test('the first item counts as soon as it is there, also for whoever has gone back before', async ({
  page,
}) => {
  control({ change: { user: NEW_DIRECTOR, shop: { city: 'Valencia', doneSteps: ['mainData', 'finance'] } } });
  await login(page, 'newDirector');
  await page.getByTestId('btn_reg_step_products').click();
  await page.getByTestId('btn_products_create').click();
  await page.getByTestId('product_group_0').click();
  await page.getByTestId('btn_photo_skip').click();
  await page.getByLabel('Item name*').fill('Greeting card');
  await page.getByLabel('Price*').fill('3');
  control({ next: { endpoint: 'product/createRange/', hold: true } });
  await page.getByTestId('btn_product_save').click();
  await expect.poll(() => requestsTo('product/createRange/')).toHaveLength(1);
  const steps = page.getByTestId('reg_steps');
  while (!(await steps.isVisible())) await page.goBack();
  await expect(page.getByTestId('btn_reg_step_products')).toBeVisible();
  control({ release: 'product/createRange/' });
  await expect(page.getByTestId('btn_reg_step_scheduleWeek')).toBeVisible();
});

test('a shop that was opened is congratulated until it confirms', async ({ page }) => {
  control({ change: { user: NEW_DIRECTOR, shop: { moderationStatus: 2, shouldShowModerCongrModal: true } } });
  await login(page, 'newDirector');
  await page.getByTestId('btn_moder_congr').click();
  await expect(sheet(page, 'Your shop is now open!')).toBeHidden();
  await expect.poll(() => requestsTo('shop/disableShowModerCongrModal/')).toHaveLength(1);
});

test('whoever has no name gives one before the first order', async ({ page }) => {
  control({ change: { user: FLORIST, name: '' } });
  await login(page, 'florist');
  const done = page.getByTestId('btn_modal_username');
  const name = page.getByTestId('input_modal_username');
  await expect(name).toBeVisible();
  await expect(done).toBeHidden();
  await page.keyboard.press('Escape');
  await name.fill('Alba');
  await done.click();
  await expect(name).toBeHidden();
  await expect(page.getByTestId('order_row_0')).toBeVisible();
});

test("a shop hears once that its orders go with the marketplace's couriers, then gives its name", async ({
  page,
  takeAnotherPhone,
}) => {
  control({ change: { user: FLORIST, name: '', shop: { isOnlyQvDelivery: true } } });
  await login(page, 'florist');
  const notice = sheet(page, 'Your delivery method is set to QV couriers');
  const name = page.getByTestId('input_modal_username');
  await expect(notice).toBeVisible();
  await expect(name).toBeHidden();
  await page.getByTestId('btn_qv_mandatory').click();
  await expect(notice).toBeHidden();
  await expect(name).toBeVisible();
  await startAgain(page);
  await expect(name).toBeVisible();
  await expect(notice).toBeHidden();

  // A courier delivers what they are given.
  const courier = await takeAnotherPhone();
  await login(courier, 'courier');
  await expect(courier.getByTestId('order_row_0')).toBeVisible();
  await expect(sheet(courier, 'Your delivery method is set to QV couriers')).toBeHidden();
});

test('changed documents are put off once, then agreed to', async ({ page }) => {
  await login(page, 'manager');
  await expect(page.getByText('Terms of Service', { exact: true })).toBeVisible();
  await page.getByTestId('btn_terms_close').click();
  const bar = page.getByTestId('btn_terms_changes');
  await expect(bar).toContainText('Check back for updated documents by');
  expect(requestsTo('manager/documentDismiss/')).toHaveLength(1);

  await bar.click();
  await page.getByTestId('btn_terms_close').click();
  await expect(sheet(page, 'Read the updated documents')).toBeHidden();
  await bar.click();
  await page.getByTestId('btn_terms_agree').click();
  await expect(bar).toBeHidden();
  expect(requestsTo('manager/documentDismiss/')).toHaveLength(1);
});

test('after the deadline there is no way around the agreement', async ({ page }) => {
  control({ change: { user: DIRECTOR, agreement: { status: 3 } } });
  await login(page);
  const agree = page.getByTestId('btn_terms_agree');
  await expect(agree).toBeVisible();
  await expect(page.getByTestId('btn_terms_close')).toBeHidden();
  await page.keyboard.press('Escape');
  control({ next: { endpoint: 'manager/documentAgree/', refuse: { msg: 'Not now' } } });
  await agree.click();
  await page.getByText('Ok', { exact: true }).click();
  await agree.click();
  await expect(agree).toBeHidden();
});

test('banners closed once stay closed', async ({ page }) => {
  await login(page, 'director', { notifications: 'denied', locationAlways: 'granted' });
  await page.getByTestId('btn_later').click();
  await page.getByTestId('banner_notif').click();
  await page.getByTestId('btn_later').click();
  await page.getByTestId('btn_vorly_close').click();
  await expect(page.getByTestId('banner_vorly')).toBeHidden();
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('root')))
    .toMatch(/skipOrdersBanner\W+true/);
  await page.reload();
  await expect(page.getByTestId('order_row_0')).toBeVisible();
  await expect(page.getByTestId('banner_vorly')).toBeHidden();
  await expect(page.getByTestId('banner_notif')).toBeHidden();
});
