import { useEffect, useRef } from 'react';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useHeaderSubmitParams } from '@/core/navigation/useHeaderSubmitParams';

export interface HeaderSubmitForm {
  /** The form is complete. */
  isFilled: boolean;
  isFetching?: boolean;
  /** The last sending failed. */
  hasError?: boolean;
  /** The last sending succeeded. */
  isSuccessful?: boolean;
  onSubmit?: () => void;
  /** Called once for each success. */
  onSuccess?: () => void;
}

/** Lets the header of a form's screen send the form, and tells it when it may. */
export function useHeaderSubmit(form: HeaderSubmitForm) {
  const { setParams } = useAppNavigation();
  const { active = false } = useHeaderSubmitParams();
  const { isSuccessful = false } = form;

  const latest = useRef(form);
  useEffect(() => {
    latest.current = form;
  });

  // The header gets one function for good, which sends the form as it is when the button is pressed.
  const hasSubmit = !!form.onSubmit;
  useEffect(() => {
    if (hasSubmit) setParams({ onSubmit: () => latest.current.onSubmit?.() });
  }, [hasSubmit, setParams]);

  const isReady = form.isFilled && !form.isFetching && !form.hasError;
  useEffect(() => {
    if (isReady !== active) setParams({ active: isReady });
  }, [isReady, active, setParams]);

  const wasSuccessful = useRef(isSuccessful);
  useEffect(() => {
    if (isSuccessful && !wasSuccessful.current) latest.current.onSuccess?.();
    wasSuccessful.current = isSuccessful;
  }, [isSuccessful]);
}
