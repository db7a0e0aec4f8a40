import { act, renderHook } from '@testing-library/react-native';

import { useAttempts } from './useAttempts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('a lost picture is asked for three more times, ever later', () => {
  const { result } = renderHook(() => useAttempts('rose.jpg'));
  const counts = [3, 10, 40, 600].map((pause) => {
    act(() => result.current.fail());
    wait(pause - 1);
    const early = result.current.attempt;
    wait(1);
    return [early, result.current.attempt];
  });
  expect(counts).toEqual([
    [0, 1],
    [1, 2],
    [2, 3],
    [3, 3],
  ]);
});

test('a place that shows another picture by now forgets the lost one', () => {
  const { result, rerender } = renderHook(({ uri }: { uri: string }) => useAttempts(uri), {
    initialProps: { uri: 'rose.jpg' },
  });
  act(() => result.current.fail());
  rerender({ uri: 'tulip.jpg' });
  wait(600);
  expect(result.current.attempt).toBe(0);
});
