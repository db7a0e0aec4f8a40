import { useEffect, useRef, useState } from 'react';

import { getAuthID } from '@/store/auth/selectors';
import { useAppSelector } from '@/store/hooks';

/** By user and form. */
const refused = new Map<string, unknown>();

/**
 * For a form that its user may leave while it is being saved. What doesn't get through then is `found` when the form is
 * opened again.
 *
 *     const { found, keep } = useRefusedEdits<SchedulePeriod[]>('week');
 *     const [edited, setEdited] = useState(found);
 *     …
 *     if (!didSucceed(await send(update(edited)))) keep(edited);
 */
export function useRefusedEdits<T>(form: string) {
  const key = `${useAppSelector(getAuthID)} ${form}`;
  const [found] = useState(() => refused.get(key) as T | undefined);
  const isOpen = useRef(false);
  useEffect(() => {
    refused.delete(key);
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, [key]);
  const keep = (edits: T) => {
    if (!isOpen.current) refused.set(key, edits);
  };
  return { found, keep };
}
