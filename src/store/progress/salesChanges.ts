import { defineChange } from '@/store/changes/defineChange';
import {
  getSalesData,
  updateBonuses,
  updateCommission,
  updateOvanti,
} from '@/store/progress/progressActions';
import { isProgressSceneFetching } from '@/store/progress/selectors';
import type { RootState } from '@/store/types';

/** What the shop pays and gives: each order is worked out by it. */
const settings = {
  read: getSalesData,
  isBeingRead: (state: RootState) => isProgressSceneFetching(state, 'sales'),
};

const definePercentage = (name: 'commission' | 'bonuses', send: typeof updateCommission) =>
  defineChange({
    name,
    send,
    mark: (value: number) => value,
    find: ({ [name]: percentage }, value) => (percentage ? percentage.currentValue === value : null),
    ...settings,
  });

export const commissionChange = definePercentage('commission', updateCommission);
export const bonusesChange = definePercentage('bonuses', updateBonuses);

/** Whether the shop takes part in the marketing programme. */
export const ovantiChange = defineChange({
  name: 'marketing programme',
  send: updateOvanti,
  mark: (isActive: boolean) => isActive,
  find: ({ ovanti }, isActive) => (ovanti ? ovanti.isActive === isActive : null),
  ...settings,
});
