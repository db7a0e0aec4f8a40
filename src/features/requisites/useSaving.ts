import { useNavigation } from '@react-navigation/native';

import { tellFailure } from '@/core/request/tellFailure';
import type { Change } from '@/store/changes/defineChange';
import { useSending } from '@/store/changes/useSending';
import { tellNotSaved } from '@/store/financeNew/tellNotSaved';
import type { FinanceAccount } from '@/store/financeNew/types';

import { findRefused } from './findRefused';
import type { RequisitesTable } from './tables/RequisitesTable';

/** Sends a part of the form, and tells what the marketplace refuses. Resolves with whether it has stored all. */
export function useSaving<Mark, Result>(change: Change<FinanceAccount, Mark, Result>) {
  const { send } = useSending(change, { isOpen: useNavigation().isFocused });
  return async (account: FinanceAccount, table?: RequisitesTable): Promise<boolean> => {
    const ending = await send(account);
    if (ending?.status === 'refused') {
      tellNotSaved(ending.error, !!findRefused(table, ending.error.fields ?? {}));
    }
    if (ending?.status === 'notDone') tellFailure(ending.reason);
    return ending?.status === 'done';
  };
}
