import { dayjs } from '@/core/time/dayjs';
import type { RootState } from '@/store/types';

export const getOrdersLimit = (state: RootState) => state.ordersLimit.limit.value;
/** Until the end of the device's day. */
export const isOrdersLimitHidden = (state: RootState) =>
  dayjs.unix(state.ordersLimit.wasHidden).isSame(dayjs(), 'day');
