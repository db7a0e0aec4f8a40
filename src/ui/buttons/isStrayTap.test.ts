import type { GestureResponderEvent } from 'react-native';

import { isStrayTap } from './isStrayTap';

const at = (pageX: number, pageY: number, timestamp: number) =>
  ({ nativeEvent: { pageX, pageY, timestamp } }) as GestureResponderEvent;

/** The cases follow each other at a distance. */
let start = 0;

it.each([
  ['the second half of a double tap on what has come meanwhile', 'b', 100, [12, 10], true],
  ['another tap on the same button', 'a', 100, [12, 10], false],
  ['a quick tap elsewhere', 'b', 100, [90, 10], false],
  ['a tap after a pause', 'b', 400, [12, 10], false],
])('%s', (_what, target, pause, [x, y], isStray) => {
  start += 1000;
  isStrayTap(at(10, 10, start), 'a');
  expect(isStrayTap(at(x, y, start + pause), target)).toBe(isStray);
});
