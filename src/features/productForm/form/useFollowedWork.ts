import { useEffect, useEffectEvent, useRef } from 'react';

import { isDeepEqual } from '@/core/store/isDeepEqual';
import { useAppSelector } from '@/store/hooks';
import type { Touched } from '@/store/unfinished/reducer';
import { getTouched } from '@/store/unfinished/unfinishedWork';
import { useChange } from '@/ui/time/useChange';

import type { SavingStep } from '../save/useSaving';
import type { FormState } from './createFormState';

interface Options {
  form: FormState;
  /** Of a new product. */
  isNew: boolean;
  work: string;
  step: SavingStep;
  /** The product was created, or its draft deleted, elsewhere. */
  onGone: () => void;
}

/** The same work may go on in another tab of the browser: an open form follows it. */
export function useFollowedWork({ form, isNew, work, step, onGone }: Options) {
  const touched = useAppSelector((state) => getTouched(state, work));
  const isBegun = Object.keys(touched).length > 0;
  useChange(touched, (before: Touched) => {
    const { fields } = form.get();
    for (const [name, { now }] of Object.entries(touched)) {
      const isTypedHere = !fields[name] || isDeepEqual(fields[name].value, now);
      if (!isTypedHere && !isDeepEqual(before[name]?.now, now)) form.adopt(name, now);
    }
  });

  const wasBegun = useRef(false);
  const leave = useEffectEvent(onGone);
  useEffect(() => {
    if (isNew && wasBegun.current && !isBegun && step === 'editing') leave();
    wasBegun.current ||= isBegun;
  }, [isNew, isBegun, step]);
}
