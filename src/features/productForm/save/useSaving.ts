import { useEffect, useRef, useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { useRequest } from '@/store/useRequest';

import type { FormSubject } from '../form/FormSubject';
import type { FormState } from '../form/createFormState';
import { saveProduct } from './saveProduct';

export type SavingStep = 'editing' | 'saving' | 'saved';

const always = () => true;

/** Sends the form, and says how far that has come. After a failure the form is there again, as it was. */
export function useSaving(form: FormState, subject: FormSubject) {
  const [step, setStep] = useState<SavingStep>('editing');
  const [share, setShare] = useState(0);
  const isOpen = useRef(true);
  const lost = useRef({});
  // The server's refusal is told by whoever sends the form.
  const send = useRequest({ isExplained: always });

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const save = async () => {
    setShare(0);
    setStep('saving');
    const values = form.getValues();
    const outcome = await send(
      saveProduct({
        values,
        subject,
        onProgress: setShare,
        isOpen: () => isOpen.current,
        lost: lost.current,
      }),
    );
    setStep(didSucceed(outcome) ? 'saved' : 'editing');
  };
  return { step, share, save };
}
