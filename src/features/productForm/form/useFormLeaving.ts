import { useSyncExternalStore } from 'react';

import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { useAppDispatch } from '@/store/hooks';
import { forget } from '@/store/unfinished/unfinishedWork';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';

import type { SavingStep } from '../save/useSaving';
import type { FormState } from './createFormState';
import { useFormSubject } from './FormSubject';

interface Options {
  form: FormState;
  step: SavingStep;
  onSave: () => void;
  /** The way back once the form has been sent. */
  onSaved: () => void;
}

/** Asks what becomes of an unsent form before the user leaves it. A new product can wait as a draft. */
export function useFormLeaving({ form, step, onSave, onSaved }: Options) {
  const dispatch = useAppDispatch();
  const { work, isTemporary, editMode, isAddOn } = useFormSubject();
  const drop = () => dispatch(forget(work));
  const isDraftOffered = !isAddOn && (isTemporary || !editMode);

  const askForDraft = (leave: () => void) =>
    dialogs.alert(t('product.exitWithoutSaveTitle'), t('product.exitWithoutSaveDesc'), [
      {
        text: t('common.delete'),
        style: 'destructive',
        onPress() {
          leave();
          drop();
        },
      },
      // It has been kept all the time.
      { text: t('product.exitWithoutSaveBtnSave'), onPress: leave },
      { text: t('product.exitWithoutSaveBtnCancel'), style: 'cancel' },
    ]);

  const isSent = step !== 'editing';
  const guard = isSent
    ? { onLeave: onSaved }
    : isDraftOffered
      ? { onLeave: askForDraft }
      : { onSave, onDrop: drop };
  const hasChanged = () => form.get().isDirty;
  const isDirty = useSyncExternalStore(form.subscribe, hasChanged, hasChanged);
  useLeaveGuard(isSent || isDirty, guard);
}
