import { createSelector } from 'reselect';

import { getFinanceChosen, hasFinanceData } from '@/store/financeNew/selectors';
import { getRegistrationAddress, getShopAddressCity, getShopModeration } from '@/store/shop/selectors';
import type { RootState } from '@/store/types';

export type MissingStep = 'mainData' | 'finance';

const isRegistering = (state: RootState) => {
  const { wasModerationFetched, isModerationFetching } = getShopModeration(state);
  return !wasModerationFetched && !isModerationFetching;
};

const lacksMainData = (state: RootState) => isRegistering(state) && !getRegistrationAddress(state);

const lacksFinance = (state: RootState) =>
  isRegistering(state) &&
  Boolean(getShopAddressCity(state)) &&
  (!getFinanceChosen(state) || !hasFinanceData(state));

/** The steps that the shop still has to complete. An empty list means that it is registered. */
export const isShopRegistered = createSelector([lacksMainData, lacksFinance], (mainData, finance) => {
  const steps: MissingStep[] = [];
  if (mainData) steps.push('mainData');
  if (finance) steps.push('finance');
  return steps;
});
