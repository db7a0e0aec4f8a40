import { canAskForPayout, readPayout } from './payoutRules';

test.each([
  ['0.01', false, true],
  ['0.00', false, false],
  [undefined, false, false],
  ['-5.00', false, false],
  ['120.00', true, false],
])('with %s on the account, paid on fixed days: %s, a payout can be asked for: %s', (...rule) => {
  const [balance, isActive, canAsk] = rule;
  expect(canAskForPayout({ balance }, { isActive })).toBe(canAsk);
});

test.each([
  ['500', 500, '500', false],
  ['500,01', 500, undefined, true],
  ['1000', 0, '1000', false],
  ['1000', undefined, '1000', false],
  ['0,01', 500, '0.01', false],
  ['0', 500, undefined, false],
  ['-5', 500, undefined, false],
  ['', 500, undefined, false],
])('"%s" with a limit of %s asks for %s, too much: %s', (text, limit, sum, isTooMuch) =>
  expect(readPayout(text, limit)).toEqual({ sum, isTooMuch }),
);
