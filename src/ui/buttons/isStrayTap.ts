import { Platform, type GestureResponderEvent } from 'react-native';

interface Tap {
  target: string;
  time: number;
  x: number;
  y: number;
}

/** Two taps within this time and distance are one double tap. */
const PAUSE = 300;
const NEAR = 24;

let last: Tap | undefined;

const isSecondOfTwo = (event: GestureResponderEvent, before: Tap, now: Tap) =>
  now.time - before.time < PAUSE &&
  // A browser knows by itself which clicks belong together.
  (Platform.OS === 'web'
    ? (event.nativeEvent as unknown as MouseEvent).detail === 2
    : Math.hypot(now.x - before.x, now.y - before.y) < NEAR);

/**
 * Whether a press is the second half of a double tap that began on something else: the first half has opened another
 * screen, and what now lies below the finger wasn't meant.
 */
export function isStrayTap(event: GestureResponderEvent | undefined, target: string): boolean {
  if (!event?.nativeEvent) return false;
  const { pageX: x, pageY: y, timestamp } = event.nativeEvent;
  // When the finger came: a phone that is busy opening a screen hears of it later.
  const time = timestamp ?? (event.nativeEvent as unknown as MouseEvent).timeStamp;
  const before = last;
  last = { target, time, x, y };
  return !!before && before.target !== target && isSecondOfTwo(event, before, last);
}
