import type { GestureResponderEvent } from 'react-native';

import { isStrayTap } from './isStrayTap';

const at = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } }) as GestureResponderEvent;

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

it.each([
  ['the second half of a double tap on what has come meanwhile', 'b', 100, at(12, 10), true],
  ['another tap on the same button', 'a', 100, at(12, 10), false],
  ['a quick tap elsewhere', 'b', 100, at(90, 10), false],
  ['a tap after a pause', 'b', 400, at(12, 10), false],
])('%s', (_what, target, pause, event, isStray) => {
  jest.advanceTimersByTime(1000);
  isStrayTap(at(10, 10), 'a');
  jest.advanceTimersByTime(pause);
  expect(isStrayTap(event, target)).toBe(isStray);
});
