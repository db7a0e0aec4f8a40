import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import { useAppDispatch } from '@/store/hooks';
import { fetchOne } from '@/store/ordersNew/orderActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

/** Brings the order up to date whenever the screen comes into view, however soon after the last time. */
export function useOrderLoading(orderUID: OrderUID) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [hasFailed, setFailed] = useState(false);

  const load = useCallback(
    () =>
      dispatch(insist(fetchOne(orderUID))).then(
        (outcome) => setFailed(!didSucceed(outcome)),
        () => setFailed(true),
      ),
    [dispatch, orderUID],
  );

  useEffect(() => {
    if (isFocused) void load();
  }, [isFocused, load]);

  return {
    hasFailed,
    retry() {
      setFailed(false);
      void load();
    },
  };
}
