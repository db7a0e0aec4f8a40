import { Centrifuge } from 'centrifuge';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebSocket } from 'ws';

import type { ControlOrder } from './control';
import { createMarketplace } from './server';
import { sign } from './signature';

let server: Server;
let origin: string;

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  server = createMarketplace();
  await new Promise<void>((resolve) => server.listen(0, resolve));
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

afterEach(() => control({ reset: true }));

const ask = async (path: string, query: string, init?: RequestInit) => {
  const response = await fetch(`${origin}/${path}?${query}&hash=${sign(query)}`, init);
  return response.json();
};

const control = async (order: ControlOrder) => {
  const response = await fetch(`${origin}/control/`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(order),
  });
  return response.json();
};

const login = async (phone = '34600000003') => {
  const { result } = await ask('api2/manager/login/', `phone=${phone}&code=1234&partner_id=1017`);
  return `m_id=${result.m_id}&token=${result.token}`;
};

// Digests made with md5sum from texts put together by hand, so that the app's own signing,
// which follows the same rules, is checked against something else than itself.
test.each([
  ['values in the order of their keys', 'b=2&a=1&B=3', '5a65210f6309121337e350bc14708e54'],
  ['a key before the longer ones', 'lang=y&m_id=0&l=x', '1e6774465e279bc81030de271c309d8c'],
  ['decoded values', 'q=%C3%A9+b%ZZ%FF', '6376c784f56530992eb6e45b77de8303'],
  ['lists as nothing', 'z=7&ids[0]=5&ids%5B1%5D=6&a=1', 'c3cdcd3f5c9e2de335c7ffbbdf6f8685'],
])('signs: %s', (_, query, digest) => expect(sign(query)).toBe(digest));

test.each([
  ['a browser', 'Mozilla/5.0', 'image/svg+xml'],
  ['a phone', 'okhttp/4.9.2', 'image/png'],
])('%s gets pictures that it can draw', async (_, agent, type) => {
  const { headers } = await fetch(`${origin}/pictures/cake-1.svg`, { headers: { 'user-agent': agent } });
  expect(headers.get('content-type')).toBe(type);
});

test('refuses a query that was changed after signing', async () => {
  const query = 'lang=en&partner_id=1017';
  const response = await fetch(`${origin}/shopapp/setting/init/?${query}&x=1&hash=${sign(query)}`);
  expect(await response.json()).toMatchObject({ status: 0 });
  expect(await ask('shopapp/setting/init/', query)).toMatchObject({
    status: 1,
    result: { chats: { websocketUrl: `${origin.replace('http', 'ws')}/live` } },
  });
});

test('a session lasts until it is ended', async () => {
  const session = await login('34600000006');
  const check = () => ask('api2/manager/checkAccess/', session, { method: 'POST' });
  expect(await check()).toMatchObject({ status: 1, result: { role: '6' } });
  await control({ endSessions: true });
  expect(await check()).toMatchObject({ status: 0, errors: [{ code: 10 }] });
});

test.each([
  ['+34600000003', { role: '3', currency: 'EUR', shop: { country: 87, city: 'Valencia' } }, '34'],
  ['79160000004', { role: '4', currency: 'RUB', shop: { country: 1, city: 'Москва' } }, '7'],
  ['77010000007', { role: '7', currency: 'KZT', shop: { country: 4, city: 'Алматы' } }, '77'],
  ['375290000003', { role: '3', currency: 'BYN', shop: { country: 3, city: 'Минск' } }, '375'],
  ['12120000006', { role: '6', currency: 'USD', shop: { city: 'New York' } }, '1'],
  ['81300000003', { role: '3', currency: 'EUR', shop: { country: 87 } }, '34'],
])('the number %s opens the shop of its country', async (phone, session, callingCode) => {
  const { result } = await ask('api2/manager/login/', `code=1234&partner_id=1017&phone=${phone}`);
  expect(result).toMatchObject(session);
  const orders = await ask('api2/order/', `m_id=${result.m_id}&token=${result.token}`);
  const [first] = orders.result.items;
  expect(first).toMatchObject({ currency: session.currency, city_name: result.shop.city });
  const id = `order=${first.id}&contactType=1`;
  const customer = await ask(
    'shopapp/order/getContactPhone/',
    `${id}&m_id=${result.m_id}&token=${result.token}`,
  );
  expect(customer.result).toMatch(new RegExp(`^${callingCode}\\d{9,11}$`));
});

test('an uploaded photo can be looked at', async () => {
  const form = new FormData();
  form.append('name', 'Olivia');
  form.append('photo', new Blob(['picture'], { type: 'image/png' }), 'photo');
  const { result } = await ask('api2/manager/update/', await login(), { method: 'POST', body: form });
  expect(result.name).toBe('Olivia');
  expect(await (await fetch(result.photo)).text()).toBe('picture');
});

test('live events reach the shop that subscribed', async () => {
  const { result } = await ask('shopapp/chat/token/', await login());
  const client = new Centrifuge(`${origin.replace('http', 'ws')}/live`, {
    token: result.token,
    websocket: WebSocket,
  });
  const subscription = client.newSubscription(result.channelName);
  const received = new Promise((resolve) => {
    subscription.on('publication', ({ data }) => resolve(data));
  });
  subscription.subscribe();
  client.connect();
  await subscription.ready(3000);
  await control({ publish: { shopId: 2, event: 'for-another-shop' } });
  await control({ publish: { event: 'chat-archive', payload: { chat_id: 5 } } });
  expect(await received).toMatchObject({ event: 'chat-archive', payload: { chat_id: 5 } });
  client.disconnect();
});

test('answers can be planned, held back and taken away', async () => {
  const endpoint = 'setting/init/';
  const settings = () => ask(`shopapp/${endpoint}`, 'lang=en');

  await control({ next: { endpoint, refuse: { code: 7, msg: 'No' } } });
  expect(await settings()).toMatchObject({ status: 0, errors: [{ code: 7, msg: 'No' }] });
  expect(await settings()).toMatchObject({ status: 1 });

  await control({ next: { endpoint, hold: true } });
  let isAnswered = false;
  const held = settings().then(() => (isAnswered = true));
  while ((await control({})).requests.length < 3) await new Promise((resolve) => setTimeout(resolve, 5));
  expect(isAnswered).toBe(false);
  await control({ release: endpoint });
  await held;

  await control({ gone: true });
  await expect(settings()).rejects.toThrow();
  const { requests } = await control({ gone: false });
  expect(requests).toHaveLength(3);
  expect(await settings()).toMatchObject({ status: 1 });
});

test('a customer doubts a settled dispute once, then it is closed', async () => {
  const session = await login();
  const report = (step: string, more = '') =>
    ask(`shopapp/dispute/${step}/`, `${session}&orderID=50357${more}`, { method: 'POST' });
  const readDispute = async () =>
    (await ask('shopapp/chat/info/', `${session}&chat_id=33`)).result.dispute as Record<string, string>;
  const waitFor = async (field: string, value: string) => {
    while ((await readDispute())[field] !== value) await new Promise((resolve) => setTimeout(resolve, 50));
  };
  expect(await report('shopDelivered')).toMatchObject({ status: 0 });
  expect(await report('shopDecision', '&decision=1')).toMatchObject({ status: 1 });
  await report('shopDelivered');
  expect(await readDispute()).toMatchObject({ shop_agreed: '1', deliver: '1', closed: '0' });
  await waitFor('client_solved', '2');
  await report('shopDelivered');
  await waitFor('closed', '1');
  expect(await report('shopSolved')).toMatchObject({ status: 0 });
}, 15_000);

test('an order to the marketplace is paid on the page that the app opens', async () => {
  const query = `${await login('79160000003')}&merch_order_id=317`;
  const check = async () => (await ask('shopapp/merch/getPaymentStatus/', query)).result;
  const { isPaid, redirectUrl } = await check();
  expect(isPaid).toBe(false);
  expect(await (await fetch(redirectUrl)).text()).toContain('Pay</button>');
  await fetch(redirectUrl, { method: 'POST' });
  expect(await check()).toEqual({ isPaid: true, redirectUrl: '' });
});

test('an order’s own time is offered with the others of its day', async () => {
  const session = await login();
  const { result } = await ask('api2/order/details/', `${session}&id=50410`);
  const date = result.data.dt_from.slice(0, 10).split('-').reverse().join(' ');
  const query = `${session}&order_id=50410&date=${date.replaceAll(' ', '+')}`;
  const { intervals } = (await ask('api2/order/deliveryIntervals/', query, { method: 'POST' })).result;
  const own = { from: result.data.dt_from, to: result.data.dt_to };
  expect(intervals).toContainEqual(expect.objectContaining(own));
});

test('who was to deliver an order has no part in it once the marketplace searches', async () => {
  const query = `${await login()}&order=50416`;
  const post = (endpoint: string, more: string) =>
    ask(`api2/order/${endpoint}/`, `${query}&${more}`, { method: 'POST' });
  const appointed = await post('appointCourier', 'courier_id=103');
  expect(appointed.result.order.data.courier).toMatchObject({ id: 103 });
  const searched = await post('updateStatus', 'status=2&qv_delivery_using=true');
  expect(searched.result.data.courier).toBeUndefined();
});
