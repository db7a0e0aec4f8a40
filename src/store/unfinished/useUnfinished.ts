import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';

import { isDeepEqual } from '@/core/store/isDeepEqual';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import * as unfinishedWork from '@/store/unfinished/unfinishedWork';
import * as workFiles from '@/store/unfinished/workFiles';

/**
 * The values of a form: what the marketplace holds, with what was typed and not saved on top. Every change is kept at
 * once. The form is shown when what it edits has been read, or says until then that it isn't. What the marketplace has
 * changed in the very same field until then shows as it is now; from then on the user's word stands, whatever is read
 * meanwhile.
 *
 *     const { values, change, forget } = useUnfinished('PayPal address', NOTHING);
 *     <Input value={values.address} onChange={(address) => change({ address })} />
 *
 * `useForm` is for a form that changes a record of the marketplace.
 */
export function useUnfinished<T extends object>(subject: string, current: T, isRead = true) {
  const dispatch = useAppDispatch();
  const touched = useAppSelector((state) => unfinishedWork.getTouched(state, subject));
  const listOutdated = () => (isRead ? unfinishedWork.listOutdated(touched, current) : undefined);
  const [outdated, setOutdated] = useState(listOutdated);
  if (isRead && !outdated) setOutdated(listOutdated);
  const typed = useMemo(() => {
    const entries = Object.entries(touched).filter(([name, field]) => !isDeepEqual(field, outdated?.[name]));
    return Object.fromEntries(entries.map(([name, { now }]) => [name, now])) as Partial<T>;
  }, [touched, outdated]);
  const clear = useEffectEvent(() => outdated && dispatch(unfinishedWork.drop(subject, outdated)));
  useEffect(() => void clear(), [outdated]);

  const isTouched = Object.keys(typed).length > 0;
  const values = useMemo(() => (isTouched ? { ...current, ...typed } : current), [current, typed, isTouched]);
  const change = useCallback(
    (fields: Partial<T>) => {
      dispatch(unfinishedWork.keep(subject, fields, current));
      if ('photo' in fields) void dispatch(workFiles.keep(subject));
    },
    [dispatch, subject, current],
  );
  const forget = useCallback(() => void dispatch(unfinishedWork.forget(subject)), [dispatch, subject]);
  return { values, typed, change, forget, isTouched };
}
