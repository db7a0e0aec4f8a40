import { describePercentages } from './describePercentages';

const RANGE = { currentValue: 10, minValue: 5, maxValue: 30 };

test.each([
  ['takes part', { isActive: true, isSwitchDisabled: false }, 'free', 'free'],
  ['takes part and can’t choose', { isActive: true, isSwitchDisabled: true }, 'locked', 'locked'],
  ['doesn’t take part', { isActive: false, isSwitchDisabled: false }, 'none', 'free'],
  ['doesn’t take part and can’t choose', { isActive: false, isSwitchDisabled: true }, 'none', 'locked'],
])('what a shop may change that %s', (_name, ovanti, fee, given) => {
  const { commission, bonuses } = describePercentages({ ovanti, commission: RANGE, bonuses: RANGE });
  expect([commission?.steps, bonuses?.steps]).toEqual([fee, given]);
});
