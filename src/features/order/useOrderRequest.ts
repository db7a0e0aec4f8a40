import { useCallback, useContext } from 'react';

import { getFirstError } from '@/core/request/envelope';
import type { Outcome } from '@/core/store/types';
import { useAppDispatch } from '@/store/hooks';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { WRONG_CDEK_KEY } from '@/store/ordersNew/orderConstants';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { useRequest } from '@/store/useRequest';

import { OpenOrder } from './OpenOrder';

interface Options {
  /** The caller shows by itself what went wrong, as long as the order is on screen. */
  isQuiet?: boolean;
  orderUID?: OrderUID;
}

/** The screen of the order tells what to do about it. */
const isExplained = ({ value }: Outcome) =>
  Number(getFirstError({ payload: value })?.code) === WRONG_CDEK_KEY;

/**
 * `useRequest` for the parts of an order: nothing follows once the user has left that order. Where the order is named, it
 * is read anew after an answer that didn't come: what was asked for may have been done all the same.
 */
export function useOrderRequest({ isQuiet, orderUID }: Options = {}) {
  const dispatch = useAppDispatch();
  const send = useRequest({ isQuiet, isOpen: useContext(OpenOrder), isExplained });
  return useCallback(
    async <T>(request: Parameters<typeof send<T>>[0]) => {
      const answer = await send(request);
      if (!answer && orderUID) dispatch(fetchOne(orderUID)).catch(() => undefined);
      return answer;
    },
    [dispatch, orderUID, send],
  );
}
