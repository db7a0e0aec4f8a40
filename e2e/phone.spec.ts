/*
 * Push messages, permissions, positions and version checks reach the app from outside, and these
 * tests check what it opens, asks or reports in return. Messages go in through `control`,
 * positions and permission answers through objects on the page's `window`; results are read from
 * the screen, the recorded requests and the `currentScreen` attribute. The app starts listening
 * some time after its start, so `push` repeats until a message is taken. Where requests of the
 * start could blur a check, a test first counts them or has them forgotten.
 */
import type { Page } from '@playwright/test';

import type { PushMessage } from '../marketplace/push';
import { DEMO_SHOP, shops } from '../marketplace/state/shops';
import {
  control,
  expect,
  login,
  openLoggedOut,
  pressUntilOnline,
  PHONES,
  startAgain,
  takeAnswer,
  test,
  type Permission,
  type Permissions,
  type Role,
} from './journey';
import { openOrder, recordOf, requestsTo } from './orderScreen';

/** What the page's stand-ins for the phone offer to a test. */
interface Phone {
  __services: { attributes: Record<string, string> };
  /**
   * `answers` sets what the app is told when it asks, and `asked` lists what it has asked for, so
   * an empty list proves that no question was put.
   */
  __permissions: { states: Permissions; answers: Permissions; asked: Permission[] };
  __location: { moveTo(latitude: number, longitude: number): void };
  __LAUNCH_NOTICE__?: object;
}

const bodiesTo = (endpoint: string) => requestsTo(endpoint).map(({ body }) => body);

/**
 * The services may not exist yet while the page loads. The result is then `undefined`, and a
 * polling test goes on waiting.
 */
const shownScreen = (page: Page) =>
  page.evaluate(() => (window as unknown as Partial<Phone>).__services?.attributes.currentScreen);

/**
 * The function runs inside the page and can't see the test's variables, so the coordinates are
 * handed over as an argument.
 */
const moveTo = (page: Page, latitude: number, longitude: number) =>
  page.evaluate(
    ([lat, lng]) => (window as unknown as Phone).__location.moveTo(lat, lng),
    [latitude, longitude],
  );

/** Delivers a message as soon as the app listens. */
async function push(message: PushMessage) {
  // Each poll sends the message anew, and `pushed` tells how many received it. Polling stops at
  // the first 1, so a message that nobody took is repeated but a received one is not.
  await expect.poll(() => control({ push: message }).pushed).toBe(1);
}

async function open(page: Page, role?: Role, held?: Permissions) {
  await login(page, role, held);
  await expect(page.getByRole('tab', { name: 'Orders' })).toBeVisible();
}

const ORDER = { id: 50412, type: 'order' };
/** Long done, so it is in no list of the app. */
const UNKNOWN_ORDER = 50001;

/**
 * Each row holds an event, its fields and the screen it must open. The same order comes as an
 * object, as JSON text, as a bare number and under `info`, and leads to one screen.
 */
const TAPPED: [string, Record<string, unknown>, string][] = [
  ['chat', { chatID: '11' }, 'Chat'],
  ['chats', {}, 'ChatsList'],
  ['orders', {}, 'OrdersList'],
  ['order', { orderUID: ORDER }, 'Order'],
  ['order', { orderUID: JSON.stringify(ORDER) }, 'Order'],
  ['new_order', { order_id: String(ORDER.id) }, 'Order'],
  ['none that the app knows', { info: JSON.stringify(ORDER) }, 'Order'],
];

test('a notice tapped behind another app opens what it is about', async ({ page }) => {
  await open(page);
  const items = page.getByRole('tab', { name: 'Items' });
  for (const [event, fields, screen] of TAPPED) {
    // Starting from another tab keeps the screen of the round before from passing for the new one;
    // several rows in succession expect `Order`.
    await items.click();
    await push({ notification: { data: { event, ...fields } } });
    await expect.poll(() => shownScreen(page), event).toBe(screen);
    // Some screens cover the tabs and have to be left before the next round can press one.
    if (await items.isHidden()) await page.goBack();
  }
});

test('a notice about one order takes the place of another that is open', async ({ page }) => {
  await open(page);
  // 50412 comes first and then 50410, each as a tapped notice.
  for (const id of [ORDER.id, ORDER.id - 2]) {
    await push({ notification: { data: { event: 'order', orderUID: { id, type: ORDER.type } } } });
    await expect(page.getByText(new RegExp(`№ ?${id}`)).last()).toBeVisible();
  }
  // One step back reaches the list, which shows that the second order replaced the first and
  // wasn't stacked on it.
  await page.goBack();
  await expect.poll(() => shownScreen(page)).toBe('OrdersList');
});

/** Something that is being typed at an order, in a sheet and on a screen of its own. */
const TYPING: [string, number, (page: Page) => Promise<unknown>, string][] = [
  [
    'the reason of a refusal',
    50412,
    async (page) => {
      await page.getByTestId('btn_order_reject').click();
      await page.getByTestId('refuse_reason_6').click();
    },
    'input_refuse_reason',
  ],
  [
    "the customer's rating",
    50380,
    async (page) => {
      await page.getByTestId('btn_client_review_start').click();
      await page.getByTestId('review_stars_3').click();
    },
    'input_client_review_comment',
  ],
];
// Both cases run the same steps: `begin` brings up the field, and the text in it must survive
// whatever opens on top.
for (const [name, order, begin, field] of TYPING) {
  test(`whatever opens over ${name}, it is there again on the way back`, async ({ page }) => {
    await open(page);
    await openOrder(page, order);
    await begin(page);
    const input = page.getByTestId(field);
    await input.fill('The vase broke');

    // One that is late would open a sheet, which the way back closes first.
    const other = { event: 'order', orderUID: { id: 50409, type: ORDER.type } };
    // A message that nobody has tapped, and then a notice.
    for (const message of [{ data: other }, { notification: { data: other } }]) {
      await push(message);
      await expect(page.getByText(/№ ?50409/).last()).toBeVisible();
      // The field must be out of sight, not merely left behind the order, and hold its text again
      // after one step back.
      await expect(input).toBeHidden();
      await page.goBack();
      await expect(input).toHaveValue('The vase broke');
    }

    // The list can't lie over it.
    await push({ notification: { data: { event: 'orders' } } });
    // Going to the list would discard the text, so the app asks first. Cancelling keeps it; the
    // same notice is then sent again to take the other answer.
    await page.getByText('Cancel', { exact: true }).click();
    await expect(input).toHaveValue('The vase broke');
    await push({ notification: { data: { event: 'orders' } } });
    await page.getByText('Leave', { exact: true }).click();
    await expect.poll(() => shownScreen(page)).toBe('OrdersList');
  });
}

test('a photo or an explanation goes with its screen when a notice opens an order', async ({ page }) => {
  await open(page);
  // Opens an order over the current screen and returns. Its refusal sheet is opened on the way
  // because a click fails when something else lies over the button.
  const follow = async () => {
    await push({ notification: { data: { event: 'order', orderUID: ORDER } } });
    await page.getByTestId('btn_order_reject').click();
    await expect(page.getByTestId('refuse_reason_6')).toBeVisible();
    // Escape closes only the sheet, so the step back that follows leaves the order itself.
    await page.keyboard.press('Escape');
    await page.goBack();
  };
  await page.getByTestId('tab_Chats').click();
  await page.getByTestId('chat_row_1').click();
  control({ say: { chatId: 11, text: '/order-photo.jpg', isPicture: true } });
  await page.getByRole('button', { name: 'Photo', exact: true }).last().click();
  await expect(page.getByTestId('btn_image_close')).toBeVisible();
  await follow();
  // The photo has to be back on its screen for this button to be there at all.
  await page.getByTestId('btn_image_close').click();
  await page.goBack();

  await page.getByTestId('tab_Progress').click();
  await page.getByTestId('progress_tab_2').click();
  await page.getByText('Payout to the bank account').first().click();
  await expect(page.getByText('We have made a transfer')).toBeVisible();
  await follow();
  await expect(page.getByText('We have made a transfer')).toBeVisible();
});

for (const role of ['director', 'courier'] as const) {
  test(`a notice that started the app opens its order for a ${role}`, async ({ page }) => {
    // An init script runs before the page's own scripts, so the notice is in place when the app
    // first looks. It must be registered before the login loads the page.
    await page.addInitScript((orderUID) => {
      (window as unknown as Phone).__LAUNCH_NOTICE__ = { event: 'order', orderUID };
    }, ORDER);
    await login(page, role);
    await expect.poll(() => shownScreen(page)).toBe('Order');
  });
}

test('the notice about the chats leads to their list, also over an open chat', async ({ page }) => {
  await open(page);
  await push({ notification: { data: { event: 'chat', chatID: '11' } } });
  await expect.poll(() => shownScreen(page)).toBe('Chat');
  await push({ notification: { data: { event: 'chats' } } });
  await expect.poll(() => shownScreen(page)).toBe('ChatsList');
});

test('a phone registers until the marketplace has it, and a logout takes it off in any case', async ({
  page,
}) => {
  // Installed before the app starts, so that its timers run on this clock and the waits below pass
  // at once.
  await page.clock.install();
  // The first two attempts fail. The second comes within 30 seconds of the first, and the third,
  // within another 60, gets through.
  control({ next: { endpoint: 'manager/addFcmToken/', drop: true, times: 2 } });
  await open(page);
  await expect.poll(() => bodiesTo('manager/addFcmToken/').length).toBe(1);
  await page.clock.fastForward(30_000);
  await expect.poll(() => bodiesTo('manager/addFcmToken/').length).toBe(2);
  // Forgetting the two failed attempts makes the third the first in the list read below, and shows
  // that `order/` was asked for after the login.
  control({ forgetRequests: true });
  await page.clock.fastForward(60_000);
  // Nobody told of what has changed since the login.
  await expect.poll(() => control({}).requests.map(({ endpoint }) => endpoint)).toContain('order/');

  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByTestId('btn_menu_profile').click();
  await page.getByTestId('btn_logout').click();
  await page.getByText('Yes, log out').click();
  await page.getByTestId('btn_start_login').waitFor();
  const [{ fcm_token: token }] = bodiesTo('manager/addFcmToken/') as { fcm_token: string }[];
  expect(token).toMatch(/^browser/);
  // The logout must take off the very token that was registered, and do so once.
  expect(bodiesTo('manager/removeToken/')).toEqual([{ token }]);
});

test('a phone that the marketplace knows asks for its orders once at a start', async ({ page }) => {
  // The wait begins before the app opens, because the answer comes during the start and could
  // otherwise be overlooked.
  const isRegistered = takeAnswer(page, 'manager/addFcmToken/');
  await open(page);
  await isRegistered;
  // Counted only after the registration is answered, since that is the moment when a late one
  // makes the app read its orders again.
  expect(requestsTo('order/')).toHaveLength(1);
});

test('messages in front of the user bring the app up to date', async ({ page }) => {
  await open(page);
  await expect.poll(() => bodiesTo('manager/addFcmToken/').at(-1)?.fcm_token).toMatch(/^browser/);

  // A text that is no JSON is no reason to stop.
  await push({ data: { event: 'news', info: 'Roses are red' } });
  // Without a tap the user stays where they are.
  await push({ data: { event: 'chats' } });

  // Counted beforehand, because the start has its own reads of the shop; the message must add
  // exactly one.
  const fetches = requestsTo('shop/').length;
  await push({ data: { event: 'shop_parameters_change' } });
  await expect.poll(() => requestsTo('shop/').length).toBe(fetches + 1);

  await push({ data: { event: 'order_update', order_id: String(ORDER.id), order_type: ORDER.type } });
  await expect
    .poll(() => requestsTo('order/details/').at(-1)?.query)
    .toMatchObject({ order: String(ORDER.id), order_type: ORDER.type });
  // None of the messages above was tapped, so after all of them the user is still on the list.
  expect(await shownScreen(page)).toBe('OrdersList');
});

test('a new order is announced, opened from its notice, and left when it is withdrawn', async ({ page }) => {
  await open(page);
  // No list of the app holds this order, so its screen can't rely on data that is already there.
  await push({ data: { event: 'new_order', order_id: String(UNKNOWN_ORDER), type: 'order' } });
  const notice = page.getByTestId('phone_notice');
  await expect(notice).toContainText(`№${UNKNOWN_ORDER}`);
  await notice.click();
  await expect.poll(() => shownScreen(page)).toBe('Order');

  // Another order is withdrawn first: only a message about the order on screen may close it.
  await push({ data: { event: 'cancel', order_id: '7' } });
  expect(await shownScreen(page)).toBe('Order');
  await push({ data: { event: 'cancel', order_id: String(UNKNOWN_ORDER) } });
  await expect.poll(() => shownScreen(page)).toBe('OrdersList');
});

test('an order that a courier is given stands at once where it belongs in the list', async ({ page }) => {
  await open(page, 'courier');
  await expect(page.getByTestId('order_row_0')).toContainText('50386');
  // The change is made in the marketplace alone; the app learns of it through the message that
  // follows.
  recordOf(50385).courierId = recordOf(50386).courierId;
  await push({ data: { event: 'order_update', order_id: '50385', order_type: ORDER.type } });
  await expect(page.getByTestId('order_row_0')).toContainText('50385');
});

test('the marketplace learns where the device is, a kilometre at a time', async ({ page }) => {
  await open(page);
  const reports = () => bodiesTo('manager/saveLocation/').map(({ lat }) => lat);
  // The reports keep two seconds between them, and the first goes out with the start.
  const pause = () => page.waitForTimeout(2100);
  await expect.poll(reports).toHaveLength(1);
  await pause();
  // Only the latitude is moved in this test, which is why `reports` collects nothing else.
  await moveTo(page, 39.4, -0.3);
  await expect.poll(reports).toContain('39.4');
  await pause();
  // 0.001 degrees of latitude is about 111 metres, too little for a report. The next position is
  // about 2.6 kilometres from 39.4 and is reported with all its decimals.
  await moveTo(page, 39.401, -0.3);
  await moveTo(page, 39.423456789, -0.3);
  await expect.poll(reports).toContain('39.423456789');
  // Checked after the later report has arrived, so the short move had its chance to be sent.
  expect(reports()).not.toContain('39.401');
});

test('a delivery is followed also after another one lay over it, and through a lost report', async ({
  page,
}) => {
  await open(page, 'courier');
  await openOrder(page, 50386);
  const near = page.getByTestId('btn_delivery_near');
  await near.waitFor();
  await push({ data: { event: 'order', orderUID: { id: 50387, type: ORDER.type } } });
  await page.getByTestId('btn_order_delivery_start').waitFor();
  await page.goBack();
  await near.waitFor();
  // A count of zero asks for more than being hidden: the second order must be gone from the page,
  // not lie behind the first.
  await expect(page.getByText(/№ ?50387/)).toHaveCount(0);

  // The courier stays at that door: no other place will tell.
  control({ next: { endpoint: 'order/savePosition/', drop: true } });
  control({ forgetRequests: true });
  await moveTo(page, 39.48, -0.3);
  const isAtDoor = { order_id: '50386', lat: '39.48', lng: '-0.3' };
  // Two equal entries are expected: the report that was dropped and its repetition from the same
  // place.
  await expect
    .poll(() => bodiesTo('order/savePosition/'))
    .toEqual([expect.objectContaining(isAtDoor), expect.objectContaining(isAtDoor)]);
});

/**
 * `blocked` and `denied` are told apart on the phone but reported with the same value.
 */
const ANSWERS = [
  { answer: 'granted', reported: '2' },
  { answer: 'blocked', reported: '1' },
  { answer: 'denied', reported: '1' },
] as const;

for (const { answer, reported } of ANSWERS) {
  test(`notifications ${answer} at the first start are reported after the login`, async ({ page }) => {
    await page.goto('/');
    await expect(page.getByTestId('btn_banner_next')).toBeVisible();
    // The answer has to be in place before the app puts its question.
    await page.evaluate((said) => {
      (window as unknown as Phone).__permissions.answers = { notifications: said };
    }, answer);
    const question = page.getByTestId('btn_banner_notif');
    // The banners may change while they are being pressed, so the whole step is repeated with
    // short limits. Next is pressed only while the question isn't there yet.
    await expect(async () => {
      if (await question.isHidden()) await page.getByTestId('btn_banner_next').click({ timeout: 500 });
      await expect(question).toBeVisible({ timeout: 700 });
    }).toPass();
    await question.click();
    await expect(page.getByTestId('btn_start_login')).toBeVisible();
    // Before the login there is no account to report for, so the answer has to be kept until then.
    expect(requestsTo('manager/saveNotifStatus/')).toEqual([]);

    await page.getByTestId('btn_start_login').click();
    await page.getByTestId('input_login').fill(PHONES.director);
    await page.getByText('Get code via SMS').click();
    await page.getByTestId('input_smscode').fill('1234');
    await expect(page.getByRole('tab', { name: 'Orders' })).toBeVisible();
    await startAgain(page);
    // The list must hold a single entry although the app has been started again: an answer already
    // reported isn't sent twice.
    await expect
      .poll(() => bodiesTo('manager/saveNotifStatus/').map(({ status }) => status))
      .toEqual([reported]);
  });
}

test('the location is asked for at the login, and followed from the answer on', async ({ page }) => {
  await openLoggedOut(page);
  await page.getByTestId('btn_start_login').click();
  await page.getByTestId('input_login').fill(PHONES.director);
  await page.getByText('Get code via SMS').click();
  await page.getByTestId('input_smscode').fill('1234');
  // A report without a restart in between shows that following begins with the answer itself.
  await expect.poll(() => bodiesTo('manager/saveLocation/').length).toBeGreaterThan(0);
  expect(await page.evaluate(() => (window as unknown as Phone).__permissions.asked)).toContain(
    'locationAlways',
  );
});

test('a version that is served no longer gives way to the update page, which brings the new one', async ({
  page,
}) => {
  // Only the next check is answered this way, so the start after the update finds a version that
  // is served.
  control({ next: { endpoint: 'manager/checkAccess/', result: { is_deprecated_version: true } } });
  await login(page);
  await page.getByTestId('btn_update_app').click();
  await expect(page.getByTestId('order_row_0')).toBeVisible();
});

test('a new version is offered once, however often the connection breaks', async ({ page }) => {
  let checks = 0;
  await page.route('**/manager/checkAccess/**', async (route) => {
    const response = await route.fetch();
    const { result, ...answer } = await response.json();
    checks += 1;
    // Each check says that there is a new version, so only the app's own memory of the offer can
    // keep it from coming back.
    await route.fulfill({ json: { ...answer, result: { ...result, has_new_version: true } } });
  });
  await login(page);
  const offer = page.getByText('A new app version has been released');
  await expect(offer).toBeVisible();
  await page.getByText('Later', { exact: true }).click();
  control({ next: { endpoint: 'progress/', drop: true } });
  await page.getByTestId('tab_Progress').click();
  await pressUntilOnline(page);
  await expect(page.getByTestId('news_0')).toBeVisible();
  // Without a second check the offer would stay hidden for the wrong reason.
  await expect.poll(() => checks).toBeGreaterThan(1);
  await expect(offer).toBeHidden();
});

const sheetTitle = (page: Page, courier = false) =>
  page.getByText(courier ? 'Access to location services' : 'Enable notifications for new orders');

test('whoever grants notifications over the orders list hears of orders at once', async ({ page }) => {
  // An empty set of permissions means that none has been granted, which brings up the question.
  await open(page, 'director', {});
  await expect(sheetTitle(page)).toBeVisible();
  // Both requests expected below also belong to an ordinary start, so the earlier ones are
  // forgotten to leave only those that follow the grant.
  control({ forgetRequests: true });
  await page.getByText('Enable', { exact: true }).click();
  await expect(sheetTitle(page)).toBeHidden();
  // Nobody told of those that came before.
  await expect
    .poll(() => control({}).requests.map(({ endpoint }) => endpoint))
    .toEqual(expect.arrayContaining(['manager/addFcmToken/', 'order/']));
});

test('"Later" keeps the question away, also from the next start', async ({ page }) => {
  await open(page, 'director', {});
  await page.getByText('Later', { exact: true }).click();
  await expect(sheetTitle(page)).toBeHidden();
  // The reload has to wait until the time of the answer is stored. The pattern allows quotes and
  // backslashes because JSON kept inside JSON text is escaped.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toMatch(/lastCheck[\\":]+\d/);
  await page.reload();
  // Waiting for the loaded screen first keeps the check below from passing on an empty page.
  await expect(page.getByText('Shop open')).toBeVisible();
  await expect(sheetTitle(page)).toBeHidden();
});

test('a courier who ruled the location out is led to the settings', async ({ page }) => {
  await open(page, 'courier', { notifications: 'granted', locationAlways: 'blocked' });
  await expect(sheetTitle(page, true)).toBeVisible();
  await page.getByText('Go to Settings').click();
  await expect(sheetTitle(page, true)).toBeHidden();
  // The phone no longer puts a question that was ruled out for good, so the app must lead to the
  // settings without asking.
  expect(await page.evaluate(() => (window as unknown as Phone).__permissions.asked)).toEqual([]);
});

test('a shop near its limit of orders can take more', async ({ page }) => {
  shops[DEMO_SHOP].limits = 2;
  // On a slow phone the limit is known before the screens are there.
  const session = page.waitForResponse(/checkAccess/);
  // The script stays held until the access check is answered, which forces the order that a slow
  // phone would bring about by chance.
  await page.route(/registerApp-/, async (route) => {
    await session;
    await route.continue();
  });
  await open(page);
  const warning = page.getByText('You are approaching the order limit for today');
  await expect(warning).toBeVisible();
  await page.getByText('Ready to take on more').click();
  await expect(page.getByText('Your order limit has been increased by 5 orders')).toBeVisible();
  await expect(warning).toBeHidden();
});
