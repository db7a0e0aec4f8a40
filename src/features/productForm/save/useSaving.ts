import { useEffect, useRef, useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { useAppDispatch } from '@/store/hooks';
import type { UnheardCreation } from '@/store/products/types';
import { useRequest } from '@/store/useRequest';

import type { FormSubject } from '../form/FormSubject';
import type { FormState } from '../form/createFormState';
import { keepAsDraft } from './keepAsDraft';
import { saveProduct } from './saveProduct';
import { useBackgroundDraft } from './useBackgroundDraft';

export type SavingStep = 'editing' | 'saving' | 'saved';

const always = () => true;

/** Sends the form, and says how far that has come. After a failure the form is there again, as it was. */
export function useSaving(form: FormState, subject: FormSubject) {
  const [step, setStep] = useState<SavingStep>('editing');
  const [share, setShare] = useState(0);
  const isOpen = useRef(true);
  const sent = useRef({ unheard: subject.initialFormData.unheard as UnheardCreation | undefined });
  const dispatch = useAppDispatch();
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
        sent: sent.current,
      }),
    );
    setStep(didSucceed(outcome) ? 'saved' : 'editing');
  };
  /** For a form that is left before it has been sent, or after that went wrong. */
  const keepDraft = () => dispatch(keepAsDraft(form.getValues(), subject, sent.current.unheard));
  useBackgroundDraft({ hasUnsent: () => step === 'editing' && form.get().isDirty, keepDraft });
  return { step, share, save, keepDraft };
}
