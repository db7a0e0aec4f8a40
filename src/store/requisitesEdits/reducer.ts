import {
  FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY,
  FINANCE_ACCOUNT_FORGET_EDITS,
  FINANCE_ACCOUNT_SET,
} from '@/core/store/actionTypes';
import { createReducer, onDone } from '@/core/store/reducerToolkit';
import { requisites } from '@/store/financeNew/financeRequests';
import type { FinanceAccount, FinanceAccountValue } from '@/store/financeNew/types';

const NO_EDITS: FinanceAccount = {};

/**
 * Requisites that were changed and not saved yet. They outlive every new reading of the account, the form's screen, and
 * the app itself, which a phone may end during a call.
 */
export const requisitesEdits = createReducer<FinanceAccount>(
  NO_EDITS,
  onDone(requisites, () => NO_EDITS),
  {
    [FINANCE_ACCOUNT_SET]: (state, { payload }) => {
      const { key, value } = payload as { key: string; value: FinanceAccountValue };
      return { ...state, [key]: value };
    },
    [FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY]: (state, { payload }) => ({
      ...state,
      ...(payload as { data: FinanceAccount }).data,
    }),
    [FINANCE_ACCOUNT_FORGET_EDITS]: () => NO_EDITS,
  },
);
