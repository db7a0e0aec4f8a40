import { defineChange } from '@/store/changes/defineChange';
import {
  getSalesData,
  updateBonuses,
  updateCommission,
  updateOvanti,
} from '@/store/progress/progressActions';
import { getProgressSalesInfo, isProgressSceneFetching } from '@/store/progress/selectors';
import type { SalesDetails } from '@/store/progress/types';
import type { RootState } from '@/store/types';

/** What the shop pays and gives: each order is worked out by it. */
const settings = {
  read: getSalesData,
  isBeingRead: (state: RootState) => isProgressSceneFetching(state, 'sales'),
};

const definePercentage = (name: 'commission' | 'bonuses', send: typeof updateCommission) => {
  const record = ({ [name]: percentage }: SalesDetails) => percentage && { value: percentage.currentValue };
  return defineChange({
    ...settings,
    name,
    record,
    held: (state) => record(getProgressSalesInfo(state)),
    wish: (value: number) => ({ value }),
    send: (value) => send(value),
  });
};

export const commissionChange = definePercentage('commission', updateCommission);
export const bonusesChange = definePercentage('bonuses', updateBonuses);

const readParticipation = ({ ovanti }: SalesDetails) => ovanti && { isActive: ovanti.isActive };

/** Whether the shop takes part in the marketing programme. */
export const ovantiChange = defineChange({
  ...settings,
  name: 'marketing programme',
  record: readParticipation,
  held: (state) => readParticipation(getProgressSalesInfo(state)),
  wish: (isActive: boolean) => ({ isActive }),
  send: (isActive) => updateOvanti(isActive),
});
