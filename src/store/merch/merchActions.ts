import {
  MERCH_FETCH_ADDRESS_HINTS,
  MERCH_FETCH_ITEMS,
  MERCH_FETCH_ORDER,
  MERCH_FETCH_ORDER_PAY_STATUS,
  MERCH_FETCH_ORDERS,
  MERCH_FORM_ADDRESS_PVZ_LIST_FETCH,
  MERCH_ORDER_CANCEL,
  MERCH_ORDER_CREATE_UPDATE,
  MERCH_ORDER_DELIVERED,
} from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import type { Outcome, RequestAction } from '@/core/store/types';
import { createOrderBody } from '@/store/merch/createOrderBody';
import { ORDER_STATUS } from '@/store/merch/merchConstants';
import type { MerchOrdersResult } from '@/store/merch/ordersReducer';
import type { MerchAddressHint, MerchCdekOffice, MerchItem, MerchOrder } from '@/store/merch/types';
import type { AppThunk } from '@/store/types';

const ORDERS_ON_PAGE = 30;

const read = <T>(type: string, endpoint: string, query: Record<string, unknown> = {}): RequestAction<T> => {
  const text = encodeForm(query);
  return {
    type,
    payload: { endpoint: text ? `${endpoint}?${text}` : endpoint, method: 'get', useAPIS: true },
  };
};

const changeStatus = (type: string, id: number, status: number): RequestAction<MerchOrder> => ({
  type,
  payload: { endpoint: 'merch/setOrderStatus/', useAPIS: true, data: encodeForm({ id, status }) },
});

export const fetchOrders = (page = 1): RequestAction<MerchOrdersResult> => ({
  ...read<MerchOrdersResult>(MERCH_FETCH_ORDERS, 'merch/getOrders/', { limit: ORDERS_ON_PAGE, page }),
  meta: { page },
});

export const fetchOrder = (id: number) =>
  read<MerchOrder>(MERCH_FETCH_ORDER, 'merch/getOrder/', { order_id: id });

/** Whether an order is paid, and where to pay it. The caller reads the answer; no slice keeps it. */
export const fetchOrderPayStatus = (id: number) =>
  read<{ isPaid: boolean; redirectUrl: string }>(MERCH_FETCH_ORDER_PAY_STATUS, 'merch/getPaymentStatus/', {
    merch_order_id: id,
  });

/** The catalogue, as it is for changing an order when one is named. */
export const fetchItems = (orderId?: number) =>
  read<MerchItem[]>(MERCH_FETCH_ITEMS, 'merch/getProducts/', { orderId });

/** What the server makes of a typed address. */
export const fetchAddressHints =
  (query = ''): AppThunk<Promise<Outcome<MerchAddressHint> | undefined> | void> =>
  (dispatch) => {
    if (!query) return;
    return dispatch(read<MerchAddressHint>(MERCH_FETCH_ADDRESS_HINTS, 'merch/getAddress/', { query }));
  };

/** The pick-up offices of a city or region. The caller reads the answer; no slice keeps it. */
export const merchFormFetchAddressPVZList =
  (fiasId?: string): AppThunk<Promise<Outcome<MerchCdekOffice[]> | undefined>> =>
  (dispatch) =>
    dispatch(
      read<MerchCdekOffice[]>(MERCH_FORM_ADDRESS_PVZ_LIST_FETCH, 'merch/getSdekDepartmentsByFias/', {
        fias_id: fiasId ?? '',
      }),
    );

/** Sends what the form holds: as a new order, or as the changed one of that id. */
export const orderCreateUpdate =
  (id?: number): AppThunk<Promise<Outcome<MerchOrder> | undefined>> =>
  (dispatch, getState) =>
    dispatch<MerchOrder>({
      type: MERCH_ORDER_CREATE_UPDATE,
      payload: {
        endpoint: id ? 'merch/updateOrder/' : 'merch/createOrder/',
        useAPIS: true,
        data: encodeForm(createOrderBody(getState(), id)),
      },
      meta: { id },
    });

export const orderCancel = (id: number) => changeStatus(MERCH_ORDER_CANCEL, id, ORDER_STATUS.CANCELED);

export const orderDelivered = (id: number) => changeStatus(MERCH_ORDER_DELIVERED, id, ORDER_STATUS.COMPLETED);
