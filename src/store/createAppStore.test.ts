import {
  INITIAL_BANNER_VIEWED,
  PERMISSIONS_NOTIF_UPDATE,
  VORLY_SKIP_ORDERS_BANNER,
} from '@/core/store/actionTypes';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { isAuthReady } from '@/store/auth/selectors';
import { createAppStore, type AppStore } from '@/store/createAppStore';
import { accountSet, requisitesOf } from '@/store/financeNew/financeActions';
import { sliceReducers } from '@/store/sliceReducers';
import { getTouched } from '@/store/unfinished/unfinishedWork';

jest.mock('@/platform/storage', () => {
  const items = new Map<string, string>();
  return {
    storage: {
      getItem: jest.fn(async (key: string) => items.get(key) ?? null),
      setItem: jest.fn(async (key: string, value: string) => void items.set(key, value)),
      removeItem: jest.fn(async (key: string) => void items.delete(key)),
    },
  };
});
jest.mock('@/platform/secureStorage', () => {
  const items = new Map<string, string>();
  return {
    secureStorage: {
      getItem: jest.fn(async (key: string) => items.get(key) ?? null),
      setItem: jest.fn(async (key: string, value: string) => void items.set(key, value)),
      removeItem: jest.fn(async (key: string) => void items.delete(key)),
    },
  };
});

// The engine writes one slice a turn. On a busy machine time passes without turns, so they are counted.
async function soon() {
  for (let turn = 0; turn < 30; turn++) await new Promise((resolve) => setTimeout(resolve, 1));
}

async function open() {
  const store = createAppStore(sliceReducers);
  while (!isAuthReady(store.getState())) await soon();
  return store;
}

const write = (slices: Record<string, unknown>) =>
  storage.setItem(
    'root',
    JSON.stringify(
      Object.fromEntries(Object.entries(slices).map(([key, value]) => [key, JSON.stringify(value)])),
    ),
  );

const written = async () => (await storage.getItem('root')) ?? '';

beforeEach(async () => {
  // The last test's store may still be writing.
  await soon();
  await storage.removeItem('root');
  await secureStorage.removeItem('session.token');
  jest.clearAllMocks();
});

const SESSION = {
  type: 'auth/LOGIN_FULFILLED',
  payload: {
    config: {},
    data: { status: 1, result: { m_id: '7', token: 'SECRET', role: '3', shop: { id: 1 } } },
  },
};

test('a first start is ready with nothing restored', async () => {
  const { auth } = (await open()).getState();
  expect(auth).toMatchObject({ isReady: true, id: 0, token: '', isLoggedIn: false });
});

test('a session outlives the process, but not as confirmed, and its token only in the secure storage', async () => {
  const first = await open();
  first.dispatch(SESSION);
  first.dispatch({ type: INITIAL_BANNER_VIEWED });
  await soon();
  expect(await written()).toContain('isInitialBannerViewed');
  expect(await written()).not.toContain('SECRET');

  const { auth } = (await open()).getState();
  expect(auth).toMatchObject({ id: 7, token: 'SECRET', isLoggedIn: false, isInitialBannerViewed: true });
});

test('a token that an older version wrote beside the rest still counts', async () => {
  await write({ auth: { id: 7, token: 'old' } });
  expect((await open()).getState().auth.token).toBe('old');
});

test.each([1, 9])('a secure storage that can’t be read %i times changes nothing', async (times) => {
  (await open()).dispatch(SESSION);
  await soon();
  for (let time = 0; time < times; time++) {
    jest.mocked(secureStorage.getItem).mockRejectedValueOnce(new Error('locked'));
  }
  const second = await open();
  const { token } = second.getState().auth;
  expect(token).toBe(times === 1 ? 'SECRET' : '');
  // What the start does without a token.
  if (!token) second.dispatch({ type: 'auth/CHECK_REJECTED', payload: { config: {}, data: { status: 0 } } });
  second.dispatch({ type: VORLY_SKIP_ORDERS_BANNER });
  await soon();
  while ((await secureStorage.getItem('session.token').catch(() => 'locked')) === 'locked');

  const { auth, vorly } = (await open()).getState();
  expect(auth).toMatchObject({ id: 7, token: 'SECRET' });
  expect(vorly.skipOrdersBanner).toBe(true);
});

test('a logout ends the kept session, and a new installation one of an earlier', async () => {
  const first = await open();
  first.dispatch(SESSION);
  await soon();
  first.dispatch({ type: 'auth/LOGOUT_FULFILLED', payload: SESSION.payload });
  await soon();
  expect(await secureStorage.getItem('session.token')).toBeNull();

  await secureStorage.setItem('session.token', 'stale');
  await storage.removeItem('root');
  (await open()).dispatch({ type: VORLY_SKIP_ORDERS_BANNER });
  await soon();
  expect(await secureStorage.getItem('session.token')).toBeNull();
});

const readTyped = (store: AppStore) => getTouched(store.getState(), requisitesOf());

test('half-filled requisites outlive the process, and wait for their user through a logout', async () => {
  const first = await open();
  first.dispatch(SESSION);
  first.dispatch(accountSet('rs', '40702810'));
  await soon();
  const second = await open();
  expect(readTyped(second)).toEqual({ rs: { was: '', now: '40702810' } });
  second.dispatch({ type: 'auth/LOGOUT_FULFILLED', payload: SESSION.payload });
  await soon();
  const third = await open();
  expect(readTyped(third)).toEqual({});
  third.dispatch(SESSION);
  expect(readTyped(third)).toEqual({ rs: { was: '', now: '40702810' } });
});

test('without a secure storage everything else is kept', async () => {
  jest.mocked(secureStorage.setItem).mockRejectedValueOnce(new Error('locked'));
  const store = await open();
  store.dispatch(SESSION);
  store.dispatch({ type: VORLY_SKIP_ORDERS_BANNER });
  await soon();
  expect(await written()).toContain('skipOrdersBanner');
});

test.each([
  ['can’t be read', () => jest.mocked(storage.getItem).mockRejectedValueOnce(new Error('broken'))],
  ['holds nonsense', () => storage.setItem('root', '{"auth":')],
])('the app starts with a storage that %s', async (_, spoil) => {
  await spoil();
  expect((await open()).getState().auth).toMatchObject({ isReady: true, id: 0 });
});

test('odd entries cost neither the session nor what was typed', async () => {
  const text = { was: '', now: 'Hello' };
  const unfinished = { '7/0': { 'chat/1': { text, odd: null }, 'item/1': null }, odd: 1 };
  await write({ auth: { id: 7, token: 'old' }, changes: { odd: null }, late: null, unfinished });
  const state = (await open()).getState();
  expect(state).toMatchObject({ auth: { id: 7, token: 'old', isReady: true }, changes: {}, late: [] });
  expect(state.unfinished).toEqual({ '7/0': { 'chat/1': { text } } });
});

test('an app that was ended on its way to another branch leaves it to the marketplace where it is', async () => {
  await write({ auth: { id: 7, token: 'old' }, workplace: -2 });
  expect((await open()).getState().workplace).toBe(0);
});

test('a closed banner stays closed, permissions are asked for anew', async () => {
  await write({
    vorly: { skipOrdersBanner: true, link: 'x' },
    permissions: {
      notif: { status: 'granted', lastCheck: 5, isSkipped: true, reportedStatus: 1, bannerShowed: true },
      geo: { status: 'granted', isSkipped: true, reportedStatus: 2 },
    },
  });
  const { vorly, permissions } = (await open()).getState();
  expect(vorly).toEqual({ skipOrdersBanner: true, link: 'x' });
  expect(permissions).toEqual({
    notif: { status: '', lastCheck: 5, isSkipped: false, reportedStatus: 1, bannerShowed: true },
    geo: { status: '', isSkipped: false, reportedStatus: 2 },
  });
});

test('permissions stored before anything was known about them do not replace this run’s', async () => {
  await write({ permissions: {} });
  expect((await open()).getState().permissions.notif.status).toBe('');
});

test('nothing is written before the stored state has been read', async () => {
  let release = () => {};
  jest
    .mocked(storage.getItem)
    .mockImplementationOnce(() => new Promise((resolve) => (release = () => resolve(null))));
  const store = createAppStore(sliceReducers);
  store.dispatch({ type: PERMISSIONS_NOTIF_UPDATE, payload: { status: 'granted' } });
  await soon();
  expect(storage.setItem).not.toHaveBeenCalled();
  expect(isAuthReady(store.getState())).toBe(false);
  release();
  await soon();
  expect(isAuthReady(store.getState())).toBe(true);
});
