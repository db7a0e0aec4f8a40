import { useContext } from 'react';

import { tellEnding } from '@/store/changes/changeActions';
import type { Change } from '@/store/changes/defineChange';
import { useSending } from '@/store/changes/useSending';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

import { OpenOrder } from './OpenOrder';

/** `useSending` for a sheet of an order. It tells what was refused or not done. */
export function useOrderChange<Sent, Mark, Result>(change: Change<Sent, Mark, Result>, orderUID: OrderUID) {
  return useSending(change, { about: orderUID.id, isOpen: useContext(OpenOrder), onEnd: tellEnding });
}
