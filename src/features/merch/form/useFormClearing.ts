import { useEffect } from 'react';

import { useAppDispatch } from '@/store/hooks';
import { merchFormClear } from '@/store/merch/merchFormActions';

/** Empties the form when the screen that calls this is left. */
export function useFormClearing(isActive: boolean) {
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      if (isActive) dispatch(merchFormClear());
    },
    [dispatch, isActive],
  );
}
