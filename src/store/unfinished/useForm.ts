import { useState } from 'react';

import { isDeepEqual } from '@/core/store/isDeepEqual';
import type { Ending } from '@/store/changes/defineChange';
import { useSending } from '@/store/changes/useSending';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Form } from '@/store/unfinished/defineForm';
import { workOf, type About } from '@/store/unfinished/workOf';
import { isBegun } from '@/store/unfinished/unfinishedWork';
import { useUnfinished } from '@/store/unfinished/useUnfinished';

interface Options<Result> {
  /** False until the record has been read, where the form can't wait for that. */
  isRead?: boolean;
  /** Whether the user sees the form. */
  isOpen?: () => boolean;
  /** `isAll` unless somebody has typed on meanwhile. */
  onEnd?: (ending: Ending<Result>, isAll: boolean) => void;
}

/**
 * A form that was defined by `defineForm`: its values, and the way to save them.
 *
 *     const { values, change, isTouched, isSaving, save, forget } = useForm(aboutShopForm, undefined, { isOpen, onEnd });
 *     const pass = useLeaveGuard(isTouched && !isSaving, { onSave: save, onDrop: forget });
 */
export function useForm<Held extends object, A extends About, More, Result>(
  form: Form<Held, A, More, Result>,
  about: A,
  { isRead, isOpen, onEnd }: Options<Result> = {},
) {
  const dispatch = useAppDispatch();
  const record = useAppSelector((state) => form.getRecord(state, about), isDeepEqual);
  // One that a colleague deletes meanwhile stays on the screen.
  const [opened] = useState(record);
  const subject = workOf(form, about);
  const { typed, ...work } = useUnfinished(subject, (record ?? opened) as Held, isRead);
  const { isBusy, isUnsure, send } = useSending(form, {
    about: about ?? '',
    isOpen,
    onEnd: onEnd && ((ending) => onEnd(ending, !dispatch(isBegun(subject)))),
  });
  return {
    ...work,
    typed,
    isSaving: isBusy,
    /** Nothing can be read that tells whether it was saved. */
    isUnsure,
    /** Resolves as the `send` of `useSending` does. */
    save: (more?: More, fields = typed) => send({ ...(more as More), about, fields }),
  };
}
