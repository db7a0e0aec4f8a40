import { useCallback, useContext } from 'react';

import { tellEnding } from '@/store/changes/changeActions';
import type { Ending } from '@/store/changes/defineChange';
import { useSending } from '@/store/changes/useSending';
import { WRONG_CDEK_KEY } from '@/store/ordersNew/orderConstants';
import { orderStep } from '@/store/ordersNew/orderChanges';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

import { OpenOrder } from './OpenOrder';
import type { OrderStep } from './orderSteps';

/** The screen of the order tells what to do about it. */
const isExplained = (ending: Ending) =>
  ending.status === 'refused' && Number(ending.error.code) === WRONG_CDEK_KEY;

/**
 * Sends what moves an order on. It resolves with the marketplace's word, also
 * with a refusal, and with nothing when there is nothing to go on from: it wasn't done, or the user has left.
 */
export function useOrderStep(orderUID: OrderUID) {
  const { send } = useSending(orderStep, { about: orderUID.id, isOpen: useContext(OpenOrder) });
  return useCallback(
    async (step: OrderStep): Promise<Ending | undefined> => {
      const ending = await send({ orderUID, ...step });
      if (ending && !isExplained(ending)) tellEnding(ending);
      return ending?.status === 'notDone' ? undefined : ending;
    },
    [orderUID, send],
  );
}
