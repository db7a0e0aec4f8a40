import { useCallback, useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import { useAppDispatch } from '@/store/hooks';
import * as termsChangesActions from '@/store/termsChangesAgreement/termsChangesActions';

/** Asks for the list of changed documents and remembers whether it came. */
export function useChangedDocuments() {
  const dispatch = useAppDispatch();
  const [hasFailed, setFailed] = useState(false);
  const load = useCallback(async () => {
    // Whoever tries again right after a failure means it.
    const outcome = await dispatch(insist(termsChangesActions.fetch())).catch(() => undefined);
    setFailed(!didSucceed(outcome));
  }, [dispatch]);
  return { hasFailed, load };
}
