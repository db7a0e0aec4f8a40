import { routeTable, type Route } from '@/app/navigation/routeTable';
import type { OpenWith, RouteName, RouteParamsOf } from '@/core/navigation/routes';

import { moments } from '../e2e/drill/moments';
import { login, openLoggedOut } from '../e2e/journey';
import type { Phone } from './createPhone';
import { control, expect, test } from './test';

const NONSENSE = /Something went wrong|\bNaN\b|undefined|Invalid Date|\[object /;

const order = (id: number) => ({ orderUID: { id, type: 'crm' } });

const PHOTO = { path: 'file:///app/photo.jpg', mime: 'image/jpeg', size: 1, width: 1, height: 1 };

/** What the demo shop has to show on each route that has to be told; a route that needs no parameters isn't here. */
const SHOWN: {
  [Name in RouteName as undefined extends RouteParamsOf[Name] ? never : Name]: RouteParamsOf[Name][];
} = {
  Code: [{ phone: '34611000003', type: 'login' }],
  // In each of its states.
  Order: [50416, 50407, 50409, 50412, 50385, 50390, 50414].map(order),
  ClientReview: [{ ...order(50412), userID: 1 }],
  CourierQvReview: [order(50390)],
  DelayForm: [order(50407)],
  QvCourierPosition: [order(50390)],
  QRScanner: [{ ...order(50409), mode: 'set' }],
  Chat: [{ id: 1 }, { id: 11 }],
  Dispute: [{ id: 31 }],
  SupportTicket: [{ type: 0 }],
  PhotoForm: [{ chatID: 11, photo: PHOTO }],
  Faq: [{ id: 102 }],
  AdviceArticle: [{ id: 102 }],
  ProductItemRent: [{ id: 1 }],
  DistributionItemRent: [{ id: 1 }],
  ProductNew: [{ productID: 5008 }],
  NewProductDuration: [{ range_type_id: 103 }],
  NewProductEditForm: [{ productID: 5008 }],
  RuSelfemployedNotifItem: [{ id: 704 }],
  MerchOrderItem: [{ id: 317 }],
};

/** What a courier finds is less. */
const COURIER_ORDERS = [50382, 50386, 50376].map(order);

/** They lead on at once, or need somebody who is logged in. */
const PASSED: RouteName[] = ['Loading', 'RegistrationFinance', 'RegistrationStaffForm', 'Exit'];

/** Every request whose answer a screen waits for goes wrong in the drill. For these nobody waits. */
const DRILLED = new Set([
  ...moments.flatMap(({ endpoints }) => endpoints),
  ...['chat/token/', 'chat/setManagerOffline/', 'fnsNotification/ackNotifications/'],
  ...[
    'manager/addFcmToken/',
    'manager/saveGeoStatus/',
    'manager/saveNotifStatus/',
    'manager/updatedDocuments/',
  ],
]);

const screensOf = (route: Route): RouteName[] =>
  route.screen ? [route.name as RouteName] : (route.routes ?? []).flatMap(screensOf);

/** Opens every screen below a route, and tells what is wrong with them. */
async function walk(phone: Phone, route: Route, shown: Partial<Record<RouteName, unknown[]>> = SHOWN) {
  const faults: string[] = [];
  // From there its own screens are the nearest ones of their names.
  await phone.open(route.name as 'Main');
  for (const name of screensOf(route).filter((one) => !PASSED.includes(one))) {
    for (const params of shown[name] ?? [undefined]) {
      await phone.open(name, ...([params] as OpenWith<typeof name>));
      const text = phone.text();
      const isWell = phone.route() === name && text && !NONSENSE.test(text);
      if (!isWell) faults.push(`${name} ${JSON.stringify(params)} showed ${phone.route()}: ${text}`);
      faults.push(...phone.complaints.splice(0).map((complaint) => `${name}: ${complaint}`));
    }
  }
  for (const endpoint of new Set(control({}).requests.map((request) => request.endpoint))) {
    if (!DRILLED.has(endpoint)) faults.push(`e2e/drill/moments.ts has no way to what ${endpoint} shows`);
  }
  return faults;
}

const tabsOf = (root: RouteName) => routeTable.routes?.find(({ name }) => name === root)?.routes ?? [];

// A florist's tabs are some of the director's.
for (const tab of tabsOf('Main')) {
  test(`a director's screens of ${tab.name}`, async ({ page, phone }) => {
    await login(page);
    await page.getByTestId('order_row_0').waitFor();
    expect(await walk(phone, tab)).toEqual([]);
  });
}

test("a courier's screens", async ({ page, phone }) => {
  await login(page, 'courier');
  await page.getByTestId('order_row_0').waitFor();
  for (const tab of tabsOf('CourierMain')) {
    expect(await walk(phone, tab, { ...SHOWN, Order: COURIER_ORDERS })).toEqual([]);
  }
});

test('the screens before the tabs', async ({ page, phone }) => {
  await openLoggedOut(page);
  await page.getByTestId('btn_start_login').waitFor();
  for (const route of tabsOf('NotMain')) expect(await walk(phone, route)).toEqual([]);
});
