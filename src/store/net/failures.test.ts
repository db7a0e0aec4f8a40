import { applyMiddleware, createStore, type Reducer } from 'redux';
import { thunk } from 'redux-thunk';

import { AUTH_CHECK, AUTH_LOGIN, NET_STATUS, SHOP_FETCH } from '@/core/store/actionTypes';
import { NavigationService } from '@/core/navigation/NavigationService';
import { apiErrorMiddleware } from '@/core/request/apiErrorMiddleware';
import { createNetStatusMiddleware } from '@/core/request/netStatusMiddleware';
import { createPromiseMiddleware } from '@/core/request/promiseMiddleware';
import { reportError } from '@/core/request/reportError';
import { asMiddleware, type AppAction } from '@/core/store/types';
import { net, type NetState } from '@/store/net/reducer';

jest.mock('@/core/request/reportError', () => ({ reportError: jest.fn() }));

const report = reportError as jest.Mock;
const navigate = jest.fn();
const check = { type: 'a check' };

function openStore() {
  const actions: AppAction[] = [];
  const reducer = ((state: NetState | undefined, action: AppAction) => {
    actions.push(action);
    return net(state, action);
  }) as unknown as Reducer<NetState>;
  const store = createStore(
    reducer,
    applyMiddleware(
      thunk,
      asMiddleware(apiErrorMiddleware),
      asMiddleware(
        createNetStatusMiddleware(
          (state: NetState) => state.status,
          () => (dispatch) => dispatch(check),
        ),
      ),
      asMiddleware(createPromiseMiddleware(() => 1)),
    ),
  );
  const run = async (type: string, payload: Promise<unknown>, meta?: AppAction['meta']) => {
    actions.length = 0;
    await Promise.resolve(store.dispatch({ type, payload, meta })).catch(() => undefined);
    return actions.filter((action) => action.type !== NET_STATUS);
  };
  return { store, run };
}

beforeEach(() => {
  report.mockClear();
  navigate.mockClear();
  NavigationService.setTopLevelNavigator({ navigate, goBack: jest.fn(), getCurrentRouteName: () => 'Order' });
});

const config = { method: 'post', url: 'https://api.example/api2/shop/?a=1&token=tok&hash=abc' };
const refusal = (errors?: unknown[], sentBy: object = config) =>
  Promise.resolve({ config: sentBy, data: { status: 0, errors } });

test.each([
  ['no errors', SHOP_FETCH, refusal(), null, false],
  ['an empty list of errors', SHOP_FETCH, refusal([]), null, false],
  [
    'an error',
    SHOP_FETCH,
    refusal([{ code: 1 }]),
    'POST https://api.example/api2/shop/?a=1&token=&hash=',
    false,
  ],
  ['an error of a direct request', SHOP_FETCH, refusal([{ code: 1 }], {}), `${SHOP_FETCH}_FULFILLED`, false],
  ['a lost session, hidden', SHOP_FETCH, refusal([{ code: 10, hideError: true }]), null, true],
  ['a lost session at the check', AUTH_CHECK, refusal([{ code: 10 }], {}), null, false],
  ['a lost session at login', AUTH_LOGIN, refusal([{ code: 10 }], {}), `${AUTH_LOGIN}_FULFILLED`, true],
])('a refusal with %s ends rejected', async (_, type, payload, reported, leaves) => {
  const { run } = openStore();
  const [pending, result] = await run(type, payload);
  expect(pending.type).toBe(`${type}_PENDING`);
  expect(result).toMatchObject({ type: `${type}_REJECTED`, payload: await payload });
  expect(report.mock.calls.map(([{ request }]) => request)).toEqual(reported ? [reported] : []);
  expect(navigate.mock.calls).toEqual(leaves ? [['NotMain']] : []);
});

const failure = (more: object) => Promise.reject({ config, message: 'Request failed', ...more });
const retry = { action: 'login' as const, params: ['34', '1234'] };
const CHECK = { action: 'check', params: [] };

test.each([
  ['no answer', failure({ message: 'Network Error' }), 'offline'],
  ['an unknown address', failure({ response: { status: 404 } }), 'online'],
  ['a server in between that is broken', failure({ response: { status: 502 } }), 'online'],
  ['a refusal', refusal(), 'online'],
  ['a failure that says only what was asked', Promise.reject({ config }), 'unknown'],
  ['nothing', Promise.reject(undefined), 'unknown'],
])('after %s the app is %s', async (_, payload, status) => {
  const { store, run } = openStore();
  const results = await run(SHOP_FETCH, payload as Promise<unknown>);
  expect(results.map(({ type }) => type)).toEqual([`${SHOP_FETCH}_PENDING`, `${SHOP_FETCH}_REJECTED`]);
  expect(store.getState()).toEqual({ status, action: CHECK });
});

test('a server that breaks over one request is asked whether it answers at all', async () => {
  const { store, run } = openStore();
  const broken = () => failure({ response: { status: 500 } });
  const typesOf = async (...request: Parameters<typeof run>) =>
    (await run(...request)).map(({ type }) => type);
  expect(await typesOf(SHOP_FETCH, broken())).toEqual([
    `${SHOP_FETCH}_PENDING`,
    `${SHOP_FETCH}_REJECTED`,
    check.type,
  ]);
  expect(store.getState().status).toBe('unknown');

  const isCheck = { retry: { action: 'check' as const, params: [] } };
  expect(await typesOf(AUTH_CHECK, broken(), isCheck)).toEqual([
    `${AUTH_CHECK}_PENDING`,
    `${AUTH_CHECK}_SERVER_GONE`,
  ]);
  expect(store.getState().status).toBe('offline');
  expect(await typesOf(SHOP_FETCH, broken())).not.toContain(check.type);
});

test('a repeatable request that got no answer is kept for the first failure, and its action is bare', async () => {
  const { store, run } = openStore();
  const [, gone] = await run(AUTH_LOGIN, failure({ message: 'Network Error' }), { retry });
  expect(gone).toEqual({ type: `${AUTH_LOGIN}_SERVER_GONE` });
  await run(AUTH_CHECK, failure({ message: 'Network Error' }), { retry: { action: 'check', params: [] } });
  expect(store.getState()).toEqual({ status: 'offline', action: retry });

  await run(SHOP_FETCH, failure({ response: { status: 404 } }));
  expect(store.getState()).toEqual({ status: 'online', action: retry });
});

test('a promise without a value gives an action without a payload', async () => {
  const [, result] = await openStore().run(SHOP_FETCH, Promise.resolve(null));
  expect(result).toEqual({ type: `${SHOP_FETCH}_FULFILLED`, turn: { asked: 1, answered: 2 } });
});
