import { ORDERS_SET_SMS_DELAY } from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

/** By order: the unix second from which its contacts may be sent a further message; 0 means at once. */
export type OrdersSmsDelayState = Record<number, number>;

export const ordersSmsDelay = createReducer<OrdersSmsDelayState>(
  {},
  {
    [ORDERS_SET_SMS_DELAY]: (state, { meta }) => {
      const { orderUID, delay } = meta as { orderUID: OrderUID; delay: number };
      return { ...state, [orderUID.id]: delay };
    },
  },
);
