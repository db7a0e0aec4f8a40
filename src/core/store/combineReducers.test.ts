import { combineReducers, type Reducer } from '@/core/store/combineReducers';
import { createReducer } from '@/core/store/reducerToolkit';

const count = createReducer(0, { add: (state) => state + 1 });
const names = createReducer<string[]>([], { add: (state) => state, name: (state) => [...state, 'new'] });
const last: Reducer<string> = (_state, { type }) => type;

const reduce = combineReducers({
  shop: combineReducers({ count, names }),
  other: combineReducers({ count }),
});

describe('Reducers made into one', () => {
  it('change the parts that an action concerns, and leave the others the very same', () => {
    const start = reduce(undefined, { type: 'begin' });
    expect(start).toEqual({ shop: { count: 0, names: [] }, other: { count: 0 } });

    const named = reduce(start, { type: 'name' });
    expect(named).toEqual({ ...start, shop: { count: 0, names: ['new'] } });
    expect(named.other).toBe(start.other);
    expect(reduce(named, { type: 'unknown' })).toBe(named);
  });

  it('fill in what a stored state lacks, and drop what no part knows, with any action', () => {
    reduce(undefined, { type: 'begin' });
    const stored = { shop: { count: 7 }, other: { count: 1 }, former: true };
    expect(reduce(stored as never, { type: 'unknown' })).toEqual({
      shop: { count: 7, names: [] },
      other: { count: 1 },
    });
  });

  it('ask a part that names no types about each action, however deep it lies', () => {
    const deep = combineReducers({ inner: combineReducers({ last, count }), count });
    const start = deep(undefined, { type: 'begin' });
    expect(deep(start, { type: 'unknown' })).toEqual({ inner: { last: 'unknown', count: 0 }, count: 0 });
    expect(deep(start, { type: 'add' })).toEqual({ inner: { last: 'add', count: 1 }, count: 1 });
  });
});
