import type { ComponentType } from 'react';

import { STATE } from '@/store/ordersNew/orderConstants';
import type { OrderState } from '@/store/ordersNew/orderTypes';

import type { OrderViewProps } from '../orderView';
import { AcceptedState } from './AcceptedState';
import { CompletedState } from './CompletedState';
import { DeliveryCurrentUserState } from './DeliveryCurrentUserState';
import { DeliveryOtherUserState } from './DeliveryOtherUserState';
import { NewOrderStatus } from './NewOrderStatus';
import { PhotoState } from './PhotoState';

const VIEWS: Partial<Record<OrderState, ComponentType<OrderViewProps>>> = {
  [STATE.NEW_DEFAULT]: NewOrderStatus,
  [STATE.ACCEPTED]: AcceptedState,
  [STATE.PHOTO]: PhotoState,
  [STATE.DELIVERY_OTHER_USER]: DeliveryOtherUserState,
  [STATE.DELIVERY_CURRENT_USER]: DeliveryCurrentUserState,
  [STATE.COMPLETED]: CompletedState,
  [STATE.READY]: CompletedState,
};

/** What the order needs next, and the step that moves it on. */
export function OrderStatusSection(view: OrderViewProps) {
  const View = view.orderState && VIEWS[view.orderState];
  return View ? <View {...view} /> : null;
}
