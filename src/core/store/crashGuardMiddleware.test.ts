import { applyMiddleware, createStore, type Reducer } from 'redux';

import { crashGuardMiddleware } from '@/core/store/crashGuardMiddleware';
import { asMiddleware, type AppAction } from '@/core/store/types';
import { FB_SERVICES } from '@/platform/services';

const broken = new Error('no courier');

function openStore() {
  const reducer = (state: unknown[] = [], action: AppAction) => {
    if (action.type === 'plain' || action.type.endsWith('_FULFILLED')) throw broken;
    return action.type.startsWith('@@') ? state : [...state, action];
  };
  return createStore(reducer as unknown as Reducer, applyMiddleware(asMiddleware(crashGuardMiddleware)));
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => undefined));
afterEach(() => jest.restoreAllMocks());

test('an answer that can’t be taken in counts as a failed one', () => {
  const record = jest.spyOn(FB_SERVICES.crashlytics, 'recordError');
  const attribute = jest.spyOn(FB_SERVICES.crashlytics, 'setAttribute');
  const store = openStore();
  const answer = {
    type: 'orders/FETCH_FULFILLED',
    payload: { data: { token: 'SECRET' } },
    meta: { page: 1 },
  };
  store.dispatch(answer);
  expect(store.getState()).toEqual([{ ...answer, type: 'orders/FETCH_REJECTED' }]);
  expect(record).toHaveBeenCalledTimes(1);
  expect(attribute).toHaveBeenCalledWith('error', 'no courier');
  expect(JSON.stringify(attribute.mock.calls)).not.toContain('SECRET');
});

test('any other action changes nothing and gives its caller the exception', () => {
  const store = openStore();
  expect(store.dispatch({ type: 'plain' })).toBe(broken);
  expect(store.getState()).toEqual([]);
});
