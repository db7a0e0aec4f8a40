import { createNewsMiddleware } from '@/core/request/newsMiddleware';
import type { Turn } from '@/core/store/types';

/** Plays the answers, and tells which of them led to one more look. */
function play(...turns: (Pick<Turn, 'asked' | 'answered' | 'isOfChange'> & { isGone?: boolean })[]) {
  const lookAnew = jest.fn(() => () => undefined);
  const store = { dispatch: jest.fn(), getState: jest.fn() };
  const pass = createNewsMiddleware(lookAnew)(store)((action) => action);
  return turns.map(({ isGone, ...turn }) => {
    lookAnew.mockClear();
    pass({ type: 'news', turn, news: { of: 'order', ids: () => [7], isGone } });
    return lookAnew.mock.calls.length > 0;
  });
}

test('an order that left and came back is read once more when a change was done while it was being read', () => {
  const gone = { asked: 2, answered: 2, isOfChange: true, isGone: true };
  const change = { asked: 1, answered: 4, isOfChange: true };
  const read = { asked: 3, answered: 5 };
  expect(play(gone, change, read)).toEqual([false, false, true]);
  expect(play(gone, read)).toEqual([false, false]);
});

test('what is gone for good is not looked for, also when a later look was answered before', () => {
  const read = { asked: 2, answered: 3 };
  const gone = { asked: 1, answered: 4, isOfChange: true, isGone: true };
  expect(play(read, gone)).toEqual([false, false]);
});
