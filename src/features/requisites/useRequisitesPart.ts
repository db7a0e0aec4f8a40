import { useNavigation } from '@react-navigation/native';

import { tellEnding } from '@/store/changes/changeActions';
import { tellNotSaved } from '@/store/financeNew/tellNotSaved';
import type { FinanceAccount } from '@/store/financeNew/types';
import type { Form } from '@/store/unfinished/defineForm';
import { useForm } from '@/store/unfinished/useForm';
import type { About } from '@/store/unfinished/workOf';

import { findRefused } from './findRefused';
import type { RequisitesTable } from './tables/RequisitesTable';

/** A part of the form. Its `save` tells what the marketplace refuses, and resolves with whether it has stored all. */
export function useRequisitesPart<A extends About, Result>(
  form: Form<FinanceAccount, A, unknown, Result>,
  about: A,
  isRead?: boolean,
) {
  const { save, ...part } = useForm(form, about, { isRead, isOpen: useNavigation().isFocused });
  return {
    ...part,
    save: async (table?: RequisitesTable): Promise<boolean> => {
      const ending = await save();
      if (ending?.status === 'refused') {
        tellNotSaved(ending.error, !!findRefused(table, ending.error.fields ?? {}));
      } else if (ending) tellEnding(ending);
      return ending?.status === 'done';
    },
  };
}
