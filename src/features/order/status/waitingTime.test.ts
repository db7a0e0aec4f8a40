import { getFreeWaiting, getPaidWaiting, MINUTE } from './waitingTime';

test.each([
  [125_900, '2:05'],
  [61_000, '1:01'],
  [900, '0:00'],
  [-5000, '0:00'],
])('with %i ms left free waiting shows %s', (left, text) => {
  expect(getFreeWaiting(1e12, 1e12 + left)).toBe(text);
});

test.each([
  [0, 120, '0:00', 0],
  [65, 120, '1:05', 650],
  [90, 120, '1:30', 900],
  [500, 30, '0:30', 300],
  // The device's clock is behind the server's.
  [-3, 30, '0:00', 0],
])('%i minutes of at most %i paid ones show %s and cost %i', (waited, max, time, cost) => {
  const start = 1e12;
  const waiting = { start, max: start + max * MINUTE, perMinute: 10 };
  expect(getPaidWaiting(start + waited * MINUTE, waiting)).toEqual({ time, cost });
});
