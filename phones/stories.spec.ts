import type { Page } from '@playwright/test';

import { login, openLoggedOut, PHONES, type Role } from '../e2e/journey';
import { openOrder, requestsTo } from '../e2e/orderScreen';
import type { Phone } from './createPhone';
import type { Permission } from './Device';
import { control, expect, test } from './test';

async function enter(page: Page, role?: Role) {
  await login(page, role);
  await page.getByTestId('order_row_0').waitFor();
}

const NEW_ORDER = { event: 'new_order', order_id: '50414', type: 'crm' };

test('a tapped notice starts the app with its order, but only once', async ({ page, phone }) => {
  await enter(page);
  phone.end();
  phone.tapNotice(NEW_ORDER);
  const { tapped } = phone.device;
  phone.start();
  await expect.poll(phone.route).toBe('Order');
  await page.getByText('Self-pickup').waitFor();

  // Some phones tell of it again.
  phone.device.tapped = tapped;
  phone.start();
  await page.getByTestId('order_row_0').waitFor();
  await phone.rest();
  expect(phone.route()).toBe('OrdersList');
});

test('a notice that is tapped over another app brings its order to the front', async ({ page, phone }) => {
  await enter(page);
  phone.setInFront(false);
  phone.tapNotice(NEW_ORDER);
  phone.setInFront(true);
  await expect.poll(phone.route).toBe('Order');
  await page.getByText('Self-pickup').waitFor();
});

/** A customer's chat. */
const EMMA = 11;

const countOf = (phone: Phone, name: string) => phone.calls.filter((call) => call.name === name).length;

test('a position that starts the app without a screen ends the tracking', async ({ page, phone }) => {
  await enter(page, 'courier');
  await expect.poll(() => countOf(phone, 'ExpoLocation.startLocationUpdatesAsync')).toBe(1);
  phone.wake();
  phone.tellPosition(39.47, -0.37);
  await expect.poll(() => countOf(phone, 'ExpoLocation.stopLocationUpdatesAsync')).toBe(1);
  await phone.rest();
  expect(phone.text()).toBe('');
});

test('who has logged in stays so when the app ends, also while the server is out of reach', async ({
  page,
  phone,
}) => {
  await openLoggedOut(page);
  await page.getByTestId('btn_start_login').click();
  await page.getByTestId('input_login').fill(PHONES.director);
  await page.getByTestId('btn_send_sms').click();
  await page.getByTestId('input_smscode').fill('1234');
  await page.getByTestId('order_row_0').waitFor();
  await expect.poll(() => [...phone.device.secrets.values()]).toEqual([expect.stringContaining('session-')]);
  expect([...phone.device.storage.values()].join()).not.toContain('session-');

  control({ gone: true });
  phone.start();
  await page.getByText('No internet connection!').waitFor();
  control({ gone: false });
  await page.getByTestId('btn_start_retry').click();
  await page.getByTestId('order_row_0').waitFor();
});

test('what was typed is there after the system has ended the app', async ({ page, phone }) => {
  await enter(page);
  await phone.open('Chat', { id: EMMA });
  await page.getByTestId('input_chat').fill('The peonies are');
  await expect.poll(() => phone.device.storage.get('root')).toContain('The peonies are');
  phone.start();
  await page.getByTestId('order_row_0').waitFor();
  await phone.open('Chat', { id: EMMA });
  expect(phone.views().map(({ props }) => props.text)).toContain('The peonies are');
});

const QUESTIONS: { about: string; kinds: Permission[]; role: Role; title: string }[] = [
  {
    about: 'notices',
    kinds: ['notifications'],
    role: 'director',
    title: 'Enable notifications for new orders',
  },
  {
    about: 'the place',
    kinds: ['location', 'locationAlways'],
    role: 'courier',
    title: 'Access to location services',
  },
];
for (const { about, kinds, role, title } of QUESTIONS) {
  for (const answer of ['granted', 'denied'] as const) {
    test(`the question about ${about} is answered with ${answer}`, async ({ page, phone }) => {
      kinds.forEach((kind) => (phone.device.permissions[kind] = 'undetermined'));
      if (answer === 'denied') phone.device.refusals.add(kinds[0]);
      await enter(page, role);
      await page.getByText(title).waitFor();
      await page.getByText('Enable', { exact: true }).click();
      await page.getByText(title).waitFor({ state: 'hidden' });
      await expect.poll(() => phone.device.permissions[kinds[0]]).toBe(answer);
    });
  }
}

test('a refused camera is explained, and the library still gives a photo', async ({ page, phone }) => {
  phone.device.permissions.camera = 'denied';
  await enter(page);
  await phone.open('SettingsProfile');
  await page.getByTestId('btn_profile_photo').click();
  await page.getByText('Camera', { exact: true }).click();
  await page.getByText('Go to Settings').click();
  await expect.poll(() => phone.calls.some(({ name }) => name.endsWith('.openSettings'))).toBe(true);

  await page.getByTestId('btn_profile_photo').click();
  await page.getByText('Gallery', { exact: true }).click();
  await page.getByTestId('btn_cropper_choose').click();
  await page.getByTestId('btn_profile_save').click();
  await expect.poll(() => requestsTo('manager/update/')).toMatchObject([{ files: ['photo'] }]);
});

async function photographOrder(page: Page) {
  await openOrder(page, 50410);
  await page.getByTestId('btn_order_photo_start').click();
  await page.getByRole('alert').getByText('Take a photo', { exact: true }).click();
}

async function sendOrderPhoto(page: Page) {
  await page.getByTestId('btn_cropper_choose').click();
  await page.getByTestId('btn_order_photo_save').click();
  await page.getByText('Assembled', { exact: true }).waitFor();
  expect(requestsTo('order/uploadPhoto/')).toMatchObject([{ body: { order: '50410' }, files: ['file'] }]);
}

test('a photo of an order comes from the camera', async ({ page }) => {
  await enter(page);
  await photographOrder(page);
  await sendOrderPhoto(page);
});

test('a photo for which Android has ended the app waits for its order', async ({ page, phone, platform }) => {
  test.skip(platform === 'ios', 'An iPhone keeps the app');
  phone.device.isCameraHungry = true;
  await enter(page);
  await photographOrder(page);
  await expect.poll(() => countOf(phone, 'ExponentImagePicker.launchCameraAsync')).toBe(1);
  phone.start();
  await page.getByTestId('order_row_0').waitFor();
  await openOrder(page, 50410);
  await sendOrderPhoto(page);
});

test('a photo for a chat goes as it is, only smaller', async ({ page, phone }) => {
  await enter(page);
  await phone.open('Chat', { id: EMMA });
  await page.getByTestId('btn_chat_add').click();
  await page.getByText('Upload', { exact: true }).click();
  await page.getByTestId('btn_photo_done').click();
  await expect.poll(() => requestsTo('chat/uploadImage/')).toMatchObject([{ files: ['file'] }]);
});

test('an item gets several photos and a video', async ({ page, phone }) => {
  await enter(page);
  for (const button of ['tab_ProductsCommon', 'btn_products_create', 'product_group_1', 'product_type_103']) {
    await page.getByTestId(button).click();
  }
  await page.getByTestId('btn_photo_upload').click();
  await page.getByTestId('btn_photo_gallery').click();
  await page.getByTestId('photo_1').waitFor();
  await page.getByTestId('btn_video_add').click();
  await page.getByTestId('btn_video_pick').click();
  await page.getByTestId('video_thumb').waitFor();
});

test('the camera reads a marking code', async ({ page, phone, platform }) => {
  await enter(page);
  await openOrder(page, 50409);
  await phone.rest();
  await phone.open('QRScanner', { orderUID: { id: 50409, type: 'crm' }, mode: 'set' });
  const code = '0104601234567893215abcDEF\u001d91EE06';
  const data = code.replace('\u001d', '');
  const raw = platform === 'android' ? `\u001d${code}` : code;
  phone.send(phone.view('ExpoCamera'), 'topBarcodeScanned', { type: 'datamatrix', data, raw });
  await expect.poll(() => phone.views().map(({ props }) => props.text)).toContain(code);
});

test('a moved map names the address in its middle', async ({ page, phone }) => {
  await enter(page);
  await phone.open('AddressMap');
  await page.getByText('Choose on map').click();
  await phone.rest();
  const place = { point: { lat: 39.4699, lon: -0.3763 }, zoom: 16, azimuth: 0, tilt: 0 };
  phone.send(phone.view('YamapView'), 'topCameraPositionChangeEnd', {
    ...place,
    finished: true,
    reason: 'GESTURES',
  });
  await page.getByText('Valencia').waitFor();
});

test('the back button closes the sheet, then the order, then the app', async ({ page, phone, platform }) => {
  test.skip(platform === 'ios', 'An iPhone has no such button');
  await enter(page);
  await openOrder(page, 50412);
  await page.getByTestId('btn_set_courier').click();
  await page.getByTestId('staff_103').waitFor();
  phone.pressBack();
  await page.getByTestId('staff_103').waitFor({ state: 'hidden' });
  expect(phone.route()).toBe('Order');
  phone.pressBack();
  await expect.poll(phone.route).toBe('OrdersList');
  phone.pressBack();
  expect(phone.calls.at(-1)!.name).toBe('DeviceEventManager.invokeDefaultBackPressHandler');
});
