import { useEffect } from 'react';

import { isAuthLoggedIn } from '@/store/auth/selectors';
import { resume } from '@/store/changes/changeActions';
import { KEPT_CHANGES } from '@/store/changes/keptChanges';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getWorkplace } from '@/store/workplace/selectors';

/** Finds out what became of the changes that were on their way when the app or another tab was ended, or the user left. */
export function ChangeFollower() {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(isAuthLoggedIn);
  const workplace = useAppSelector(getWorkplace);
  const changes = useAppSelector((state) => state.changes);
  useEffect(() => {
    if (isLoggedIn) dispatch(resume(KEPT_CHANGES));
  }, [dispatch, isLoggedIn, workplace, changes]);
  return null;
}
