import { createReducer, createSubmitReducer, on, onDone, onFailed, take } from '@/core/store/reducerToolkit';
import { record, text } from '@/core/answers/readers';
import { defineRequest, telling } from '@/core/request/defineRequest';
import type { AppAction } from '@/core/store/types';

const answer = (result: unknown) => ({ type: 'a_FULFILLED', payload: { data: { result } } });

test('an action without a handler keeps the very same state', () => {
  const state = { a: 1 };
  const reduce = createReducer(state, { a: () => ({ a: 2 }) });
  expect(reduce(state, { type: 'b' })).toBe(state);
  expect(reduce(state, { type: 'constructor' })).toBe(state);
  expect(reduce(undefined, { type: 'a' })).toEqual({ a: 2 });
});

const IDLE = { isFetching: false, hasError: false, isSuccessful: false };

test.each([
  ['two types in one record', ['a_PENDING', 'b_FULFILLED'], { ...IDLE, isSuccessful: true }],
  ['a failure after a success', ['a_FULFILLED', 'a_PENDING', 'a_REJECTED'], { ...IDLE, hasError: true }],
  ['a reset', ['a_REJECTED', 'reset'], IDLE],
  ['no answer leaves it under way', ['a_PENDING', 'a_SERVER_GONE'], { ...IDLE, isFetching: true }],
  ['an extra handler gives way to the status', ['b_REJECTED'], { ...IDLE, hasError: true }],
  ['an extra field stays', ['extra', 'a_PENDING'], { ...IDLE, isFetching: true, field: 1 }],
])('the state of a submit: %s', (_, types, expected) => {
  const reduce = createSubmitReducer(
    ['a', 'b'],
    { b_REJECTED: () => IDLE, extra: (state) => ({ ...state, field: 1 }) },
    'reset',
  );
  const end = types.reduce<typeof IDLE | undefined>((state, type) => reduce(state, { type }), undefined);
  expect(end).toEqual(expected);
});

const name = defineRequest('name', record({ name: text }), { meta: telling<{ id: number }>() });
const done = (result?: unknown) => ({ ...answer(result), type: 'name_FULFILLED', meta: { id: 7 } });

test.each<[string, AppAction, string]>([
  ['what the answer says', done({ name: 'Rose' }), 'Rose 7'],
  ['nothing from one that says nothing', done({}), 'old'],
  ['nothing from one without a result', done(), 'old'],
  ['the refusal', { type: 'name_REJECTED', payload: { data: { errors: [{ msg: 'No' }] } } }, 'No'],
])('a slice takes %s', (_, action, expected) => {
  const reduce = createReducer(
    'old',
    take(name, (result, { id }) => result.name && `${result.name} ${id}`),
    onFailed(name, (state, error) => error?.msg ?? state),
  );
  expect(reduce(undefined, action)).toBe(expected);
});

test('tables that name the same request act one after another', () => {
  const reduce = createReducer(
    1,
    onDone(name, (state) => state + 1),
    on(name, (state) => state * 10),
  );
  expect([reduce(1, done({})), reduce(1, done())]).toEqual([20, 2]);
});
