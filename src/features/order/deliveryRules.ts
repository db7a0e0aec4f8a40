import { FAKE_ORDER_TYPE, QV_DELIVERY_COURIER_SEARCH_STATUS, STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord, OrderStatus } from '@/store/ordersNew/orderTypes';
import { isInWork } from '@/store/ordersNew/selectors';

import { isShopLate } from './notices/isShopLate';

type Facts = Pick<OrderRecord, 'inAppStatus' | 'uid' | 'isDeliveryByShop' | 'isUltraViolence' | 'qvDelivery'>;

const BEFORE_COURIER: OrderStatus[] = [STATUS.ACCEPTED, STATUS.PHOTO];

/** Once the marketplace has found its courier, the time is settled. */
const isCourierAwaited = ({ inAppStatus, qvDelivery }: Facts) =>
  BEFORE_COURIER.includes(inAppStatus) &&
  qvDelivery?.courier?.status !== QV_DELIVERY_COURIER_SEARCH_STATUS.FOUND;

/** Whether the user may fill in a time or an address that the customer has left open. */
export const canEnterDelivery = (order: Facts, isUserCourier: boolean): boolean =>
  !isUserCourier && isInWork(order) && order.uid.type !== FAKE_ORDER_TYPE;

/** Whether the user may tell the customer that the order will be late: once, and only if it may be. */
export const canReportDelay = (order: OrderRecord, isUserCourier: boolean): boolean =>
  canEnterDelivery(order, isUserCourier) &&
  !order.usedDelayNotif &&
  (order.hasRiskOfDelay || isShopLate(order));

/** Whether the user may change the time and the address that the order has. */
export const canChangeDelivery = (order: Facts, isUserCourier: boolean): boolean =>
  canEnterDelivery(order, isUserCourier) &&
  !order.isDeliveryByShop &&
  (!order.isUltraViolence || isCourierAwaited(order));

/** Whether the user may move the time at which the marketplace's courier comes for an order that is left to it. */
export const canMoveCourier = (order: Facts, isUserCourier: boolean): boolean =>
  !!order.isUltraViolence &&
  canChangeDelivery(order, isUserCourier) &&
  !!order.qvDelivery?.deliveryIntervals?.length;
