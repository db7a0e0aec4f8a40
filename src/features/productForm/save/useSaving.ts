import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { AnyChange } from '@/store/changes/defineChange';
import { useSending } from '@/store/changes/useSending';
import { useAppDispatch } from '@/store/hooks';
import { newProduct, tellEnding } from '@/store/products/newProduct';

import type { FormSubject } from '../form/FormSubject';
import type { FormState } from '../form/createFormState';
import { productChange } from './productChange';
import { isNewProduct, saveProduct } from './saveProduct';

export type SavingStep = 'editing' | 'saving' | 'saved';

/** Sends the form, and says how far that has come. After a failure the form is there again, as it was. */
export function useSaving(form: FormState, subject: FormSubject) {
  const [isSaved, setSaved] = useState(false);
  const [share, setShare] = useState(0);
  const dispatch = useAppDispatch();
  const change: AnyChange = isNewProduct(subject) ? newProduct : productChange;
  const { isBusy } = useSending(change, {
    about: subject.work,
    isOpen: useNavigation().isFocused,
    onEnd(ending) {
      setSaved(ending.status === 'done');
      dispatch(tellEnding(ending));
    },
  });
  const save = async () => {
    setShare(0);
    await dispatch(saveProduct({ values: form.getValues(), subject, onProgress: setShare }));
  };
  const step: SavingStep = isBusy ? 'saving' : isSaved ? 'saved' : 'editing';
  return { step, share, save };
}
