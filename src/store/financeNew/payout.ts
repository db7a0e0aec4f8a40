import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { defineChange, type Ending } from '@/store/changes/defineChange';
import { tellFailure } from '@/core/request/tellFailure';
import { CARD_LIMIT_REACHED } from '@/store/financeNew/cardLimitReached';
import { cleanWithdrawLimitError, fetchAll, withdrawSum } from '@/store/financeNew/financeActions';
import { getFinanceAccountFetchStatus } from '@/store/financeNew/selectors';
import { hasNewEntry, hasNewest, isPayout, listEntries } from '@/store/financeNew/historyEntries';
import { tellSeen } from '@/store/net/tellSeen';
import type { AppThunk } from '@/store/types';
import { forget } from '@/store/unfinished/unfinishedWork';

/** The sum that is being typed. */
export const PAYOUT_WORK = 'payout';

export const tellPaid = (leave?: () => void) =>
  dialogs.alert(
    t('finance.withdraw_send_title'),
    t('finance.withdraw_send_desc'),
    [{ text: t('common.ok'), onPress: leave }],
    { onDismiss: leave },
  );

/** For a user who is elsewhere by then. */
const tell = (ending: Ending): AppThunk => {
  return (dispatch) => {
    if (ending.status === 'done') return dispatch(tellSeen(() => tellPaid()));
    if (ending.status === 'notDone') return dispatch(tellSeen(() => tellFailure(ending.reason)));
    // The next withdrawal begins anew; of any other refusal the request itself has told.
    if (ending.error.code !== CARD_LIMIT_REACHED) return;
    dispatch(cleanWithdrawLimitError());
    tellFailure(ending.error.msg);
  };
};

/** A payout of the shop's balance: never sent twice, and called sent only when it is. */
export const payout = defineChange({
  name: 'payout',
  send: (sum: string) => withdrawSum(sum),
  mark: (sum) => sum,
  read: () => fetchAll(true),
  isBeingRead: (state) => getFinanceAccountFetchStatus(state).isLoading,
  note: ({ history }, sum) => listEntries(history, sum, isPayout),
  find: ({ history }, sum, before) =>
    hasNewEntry(before, listEntries(history, sum, isPayout)) || (hasNewest(history) ? false : null),
  isKept: true,
  after:
    ({ status }) =>
    (dispatch) =>
      void (status === 'done' && dispatch(forget(PAYOUT_WORK))),
  tell,
});
