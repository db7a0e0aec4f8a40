import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { useAppDispatch } from '@/store/hooks';
import { fetchOne } from '@/store/ordersNew/orderActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { useTimer } from '@/ui/useTimer';

/** The request pipeline drops the same request within this time. */
const REPEAT_WINDOW = 2000;

/** Brings the order up to date whenever the screen comes into view. */
export function useOrderLoading(orderUID: OrderUID) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const timer = useTimer('orderLoading');
  const [hasFailed, setFailed] = useState(false);

  /** Whether it was sent at all. */
  const load = useCallback(
    () =>
      dispatch(fetchOne(orderUID)).then(
        (outcome) => {
          if (outcome) setFailed(!didSucceed(outcome));
          return Boolean(outcome);
        },
        () => {
          setFailed(true);
          return true;
        },
      ),
    [dispatch, orderUID],
  );

  /** By hand: a press so soon that the request is dropped is made good a little later. */
  const retry = async () => {
    setFailed(false);
    if (!(await load())) timer.startTimeout(REPEAT_WINDOW, load);
  };

  useEffect(() => {
    if (isFocused) void load();
  }, [isFocused, load]);

  return { hasFailed, retry };
}
