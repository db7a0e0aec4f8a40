import { useEffect } from 'react';

import { useAppDispatch } from '@/store/hooks';
import { merchFormClear } from '@/store/merch/merchFormActions';

/** The form lasts as long as the screen that calls this. */
export function useFormClearing(isActive = true) {
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      if (isActive) dispatch(merchFormClear());
    },
    [dispatch, isActive],
  );
}
