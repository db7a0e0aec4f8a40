import { useEffect, useEffectEvent, useState } from 'react';

import { nowInSeconds } from '@/core/time/nowInSeconds';
import { formatSecToMinAndSec } from '@/core/time/time';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setOrderSmsDelay } from '@/store/ordersNew/contactActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { getOrderSmsDelay } from '@/store/ordersSmsDelay/selectors';
import { useTimer } from '@/ui/time/useTimer';

/**
 * The wait until the people of an order may be sent the next message. Both of their sheets watch it, and the one that
 * is always there ends it.
 */
export function useSmsDelay(orderUID: OrderUID, endsIt: boolean) {
  const dispatch = useAppDispatch();
  const until = useAppSelector((state) => getOrderSmsDelay(state, orderUID.id));
  const timer = useTimer('smsDelay');
  // Of an earlier wait the last tick says nothing.
  const [last, setLast] = useState({ until: 0, time: 0 });

  const tick = useEffectEvent(() => {
    const time = nowInSeconds();
    setLast({ until, time });
    if (time >= until && endsIt) dispatch(setOrderSmsDelay(orderUID, 0));
  });
  useEffect(() => {
    if (!until) return undefined;
    const first = setTimeout(() => tick());
    timer.startInterval(1000, () => tick());
    return () => {
      clearTimeout(first);
      timer.clear();
    };
  }, [timer, until]);

  const secondsLeft = last.until === until ? until - last.time : 0;
  return { isWaiting: until !== 0, timeLeft: secondsLeft > 0 ? formatSecToMinAndSec(secondsLeft) : '' };
}
