import { useCallback, useContext } from 'react';

import { tellEnding } from '@/store/changes/changeActions';
import type { Ending } from '@/store/changes/defineChange';
import { useSending } from '@/store/changes/useSending';
import { useAppDispatch } from '@/store/hooks';
import { WRONG_CDEK_KEY } from '@/store/ordersNew/orderConstants';
import { orderStep } from '@/store/ordersNew/orderChanges';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { getOrder, isOrderCdekTokenValid } from '@/store/ordersNew/selectors';
import type { AppThunk } from '@/store/types';

import { OpenOrder } from './OpenOrder';
import type { OrderStep } from './orderSteps';

/** The screen of the order tells what to do about a parcel's status that the postal service has refused. */
const isExplained =
  (ending: Ending, orderUID: OrderUID): AppThunk<boolean> =>
  (_dispatch, getState) =>
    ending.status === 'refused' &&
    Number(ending.error.code) === WRONG_CDEK_KEY &&
    !isOrderCdekTokenValid(getState()) &&
    !!getOrder(getState(), orderUID)?.isCDEKOrder;

/**
 * Sends what moves an order on. It resolves with the marketplace's word, also
 * with a refusal, and with nothing when there is nothing to go on from: it wasn't done, or the user has left.
 */
export function useOrderStep(orderUID: OrderUID) {
  const dispatch = useAppDispatch();
  const { send } = useSending(orderStep, { about: orderUID.id, isOpen: useContext(OpenOrder) });
  return useCallback(
    async (step: OrderStep): Promise<Ending | undefined> => {
      const ending = await send({ orderUID, ...step });
      if (ending && !dispatch(isExplained(ending, orderUID))) tellEnding(ending);
      return ending?.status === 'notDone' ? undefined : ending;
    },
    [dispatch, orderUID, send],
  );
}
