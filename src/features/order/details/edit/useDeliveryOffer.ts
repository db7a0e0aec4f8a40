import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { didSucceed, getResult } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import { useAppDispatch } from '@/store/hooks';
import { fetchOrderAvailableIntervals, resetOrderAvailableIntervals } from '@/store/ordersNew/orderActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { useDebounce } from '@/ui/time/useDebounce';

import { useChange } from '@/ui/time/useChange';
import type { Offer } from './deliveryForm';

const TYPING_PAUSE = 1000;

const NOTHING: Offer = { date: '', dates: [], intervals: [] };

interface Wanted {
  day: string;
  address: string;
}

/** What the marketplace offers for a day and an address. Of several answers the one to the last question counts. */
export function useDeliveryOffer(
  orderUID: OrderUID,
  { day, address }: Wanted,
  onOffer: (offer: Offer) => void,
) {
  const dispatch = useAppDispatch();
  const question = useRef(0);
  const [offer, setOffer] = useState(NOTHING);
  const [hasFailed, setFailed] = useState(false);

  const latest = useRef<() => Promise<void>>(undefined);
  const load = async () => {
    const number = (question.current += 1);
    const isCurrent = () => number === question.current;
    try {
      const outcome = await dispatch(insist(fetchOrderAvailableIntervals(orderUID, day, address)));
      if (!isCurrent()) return;
      const result = getResult<Partial<Offer>>({ payload: outcome?.value });
      if (!didSucceed(outcome) || !result) {
        setFailed(true);
        return;
      }
      const next = { date: day, dates: result.dates ?? [], intervals: result.intervals ?? [] };
      setFailed(false);
      setOffer(next);
      onOffer(next);
    } catch {
      if (isCurrent()) setFailed(true);
    }
  };
  useEffect(() => {
    latest.current = load;
  });
  const loadSoon = useDebounce(() => void latest.current?.(), TYPING_PAUSE);

  const renew = (wanted: string) => {
    if (!wanted) return;
    setFailed(false);
    loadSoon();
  };
  useChange(day, () => renew(day));
  useChange(address, () => renew(address));

  const stop = useEffectEvent(() => {
    question.current = -1;
    loadSoon.cancel();
    dispatch(resetOrderAvailableIntervals());
  });
  useEffect(() => {
    void latest.current?.();
    return () => stop();
  }, []);

  return {
    offer,
    hasFailed,
    retry() {
      setFailed(false);
      void load();
    },
  };
}
