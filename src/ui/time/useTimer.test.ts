import { act, renderHook } from '@testing-library/react-native';

import { useDebounce } from './useDebounce';
import { useTimer } from './useTimer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('two owners of one timer name leave each other alone, and each takes its timer along', () => {
  const [first, second] = [renderHook(() => useTimer('copied')), renderHook(() => useTimer('copied'))];
  const done = jest.fn();
  first.result.current.startTimeout(1500, () => done('first'));
  second.result.current.startTimeout(1500, () => done('second'));
  first.unmount();
  jest.advanceTimersByTime(1500);
  expect(done.mock.calls).toEqual([['second']]);
});

test('debounced work runs once, as it is by then, with what was said last', () => {
  const work = jest.fn();
  const { result, rerender } = renderHook(
    ({ city }: { city: string }) => useDebounce((street: string) => work(city, street), 700),
    { initialProps: { city: 'Riga' } },
  );
  const ask = result.current;
  ask('Br');
  jest.advanceTimersByTime(600);
  ask('Brivibas');
  act(() => rerender({ city: 'Liepaja' }));
  jest.advanceTimersByTime(699);
  expect(work).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(work.mock.calls).toEqual([['Liepaja', 'Brivibas']]);
  expect(result.current).toBe(ask);
});
