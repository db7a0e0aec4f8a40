import { encodeForm } from '@/core/request/encodeForm';
import type { Outcome, RequestPayload } from '@/core/store/types';
import { createOrderBody } from '@/store/merch/createOrderBody';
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
import type { MerchAddressHint, MerchOrder } from '@/store/merch/types';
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

/** Sends what the form holds: as a new order, or as the changed one of that id. */
export const orderCreateUpdate =
  (id?: number): AppThunk<Promise<Outcome<MerchOrder> | undefined>> =>
  (dispatch, getState) => {
    const endpoint = id ? 'merch/updateOrder/' : 'merch/createOrder/';
    const data = encodeForm(createOrderBody(getState(), id));
    return dispatch(savedOrder({ endpoint, useAPIS: true, data }, { id }));
  };

export const orderCancel = (id: number) => cancellation(withStatus(id, ORDER_STATUS.CANCELED));

export const orderDelivered = (id: number) => receipt(withStatus(id, ORDER_STATUS.COMPLETED));
