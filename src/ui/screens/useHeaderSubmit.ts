import { useEffect, useRef } from 'react';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useHeaderSubmitParams } from '@/core/navigation/useHeaderSubmitParams';

import { useLeaveGuard } from './useLeaveGuard';

export interface HeaderSubmitForm {
  /** The form is complete. */
  isFilled: boolean;
  /** Something would be lost if the user left. Without it, that is so once the form is complete. */
  isDirty?: boolean;
  isFetching?: boolean;
  /** The last sending failed. */
  hasError?: boolean;
  /** The last sending succeeded. */
  isSuccessful?: boolean;
  onSubmit?: () => void;
  /** The user gives up what is unsaved. */
  onDrop?: () => void;
  /** Called once for each success. */
  onSuccess?: () => void;
}

/** Lets the header of a form's screen send the form, tells it when it may, and asks before the form is left unsent. */
export function useHeaderSubmit(form: HeaderSubmitForm) {
  const { setParams } = useAppNavigation();
  const { active = false } = useHeaderSubmitParams();
  const { isFilled, isDirty = isFilled, isFetching = false, isSuccessful = false } = form;

  const latest = useRef(form);
  useEffect(() => {
    latest.current = form;
  });

  // The header gets one function for good, which sends the form as it is when the button is pressed.
  const hasSubmit = !!form.onSubmit;
  useEffect(() => {
    if (hasSubmit) setParams({ onSubmit: () => latest.current.onSubmit?.() });
  }, [hasSubmit, setParams]);

  const isReady = isFilled && !isFetching && !form.hasError;
  useEffect(() => {
    if (isReady !== active) setParams({ active: isReady });
  }, [isReady, active, setParams]);

  const canSave = hasSubmit && isFilled;
  const pass = useLeaveGuard(isDirty && !isFetching, {
    onSave: canSave ? () => latest.current.onSubmit?.() : undefined,
    onDrop: form.onDrop,
  });
  const wasSuccessful = useRef(isSuccessful);
  useEffect(() => {
    if (isSuccessful && !wasSuccessful.current) pass(() => latest.current.onSuccess?.());
    wasSuccessful.current = isSuccessful;
  }, [isSuccessful, pass]);
}
