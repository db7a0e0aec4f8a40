import { useCallback, useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { useAppDispatch } from '@/store/hooks';
import { termsChangesActions } from '@/store/termsChangesAgreement/termsChangesActions';

/** Asks for the list of changed documents and remembers whether it came. */
export function useChangedDocuments() {
  const dispatch = useAppDispatch();
  const [hasFailed, setFailed] = useState(false);
  const load = useCallback(async () => {
    const outcome = await dispatch(termsChangesActions.fetch()).catch(() => null);
    // Without an outcome another request for the same list has just gone out.
    if (outcome !== undefined) setFailed(!didSucceed(outcome));
  }, [dispatch]);
  return { hasFailed, load };
}
