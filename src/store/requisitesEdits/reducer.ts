import {
  FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY,
  FINANCE_ACCOUNT_FORGET_EDITS,
  FINANCE_ACCOUNT_SET,
} from '@/core/store/actionTypes';
import { createReducer, onDone } from '@/core/store/reducerToolkit';
import { requisites } from '@/store/financeNew/financeRequests';
import type { FinanceAccount, FinanceAccountValue } from '@/store/financeNew/types';

/** By the form of business: what was typed for one isn't sent with another. */
type Edits = Record<string, FinanceAccount>;

const NO_EDITS: Edits = {};

const add = (state: Edits, form: string, fields: FinanceAccount): Edits => ({
  ...state,
  [form]: { ...state[form], ...fields },
});

/**
 * Requisites that were changed and not saved yet. They outlive every new reading of the account, the form's screen, and
 * the app itself, which a phone may end during a call.
 */
export const requisitesEdits = createReducer<Edits>(
  NO_EDITS,
  onDone(requisites, () => NO_EDITS),
  {
    [FINANCE_ACCOUNT_SET]: (state, { payload }) => {
      const { key, value, form } = payload as { key: string; value: FinanceAccountValue; form: string };
      return add(state, form, { [key]: value });
    },
    [FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY]: (state, { payload }) => {
      const { data, form } = payload as { data: FinanceAccount; form: string };
      return add(state, form, data);
    },
    [FINANCE_ACCOUNT_FORGET_EDITS]: (state, { payload }) => {
      const { [payload as string]: _forgotten, ...others } = state;
      return others;
    },
  },
);
