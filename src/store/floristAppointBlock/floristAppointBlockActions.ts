import { FLORIST_APPOINT_BLOCK_HIDE } from '@/core/store/actionTypes';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

export const hide = (orderUID: OrderUID) => ({ type: FLORIST_APPOINT_BLOCK_HIDE, payload: orderUID });
