import { defineChange } from '@/store/changes/defineChange';
import { holds } from '@/store/changes/holds';
import type { OrderBody } from '@/store/merch/createOrderBody';
import {
  fetchOrder,
  fetchOrders,
  orderCancel,
  orderCreateUpdate,
  orderDelivered,
} from '@/store/merch/merchActions';
import { ORDER_STATUS } from '@/store/merch/merchConstants';
import { orderForm } from '@/store/merch/orderForm';
import { getMerchOrderItem } from '@/store/merch/selectors';
import { tellUnsaved } from '@/store/merch/tellUnsaved';
import type { MerchOrder } from '@/store/merch/types';
import { tellSeen } from '@/store/net/tellSeen';
import { workOf } from '@/store/unfinished/workOf';
import { forget } from '@/store/unfinished/unfinishedWork';

/** All that was ordered at once: paid items travel in a parcel of their own. */
function joinParcels(order: MerchOrder, orders: MerchOrder[]) {
  const other = orders.find(({ id }) => id === order.merch_order_couple_id) ?? order.merch_order_coupled;
  return { ...order, items: [...order.items, ...(other?.items ?? [])] };
}

/** A new order of packaging: never sent twice, also when its answer is lost or the app ends in between. */
export const newOrder = defineChange({
  name: 'packaging order',
  send: orderCreateUpdate,
  // A colleague may order something at the same time.
  mark: ({ recipient_name, items }: OrderBody) => ({ recipient_name, items }),
  read: () => fetchOrders(),
  note: ({ orders }) => Math.max(0, ...orders.map(({ id }) => id)),
  find: ({ orders }, mark, newestBefore) =>
    orders.find((order) => order.id > newestBefore && holds(joinParcels(order, orders), mark)),
  isKept: true,
  after:
    ({ status }) =>
    (dispatch) =>
      void (status === 'done' && dispatch(forget(workOf(orderForm)))),
  tell: (ending) => tellSeen(() => tellUnsaved(ending)),
});

interface OrderEnd {
  id: number;
  /** `ORDER_STATUS.COMPLETED` or `CANCELED` */
  status: number;
}

/** The order has arrived, or nobody wants it any more. */
export const orderEnd = defineChange({
  name: 'packaging order end',
  about: ({ id }) => id,
  read: ({ id }) => fetchOrder(id),
  record: ({ status }) => ({ status }),
  held: (state, { id }) => getMerchOrderItem(state, id),
  wish: ({ status }: OrderEnd) => ({ status }),
  send: ({ id, status }) => (status === ORDER_STATUS.CANCELED ? orderCancel(id) : orderDelivered(id)),
});
