import type { MapCamera } from '../types';
import { createMapHand } from './createMapHand';
import { toFlat, toPoint, toScreen } from './projection';

const HOME: MapCamera = { latitude: 39.47, longitude: -0.376, zoom: 15 };

function takeMap() {
  const rests: MapCamera[] = [];
  const hand = createMapHand(HOME, { onMove: () => undefined, onRest: (camera) => rests.push(camera) });
  return { hand, rests };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('what a finger holds follows it, and the middle is told once the map rests', () => {
  const { hand, rests } = takeMap();
  const held = toPoint({ ...hand.getCamera() });
  hand.press(1, { x: 0, y: 0 });
  for (const x of [20, 40, 60]) hand.drag(1, { x, y: x / 2 });
  jest.advanceTimersByTime(100);
  expect(rests).toEqual([]);
  hand.release(1);
  jest.advanceTimersByTime(1000);
  expect(rests).toHaveLength(1);
  const shown = toScreen(toFlat(held), hand.getCamera());
  expect([shown.x, shown.y].map(Math.round)).toEqual([60, 30]);
});

test('a tap moves nothing and is told to nobody', () => {
  const { hand, rests } = takeMap();
  hand.press(1, { x: 5, y: 5 });
  expect(hand.drag(1, { x: 8, y: 7 })).toBe(false);
  hand.release(1);
  jest.advanceTimersByTime(1000);
  expect(rests).toEqual([]);
  expect(hand.wasDragged()).toBe(false);
});

test('two fingers twice as far apart bring the map one zoom nearer', () => {
  const { hand } = takeMap();
  hand.press(1, { x: -50, y: 0 });
  hand.press(2, { x: 50, y: 0 });
  hand.drag(1, { x: -100, y: 0 });
  hand.drag(2, { x: 100, y: 0 });
  expect(hand.getCamera().zoom).toBeCloseTo(16);
  expect(toPoint(hand.getCamera()).longitude).toBeCloseTo(HOME.longitude, 5);
});

test('a map that is sent somewhere arrives there, the short way round the world', () => {
  const { hand, rests } = takeMap();
  hand.moveTo({ latitude: -17.7, longitude: 178, zoom: 9 }, 0);
  jest.advanceTimersByTime(10);
  hand.moveTo({ latitude: -13.8, longitude: -172, zoom: 9 }, 300);
  jest.advanceTimersByTime(1000);
  const [, last] = rests;
  expect(last.latitude).toBeCloseTo(-13.8);
  expect(last.longitude).toBeCloseTo(-172);
});
