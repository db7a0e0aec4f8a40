import { hasPenalty, isReasonGiven, REASON } from './refusalRules';

test.each([
  [0, 'The vase broke', false],
  [REASON.NO_FLOWERS, '', true],
  [REASON.ANOTHER, 'ill', false],
  [REASON.ANOTHER, 'late', true],
])('reason %p with the words "%s" refuses an order: %p', (reason, text, isGiven) => {
  expect(isReasonGiven(reason, text)).toBe(isGiven);
});

test.each([
  [undefined, false],
  ['', false],
  [0, false],
  ['0.00', false],
  ['0.01', true],
  [1, true],
  ['5 %', true],
])('a penalty of %p costs something: %p', (penalty, isCostly) => {
  expect(hasPenalty(penalty)).toBe(isCostly);
});
