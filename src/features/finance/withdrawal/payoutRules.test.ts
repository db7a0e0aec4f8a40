import { canAskForPayout, isOverLimit, isPayable } from './payoutRules';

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
  ['500', 500, 'paid'],
  ['500.01', 500, 'too much'],
  ['1000', 0, 'paid'],
  ['1000', undefined, 'paid'],
  ['0.01', 500, 'paid'],
  ['-5', 500, 'no sum'],
  [undefined, 500, 'no sum'],
])('%s with a limit of %s is %s', (sum, limit, verdict) =>
  expect([isPayable(sum, limit), isOverLimit(sum, limit)]).toEqual([
    verdict === 'paid',
    verdict === 'too much',
  ]),
);
