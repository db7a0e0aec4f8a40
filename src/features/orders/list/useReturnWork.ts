import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { collectAdvertisingIds } from '@/store/adjust/collectAdvertisingIds';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getProductsNeedSorting } from '@/store/products/selectors';
import { isNewRegPassed } from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import type { AppThunk } from '@/store/types';

/** A new shop learns here that its steps are done and that its moderation has ended. */
const watchRegistration = (): AppThunk => (dispatch, getState) => {
  if (!isNewRegPassed(getState())) dispatch(shopActions.fetch());
};

/** What there is to do whenever the user comes back to the list. */
export function useReturnWork() {
  const dispatch = useAppDispatch();
  const hasArrived = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasArrived.current) {
        dispatch(collectAdvertisingIds());
        dispatch(watchRegistration());
      }
    }, [dispatch]),
  );
  // A new shop's first item may have been on its way then.
  const hasNewItem = useAppSelector((state) => getProductsNeedSorting(state).active);
  useEffect(() => {
    if (hasNewItem) dispatch(watchRegistration());
  }, [dispatch, hasNewItem]);
  // Not at the first look: a new shop's first steps lie over a list that nobody has seen yet.
  useEffect(() => {
    hasArrived.current = true;
  }, []);
}
