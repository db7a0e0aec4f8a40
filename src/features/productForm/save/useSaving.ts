import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { useSending } from '@/store/changes/useSending';
import { useAppDispatch } from '@/store/hooks';
import { newProduct, tellEnding } from '@/store/products/newProduct';
import { useRequest } from '@/store/useRequest';

import type { FormSubject } from '../form/FormSubject';
import type { FormState } from '../form/createFormState';
import { isNewProduct, saveProduct } from './saveProduct';

export type SavingStep = 'editing' | 'saving' | 'saved';

const always = () => true;

/** Sends the form, and says how far that has come. After a failure the form is there again, as it was. */
export function useSaving(form: FormState, subject: FormSubject) {
  const [step, setStep] = useState<SavingStep>('editing');
  const [share, setShare] = useState(0);
  const dispatch = useAppDispatch();
  const { isBusy } = useSending(newProduct, {
    about: subject.work,
    isOpen: useNavigation().isFocused,
    onEnd(ending) {
      setStep(ending.status === 'done' ? 'saved' : 'editing');
      dispatch(tellEnding(ending));
    },
  });
  // The server's refusal is told by whoever sends the form.
  const send = useRequest({ isExplained: always });

  const save = async () => {
    setShare(0);
    const saving = saveProduct({ values: form.getValues(), subject, onProgress: setShare });
    if (isNewProduct(subject)) {
      await dispatch(saving);
      return;
    }
    setStep('saving');
    setStep(didSucceed(await send(saving)) ? 'saved' : 'editing');
  };
  return { step: isBusy ? ('saving' as const) : step, share, save };
}
