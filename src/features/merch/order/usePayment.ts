import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { inBackground } from '@/core/request/inBackground';
import { insist } from '@/core/request/insist';
import { useForegroundCheck } from '@/core/start/useForegroundCheck';
import type { Outcome } from '@/core/store/types';
import { useAppDispatch } from '@/store/hooks';
import { fetchOrder, fetchOrderPayStatus } from '@/store/merch/merchActions';
import { PAYMENT_STATUS } from '@/store/merch/merchConstants';
import type { MerchOrder } from '@/store/merch/types';
import { useTimer } from '@/ui/time/useTimer';

import * as orderRules from './orderRules';

const PERIOD = 60_000;

/**
 * Whether an order is paid, and the page where it can be. The marketplace is asked anew each minute until the order is
 * paid or its screen left, and when the user comes back from the page: nobody is asked to pay twice.
 */
export function usePayment(id?: number, order?: MerchOrder) {
  const dispatch = useAppDispatch();
  const polling = useTimer('merchPayment');
  const [payment, setPayment] = useState({
    isPaid: order?.payment_status !== PAYMENT_STATUS.WITHOUT_PAYMENT,
    redirectUrl: '',
  });
  const [wasKnown] = useState(!!order);
  const mayBeUnpaid = !!order && orderRules.mayBeUnpaid(order);

  const take = useEffectEvent((outcome?: Outcome<typeof payment>) => {
    if (!outcome || !polling.exists()) return;
    const answer = didSucceed(outcome) && outcome.value?.data.result;
    if (!answer) {
      setPayment({ ...payment, redirectUrl: '' });
      return;
    }
    setPayment(answer);
    if (!answer.isPaid) return;
    polling.clear();
    // The order says it too.
    dispatch(insist(inBackground(fetchOrder(id!)))).catch(() => undefined);
  });
  const check = useEffectEvent(() => {
    if (polling.exists())
      void dispatch(insist(inBackground(fetchOrderPayStatus(id!)))).then(take, () => undefined);
  });
  const start = useEffectEvent(() => {
    polling.startInterval(PERIOD, () => check());
    // An order that had to be fetched first is asked about a minute later.
    if (wasKnown) check();
  });
  useEffect(() => {
    if (mayBeUnpaid) start();
    else polling.clear();
  }, [mayBeUnpaid, polling]);

  // The first look is no return.
  const [returns, setReturns] = useState(-1);
  useForegroundCheck(useCallback(() => setReturns((count) => count + 1), []));
  useEffect(() => {
    if (returns > 0) check();
  }, [returns]);
  // What the order says of itself holds over an earlier look.
  return order && !mayBeUnpaid ? { ...payment, isPaid: true } : payment;
}
