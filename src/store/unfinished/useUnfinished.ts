import { useCallback, useMemo } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import * as unfinishedWork from '@/store/unfinished/unfinishedWork';
import * as workFiles from '@/store/unfinished/workFiles';

/**
 * The values of a form: what the marketplace holds, with what was typed and not saved on top. Every change is kept at
 * once. The form is shown when what it edits has been read, and not before.
 *
 *     const { values, change, isTouched, forget } = useUnfinished('shop', { name, email });
 *     <Input value={values.name} onChange={(name) => change({ name })} />
 *     if (didSucceed(await send(save(values)))) forget(values);
 */
export function useUnfinished<T extends object>(subject: string, current: T) {
  const dispatch = useAppDispatch();
  const touched = useAppSelector((state) => unfinishedWork.getTouched(state, subject));
  const values = useMemo(() => unfinishedWork.putTogether(current, touched), [current, touched]);
  const change = useCallback(
    (fields: Partial<T>) => {
      dispatch(unfinishedWork.keep(subject, fields, current));
      if ('photo' in fields) void dispatch(workFiles.keep(subject));
    },
    [dispatch, subject, current],
  );
  const forget = useCallback(
    (sent?: T) => dispatch(unfinishedWork.forget(subject, sent)),
    [dispatch, subject],
  );
  return { values, change, forget, isTouched: values !== current };
}
