import {
  createExtractor,
  createReducer,
  createStateUpdaterAndRename,
  createSubmitReducer,
  updateStateWithApiData,
} from '@/core/store/reducerToolkit';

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

test.each([
  ['a value in the depths', ['a', 0, 'b'], { a: [{ b: 5 }] }, 5],
  ['an empty text', ['a'], { a: '' }, ''],
  ['a path that ends early', ['a', 'b', 'c'], { a: null }, 'old'],
  ['not a number', ['a'], { a: NaN }, 'old'],
  ['no result', ['a'], null, 'old'],
  ['the whole result', [], { a: 1 }, { a: 1 }],
  ['a missing whole result', [], 0, null],
])('an extractor takes %s', (_, path, result, expected) => {
  expect(createExtractor<unknown>(path)('old', answer(result))).toEqual(expected);
});

test('nothing to update keeps the very same state', () => {
  const state = { a: 1 };
  expect(updateStateWithApiData<typeof state>(() => ({}))(state, answer({}))).toBe(state);
  expect(updateStateWithApiData<typeof state>(() => null)(state, answer({}))).toBe(state);
});

test('renaming leaves out what the source lacks', () => {
  const rename = createStateUpdaterAndRename<object>({ a: 'b', c: '', d: 'e' }, { f: 1 } as object);
  expect(rename({}, { a: undefined, c: 0 })).toStrictEqual({ b: undefined, c: 0, f: 1 });
});
