import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { fetchOne } from '@/store/ordersNew/orderActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

import { useLoading } from '@/store/useLoading';

/** Brings the order up to date whenever the screen comes into view. */
export function useOrderLoading(orderUID: OrderUID) {
  const isFocused = useIsFocused();
  const { load, ...loading } = useLoading(fetchOne(orderUID));

  // The answer may complete the reference with the order's type, which is no reason to ask again.
  const refresh = useEffectEvent(load);
  useEffect(() => {
    if (isFocused) void refresh();
  }, [isFocused]);

  return loading;
}
