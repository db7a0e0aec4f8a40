import { didSucceed, getFirstError } from '@/core/request/envelope';
import { t } from '@/core/texts/i18n';
import type { Outcome } from '@/core/store/types';
import { dialogs } from '@/platform/dialogs';
import { useRequest } from '@/store/useRequest';

import { findRefused } from './findRefused';
import type { RequisitesTable } from './tables/RequisitesTable';

/** Says that nothing was saved. What doesn't stand at a field of the table is told as the marketplace put it. */
function tellNotSaved(refusal: Outcome, table?: RequisitesTable) {
  const error = getFirstError({ payload: refusal.value });
  const fields: object = error?.fields ?? {};
  const words = Object.values(fields).filter((word) => word && typeof word === 'string');
  const reason = findRefused(table, fields) ? undefined : words.join('\n') || error?.msg;
  dialogs.alert(t('reg.finance_fields_errors_title'), reason || t('reg.finance_fields_errors_desc'), [
    { text: t('common.ok') },
  ]);
}

const always = () => true;

/** Sends a part of the form, and tells what the marketplace refuses. Resolves with whether it has stored all. */
export function useSaving() {
  const send = useRequest({ isExplained: always });
  return async (request: Parameters<typeof send>[0], table?: RequisitesTable): Promise<boolean> => {
    const answer = await send(request);
    if (answer && !didSucceed(answer)) tellNotSaved(answer, table);
    return didSucceed(answer);
  };
}
