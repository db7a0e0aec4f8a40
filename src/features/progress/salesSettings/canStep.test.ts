import { canStep } from './canStep';

test.each([
  [4, false, true],
  [5, false, true],
  [6, true, true],
  [29, true, true],
  [30, true, false],
  [31, true, false],
])('between 5%% and 30%%, %i%% may become less: %s, more: %s', (value, less, more) => {
  const bounds = { minValue: 5, maxValue: 30 };
  expect([canStep(value, -1, bounds), canStep(value, 1, bounds)]).toEqual([less, more]);
});
