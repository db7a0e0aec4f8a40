import { ORDERS_SET_SMS_DELAY } from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';
import { kept, ofUser } from '@/core/store/slice';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

/** By order: the unix second from which its contacts may be sent a further message; 0 means at once. */
export type OrdersSmsDelayState = Record<number, number>;

const reducer = createReducer<OrdersSmsDelayState>(
  {},
  {
    [ORDERS_SET_SMS_DELAY]: (state, { meta }) => {
      const { orderUID, delay } = meta as { orderUID: OrderUID; delay: number };
      return { ...state, [orderUID.id]: delay };
    },
  },
);

export const ordersSmsDelay = kept(ofUser(reducer));
