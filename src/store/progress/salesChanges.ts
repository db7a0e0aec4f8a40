import { defineChange } from '@/store/changes/defineChange';
import {
  getSalesData,
  updateBonuses,
  updateCommission,
  updateOvanti,
} from '@/store/progress/progressActions';
import { isProgressSceneFetching } from '@/store/progress/selectors';
import type { RootState } from '@/store/types';

/** What the shop agrees to pay: the app must not show another percentage than the marketplace takes. */
const salesSettings = {
  read: getSalesData,
  isBeingRead: (state: RootState) => isProgressSceneFetching(state, 'sales'),
};

export const commissionChange = defineChange({
  name: 'commission',
  send: updateCommission,
  mark: (value: number) => value,
  find: ({ commission }, value) => commission && Number(commission.currentValue) === value,
  ...salesSettings,
});

export const bonusesChange = defineChange({
  name: 'bonuses',
  send: updateBonuses,
  mark: (value: number) => value,
  find: ({ bonuses }, value) => bonuses && Number(bonuses.currentValue) === value,
  ...salesSettings,
});

export const ovantiChange = defineChange({
  name: 'Ovanti',
  send: updateOvanti,
  mark: (isActive: boolean) => isActive,
  find: ({ ovanti }, isActive) => ovanti && Boolean(ovanti.isActive) === isActive,
  ...salesSettings,
});
