import { useEffect, useEffectEvent, useState } from 'react';

import { serverClock } from '@/platform/http/serverClock';
import { useAppDispatch } from '@/store/hooks';
import { fetchOne } from '@/store/ordersNew/orderActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { useTimer } from '@/ui/time/useTimer';

/** The server needs a moment to notice as well. */
const UNTIL_SERVER_KNOWS = 3000;

/** The time of day, second by second until the end. Then the order is fetched, to see what follows. */
export function useWaitingClock(orderUID: OrderUID, end: number) {
  const dispatch = useAppDispatch();
  const clock = useTimer('waiting');
  const refetch = useTimer('waitingEnd');
  const [now, setNow] = useState(serverClock.now);
  const [isOver, setOver] = useState(false);

  const tick = useEffectEvent(() => {
    const time = serverClock.now();
    if (time <= end) {
      setNow(time);
      return;
    }
    clock.clear();
    setOver(true);
    refetch.startTimeout(UNTIL_SERVER_KNOWS, () => void dispatch(fetchOne(orderUID)).catch(() => undefined));
  });
  useEffect(() => {
    clock.startInterval(1000, () => tick());
    return clock.clear;
  }, [clock]);

  return { now, isOver };
}
