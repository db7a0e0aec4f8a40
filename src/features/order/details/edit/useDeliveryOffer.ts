import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchOrderAvailableIntervals, resetOrderAvailableIntervals } from '@/store/ordersNew/orderActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { useLoading } from '@/store/useLoading';
import { useChange } from '@/ui/time/useChange';
import { useDebounce } from '@/ui/time/useDebounce';

const TYPING_PAUSE = 1000;

/** What the marketplace offers for a day and an address, asked for anew when either has changed. */
export function useDeliveryOffer(orderUID: OrderUID, day: string, address: string) {
  const dispatch = useAppDispatch();
  const offer = useAppSelector((state) => state.ordersNew.orderIntervals.details);
  const [asked, setAsked] = useState({ day, address });
  const { hasFailed, retry } = useLoading(fetchOrderAvailableIntervals(orderUID, asked.day, asked.address), {
    about: `${asked.day} ${asked.address}`,
  });

  const askSoon = useDebounce(setAsked, TYPING_PAUSE);
  // Also without an address: an order to be picked up has none.
  useChange(`${day} ${address}`, () => askSoon({ day, address }));
  useEffect(
    () => () => {
      askSoon.cancel();
      dispatch(resetOrderAvailableIntervals());
    },
    [askSoon, dispatch],
  );
  return { offer, isWaiting: !hasFailed && offer.date !== day, hasFailed, retry };
}
