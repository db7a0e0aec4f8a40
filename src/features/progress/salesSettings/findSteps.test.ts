import { findSteps } from './findSteps';

test.each([
  [4, undefined, 5],
  [5, undefined, 6],
  [6, 5, 7],
  [29, 28, 30],
  [30, 29, undefined],
  [31, 30, undefined],
])('between 5%% and 30%%, %i%% leads to %s and %s', (value, less, more) => {
  expect(findSteps(value, { minValue: 5, maxValue: 30 })).toEqual({ less, more });
});
