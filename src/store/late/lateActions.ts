import { LATE_HIDE } from '@/core/store/actionTypes';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

export const hide = (orderUID: OrderUID) => ({ type: LATE_HIDE, payload: orderUID });
