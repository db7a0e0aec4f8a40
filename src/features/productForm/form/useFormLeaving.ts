import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { forget, getTouched } from '@/store/unfinished/unfinishedWork';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';

import type { SavingStep } from '../save/useSaving';
import { useFormSubject } from './FormSubject';

interface Options {
  step: SavingStep;
  onSave: () => void;
  /** The way back once the form has been sent. */
  onSaved: () => void;
}

/** Asks what becomes of an unsent form before the user leaves it. A new product can wait as a draft. */
export function useFormLeaving({ step, onSave, onSaved }: Options) {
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
  // A form may offer to save an item as it is: nothing is lost without that.
  const isTouched = useAppSelector((state) => Object.keys(getTouched(state, work)).length > 0);
  useLeaveGuard(isSent || isTouched, guard);
}
