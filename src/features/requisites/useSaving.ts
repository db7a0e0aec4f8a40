import { useNavigation } from '@react-navigation/native';

import type { ApiError } from '@/core/request/envelope';
import { tellFailure } from '@/core/request/tellFailure';
import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import type { Change } from '@/store/changes/defineChange';
import { useSending } from '@/store/changes/useSending';
import type { FinanceAccount } from '@/store/financeNew/types';

import { findRefused } from './findRefused';
import type { RequisitesTable } from './tables/RequisitesTable';

/** Says that nothing was saved. What doesn't stand at a field of the table is told as the marketplace put it. */
function tellNotSaved({ fields = {}, msg }: ApiError, table?: RequisitesTable) {
  const words = Object.values(fields).filter(Boolean);
  const reason = findRefused(table, fields) ? undefined : words.join('\n') || msg;
  dialogs.alert(t('reg.finance_fields_errors_title'), reason || t('reg.finance_fields_errors_desc'), [
    { text: t('common.ok') },
  ]);
}

/** Sends a part of the form, and tells what the marketplace refuses. Resolves with whether it has stored all. */
export function useSaving<Mark, Found, Note, Result>(
  change: Change<FinanceAccount, Mark, Found, Note, Result>,
) {
  const { send } = useSending(change, { isOpen: useNavigation().isFocused });
  return async (account: FinanceAccount, table?: RequisitesTable): Promise<boolean> => {
    const ending = await send(account);
    if (ending?.status === 'refused') tellNotSaved(ending.error, table);
    if (ending?.status === 'notDone') tellFailure();
    return ending?.status === 'done';
  };
}
