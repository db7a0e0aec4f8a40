import { ORDERS_LIMIT_HIDE } from '@/core/store/actionTypes';
import { nowInSeconds } from '@/core/time/nowInSeconds';
import { raisedLimit } from '@/store/ordersLimit/ordersLimitRequests';

export const increaseLimit = () => raisedLimit({ endpoint: 'manager/addLimit/' });

/** Puts the notice away for today. */
export const hideLimitModalForDay = () => ({
  type: ORDERS_LIMIT_HIDE,
  payload: nowInSeconds(),
});
