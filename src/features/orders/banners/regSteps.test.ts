import { isStepDone, REG_STEPS } from './regSteps';

test.each([
  ['mainData', 0],
  ['finance', 1],
  ['scheduleWeek', 3],
  ['deliveryZones', 4],
  ['', 5],
  ['somethingNew', 1],
])('with the active step "%s" the first %i are done', (active, count) => {
  const done = REG_STEPS.map(({ key }) => isStepDone(key, active));
  expect(done).toEqual(REG_STEPS.map((_, index) => index < count));
});
