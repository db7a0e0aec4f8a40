import { createSelector } from 'reselect';

import { withoutRemoved } from '@/core/store/removal';
import type { RootState } from '@/store/types';

export const getFinanceAccount = (state: RootState) => state.financeNew.account.value;
export const getFinanceAccountBasic = (state: RootState) => state.financeNew.account.basicValue;
export const getFinanceAccountExtendedFields = (state: RootState) => state.financeNew.account.extendedFields;
export const getFinanceAccountAutocompleteData = (state: RootState) => state.financeNew.account.autocomplete;
export const getFinanceAccountUpdateStatus = (state: RootState) => state.financeNew.account.updateStatus;
export const getFinanceAccountFetchStatus = (state: RootState) => state.financeNew.account.fetchStatus;

/** Whether the shop has entered the requisites of a bank account. */
export const hasFinanceAccount = (state: RootState): boolean => {
  const { legal_name: name, legal_address: address, rs } = getFinanceAccount(state);
  return Boolean(name || address || rs);
};

export const getFinanceCard = (state: RootState) => state.financeNew.card.value;
export const getFinanceCardHasReachedLimit = (state: RootState) => state.financeNew.card.hasReachedLimit;
export const getFinanceCardStatus = (state: RootState) => state.financeNew.card.status;
export const getFinancePaypal = (state: RootState) => state.financeNew.paypal.value;
export const getFinancePaypalStatus = (state: RootState) => state.financeNew.paypal.status;
export const getFinanceChosen = (state: RootState) => state.financeNew.chosen;

const EMPTY_VALUES: unknown[] = ['', 0, false, null];

/** Whether any way to be paid has been entered. Requisites of another country may lack a field: that counts too. */
export const hasFinanceData = (state: RootState): boolean => {
  const { legal_name: name, face } = getFinanceAccount(state);
  const values = [getFinancePaypal(state), getFinanceCard(state), name, face];
  // A self-employed person in Russia is asked for neither of these two names.
  return hasFinanceAccount(state) || values.some((value) => !EMPTY_VALUES.includes(value));
};

export const getFinanceDetails = (state: RootState) => state.financeNew.details;
export const getFinanceHistory = (state: RootState) => state.financeNew.history;
/** Whether days of the history are on their way. */
export const isFinanceHistoryFetching = (state: RootState) => state.financeNew.historyFetchStatus.isLoading;
export const isFinanceHistoryMissing = (state: RootState) => !!state.financeNew.historyFetchStatus.isMissing;
export const getFinanceRestrictionData = (state: RootState) => state.financeNew.restriction;
export const getFinancePaymentTypes = (state: RootState) => state.financeNew.paymentTypes;
export const getEuPartnershipCountries = (state: RootState) => state.financeNew.euPartnershipCountries;
export const getFinanceBRBanksList = (state: RootState) => state.financeNew.brBankList.items;
export const isFinanceBRBanksListFetching = (state: RootState) =>
  state.financeNew.brBankList.fetchStatus.isLoading;
export const getFinanceBRAddressAutocomplete = (state: RootState) =>
  state.financeNew.brAddressAutocomplete.items;
export const isFinanceBRAddressAutocompleteFetching = (state: RootState) =>
  state.financeNew.brAddressAutocomplete.fetchStatus.isLoading;

export const getRuSEData = (state: RootState) => state.financeNew.ruSelfemployed;
export const isFinanceRuSEDataFetching = (state: RootState) => getRuSEData(state).fetchStatus.isLoading;
export const getRuSETicketPageData = (state: RootState) => getRuSEData(state).ticketPage;
export const getRuSENotifList = createSelector(
  [(state: RootState) => getRuSEData(state).notif],
  withoutRemoved,
);
export const getRuSENotifItem = (state: RootState, id?: string | number) =>
  getRuSENotifList(state).find((notice) => notice.notification_id === id);
export const getRuSENotifUnreadCount = (state: RootState) => getRuSEData(state).notifUnread;
export const isRuSENotifListFetching = (state: RootState) => getRuSEData(state).notifFetchStatus.isLoading;
export const getRuSENotifUpdateStatus = (state: RootState) => getRuSEData(state).notifUpdateStatus.isLoading;
export const shouldRuSEUseNewFlow = (state: RootState) => getRuSEData(state).shouldUseNewFlow;
