import { encodeForm } from '@/core/request/encodeForm';
import type { Outcome, RequestPayload } from '@/core/store/types';
import type { OrderBody } from '@/store/merch/createOrderBody';
import { ORDER_STATUS } from '@/store/merch/merchConstants';
import {
  addressHint,
  cancellation,
  catalogue,
  orderDetails,
  ordersPage,
  payStatus,
  pickUpOffices,
  receipt,
  savedOrder,
} from '@/store/merch/merchRequests';
import type { MerchAddressHint } from '@/store/merch/types';
import type { AppThunk } from '@/store/types';

const ORDERS_ON_PAGE = 30;

const read = (endpoint: string, query: Record<string, unknown>): RequestPayload => {
  const text = encodeForm(query);
  return { endpoint: text ? `${endpoint}?${text}` : endpoint, method: 'get', useAPIS: true };
};

const withStatus = (id: number, status: number): RequestPayload => ({
  endpoint: 'merch/setOrderStatus/',
  useAPIS: true,
  data: encodeForm({ id, status }),
});

export const fetchOrders = (page = 1) =>
  ordersPage(read('merch/getOrders/', { limit: ORDERS_ON_PAGE, page }), { page });

export const fetchOrder = (id: number) => orderDetails(read('merch/getOrder/', { order_id: id }));

export const fetchOrderPayStatus = (id: number) =>
  payStatus(read('merch/getPaymentStatus/', { merch_order_id: id }));

/** The catalogue, as it is for changing an order when one is named. */
export const fetchItems = (orderId?: number) => catalogue(read('merch/getProducts/', { orderId }));

export const fetchAddressHints =
  (query = ''): AppThunk<Promise<Outcome<MerchAddressHint> | undefined>> =>
  (dispatch) =>
    query
      ? dispatch(addressHint({ ...read('merch/getAddress/', { query }), allowMultiple: true }))
      : Promise.resolve(undefined);

export const merchFormFetchAddressPVZList = (fiasId = '') =>
  pickUpOffices(read('merch/getSdekDepartmentsByFias/', { fias_id: fiasId }));

/** Sends a new order, or the change of the one whose id it has. */
export const orderCreateUpdate = (order: OrderBody) => {
  const endpoint = order.id ? 'merch/updateOrder/' : 'merch/createOrder/';
  return savedOrder({ endpoint, useAPIS: true, data: encodeForm({ ...order }) }, { id: order.id });
};

export const orderCancel = (id: number) => cancellation(withStatus(id, ORDER_STATUS.CANCELED));

export const orderDelivered = (id: number) => receipt(withStatus(id, ORDER_STATUS.COMPLETED));
