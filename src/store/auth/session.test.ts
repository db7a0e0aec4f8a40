import { NavigationService } from '@/core/navigation/NavigationService';
import { TABS_NEWS } from '@/core/store/actionTypes';
import * as sessionActions from '@/store/auth/sessionActions';
import { stopChatsClient } from '@/store/chats/chatsClientActions';
import type { AppStore } from '@/store/createAppStore';
import * as registrationActions from '@/store/registration/registrationActions';
import { fetch } from '@/store/shop/shopActions';
import { getShopID } from '@/store/shop/selectors';
import { getSmsErrorMsg } from '@/store/smsConfirmation/selectors';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';
import { until } from '@/test/until';

import { phoneOf } from '../../../marketplace/phoneOf';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const { check, login, logout } = sessionActions;
const PHONE = '34 600 000 001';
const ENDED = { id: 0, token: '', isLoggedIn: false, isFetching: false };

const authOf = (store: AppStore) => store.getState().auth;

const countOf = async (endpoint: string) =>
  (await marketplace.control({})).filter((request) => request.endpoint === endpoint).length;

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  await marketplace.start();
});
afterAll(marketplace.stop);
afterEach(() => marketplace.control({ reset: true }));

test('the phone number reaches the server as it was typed', async () => {
  await openShop('+34 (600) 000&code=1#001');
  const request = await marketplace.received('manager/login/');
  expect(request?.query).toMatchObject({ phone: '+34 (600) 000&code=1#001', code: '1234' });
});

test('a second code waits for the first one, and is not sent once that opened the session', async () => {
  const store = await openShop();
  await store.dispatch(logout());
  await marketplace.control({ forgetRequests: true, next: { endpoint: 'manager/login/', delay: 100 } });
  const first = store.dispatch(login(PHONE, '1234'));
  await Promise.all([first, store.dispatch(login(PHONE, '0000'))]);
  expect(authOf(store)).toMatchObject({ id: 101, isLoggedIn: true });
  expect(await countOf('manager/login/')).toBe(1);
});

test('of the codes typed meanwhile the newest is sent when the first was wrong', async () => {
  const store = await openShop();
  await store.dispatch(logout());
  await marketplace.control({ forgetRequests: true, next: { endpoint: 'manager/login/', delay: 100 } });
  const codes = ['0000', '1111', '1234'].map((code) => store.dispatch(login(PHONE, code)));
  await Promise.all(codes);
  expect(authOf(store)).toMatchObject({ id: 101, isLoggedIn: true });
  expect(await countOf('manager/login/')).toBe(2);
});

test.each([
  ['a lost session is given up', { refuse: { code: 10 } }, ENDED, 'online'],
  ['an error status makes no difference to that', { refuse: { code: 10 }, http: 401 }, ENDED, 'online'],
  [
    'a server that broke says nothing of the session',
    { refuse: {}, http: 500 },
    { id: 101, isFetching: false },
    'offline',
  ],
  ['a session that nobody could confirm stays', { drop: true }, { id: 101, isFetching: false }, 'offline'],
  [
    'a page in between is no answer',
    { body: 'Log in to the Wi-Fi' },
    { id: 101, isFetching: false },
    'offline',
  ],
])('%s', async (_, answer, auth, net) => {
  const store = await openShop();
  await marketplace.control({ next: { endpoint: 'manager/checkAccess/', ...answer } });
  await store.dispatch(check());
  expect(authOf(store)).toMatchObject(auth);
  expect(store.getState().net).toEqual({ status: net, action: { action: 'check', params: [] } });
});

test.each([
  ['login', 'manager/login/', () => login(PHONE, '1234')],
  ['registration', 'shop/register2/', () => registrationActions.submitCode('34 611 222 333', '1234')],
])('a %s without network ends and says so, and the app is not offline', async (_, endpoint, send) => {
  const store = await openShop();
  await store.dispatch(logout());
  await marketplace.control({ next: { endpoint, drop: true } });
  await store.dispatch(send());
  expect(authOf(store)).toMatchObject(ENDED);
  expect(getSmsErrorMsg(store.getState())).toBe('Something went wrong, try later');
  expect(store.getState().net.status).toBe('online');
});

test('a late word on a former session says nothing of the one that another tab has opened since', async () => {
  const { id, token } = authOf(await openShop(phoneOf('florist')));
  const store = await openShop();
  await marketplace.control({
    next: { endpoint: 'manager/checkAccess/', hold: true, refuse: { code: 10 } },
  });
  const checking = store.dispatch(check());
  await until(() => marketplace.received('manager/checkAccess/'));
  const auth = { ...authOf(store), id, token, isLoggedIn: false };
  store.dispatch({ type: TABS_NEWS, payload: { slices: { auth }, hasMoved: true } });
  await marketplace.control({ release: 'manager/checkAccess/' });
  await checking;
  expect(authOf(store)).toMatchObject({ id, token, isLoggedIn: true, isFetching: false });
});

test.each([
  ['in a former session', false],
  ['between two sessions', true],
])('a late refusal of what was asked for %s sends nobody away from the next one', async (_, isBetween) => {
  const store = await openShop();
  if (isBetween) await store.dispatch(logout());
  await marketplace.control({ next: { endpoint: 'shop/', hold: true, refuse: { code: 10 } } });
  const asking = store.dispatch(fetch());
  await until(() => marketplace.received('shop/'));
  await marketplace.control({ endSessions: true });
  await store.dispatch(login(PHONE, '1234'));
  const navigate = jest.spyOn(NavigationService, 'navigate');
  await marketplace.control({ release: 'shop/' });
  await asking;
  expect(navigate).not.toHaveBeenCalledWith('NotMain');
});

test('an answer without a session ends the request', async () => {
  const store = await openShop();
  await store.dispatch(logout());
  await marketplace.control({ next: { endpoint: 'manager/login/', result: { shop: {} } } });
  await store.dispatch(login(PHONE, '1234'));
  expect(authOf(store)).toMatchObject(ENDED);
});

test('a registration opens a shop of its own', async () => {
  const store = await openShop();
  await store.dispatch(logout());
  await store.dispatch(registrationActions.submitCode('+34 611 222 333', '1234'));
  expect(authOf(store).isLoggedIn).toBe(true);
  expect(getShopID(store.getState())).toBeGreaterThan(2);
  const request = await marketplace.received('shop/register2/');
  expect(request?.body).toMatchObject({ type: 'lazy', phone: '34611222333', code: '1234', recreate: '0' });
  expect(Object.keys(request?.query ?? {})).toEqual(['lang', 'app', 'partner_id', 'hash']);
});

test('a logout that the server refused keeps the session', async () => {
  const store = await openShop();
  await marketplace.control({ next: { endpoint: 'manager/removeToken/', refuse: {} } });
  await store.dispatch(logout());
  expect(authOf(store)).toMatchObject({ id: 101, isLoggedIn: true, isLoggedOut: false });
  // The live chats went on with the session.
  stopChatsClient();
});
