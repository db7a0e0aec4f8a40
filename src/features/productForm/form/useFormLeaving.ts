import { useSyncExternalStore } from 'react';

import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { isAuthLoggedOut } from '@/store/auth/selectors';
import { useAppDispatch } from '@/store/hooks';
import * as draftFiles from '@/store/productDrafts/draftFiles';
import { removeTemporary } from '@/store/products/productFormActions';
import type { Id } from '@/store/products/types';
import type { AppThunk } from '@/store/types';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';

import type { SavingStep } from '../save/useSaving';
import type { FormState } from './createFormState';
import { useFormSubject } from './FormSubject';

interface Options {
  form: FormState;
  step: SavingStep;
  onSave: () => void;
  onKeepDraft: () => Id;
  /** The way back once the form has been sent. */
  onSaved: () => void;
}

const isLoggedOut: AppThunk<boolean> = (_dispatch, getState) => isAuthLoggedOut(getState());

/** Asks what becomes of an unsent form before the user leaves it. A new product can wait as a draft. */
export function useFormLeaving({ form, step, onSave, onKeepDraft, onSaved }: Options) {
  const dispatch = useAppDispatch();
  const { productID, isTemporary, editMode, isAddOn } = useFormSubject();
  const isDraftOffered = !isAddOn && (isTemporary || !editMode);

  const askForDraft = (leave: () => void) =>
    dialogs.alert(t('product.exitWithoutSaveTitle'), t('product.exitWithoutSaveDesc'), [
      {
        text: t('common.delete'),
        style: 'destructive',
        onPress() {
          if (isTemporary && productID) dispatch(removeTemporary(productID));
          leave();
        },
      },
      {
        text: t('product.exitWithoutSaveBtnSave'),
        onPress() {
          keep();
          leave();
        },
      },
      { text: t('product.exitWithoutSaveBtnCancel'), style: 'cancel' },
    ]);

  const keep = () => void dispatch(draftFiles.keep(onKeepDraft())).catch(() => undefined);
  // A logout has emptied the shop by then.
  const onSwept = () => !dispatch(isLoggedOut) && keep();

  const isSent = step !== 'editing';
  const guard = isSent
    ? { onLeave: onSaved }
    : isDraftOffered
      ? { onLeave: askForDraft, onSwept }
      : { onSave, onSwept };
  const hasChanged = () => form.get().isDirty;
  const isDirty = useSyncExternalStore(form.subscribe, hasChanged, hasChanged);
  useLeaveGuard(isSent || isDirty, guard);
}
