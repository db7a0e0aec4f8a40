import { leadingInteger, untouched } from '@/core/answers/readers';
import {
  INVOICING_ADD_NEW,
  ORDERS_BID_SAVE,
  ORDERS_DELIVERY_DETAILS_SAVE,
  ORDERS_FETCH_ONE,
  ORDERS_NOTICE_NEAR,
  ORDERS_REFUSE_SAVE,
  ORDERS_STATUS_SAVE,
  ORDERS_STATUS_SKIP,
  ORDERS_UPDATE_QV_DELIVERY_COURIER_TIME,
  STAFF_APPOINT_COURIER,
  STAFF_APPOINT_FLORIST,
  UPLOAD_PHOTO,
  UPLOAD_PHOTO_REFUSE,
} from '@/core/store/actionTypes';
import type { News } from '@/core/store/types';
import type { RawOrder } from '@/store/ordersNew/orderTypes';

type Source = (result: RawOrder) => unknown;

const inData: Source = ({ data }) => data;
const inOrder: Source = ({ order }) => untouched(order)?.data;

/** The requests that are answered with one order as it is now, and where the answer holds it. */
export const ORDER_ANSWERS: Record<string, Source> = {
  [ORDERS_FETCH_ONE]: inData,
  [ORDERS_STATUS_SAVE]: (result) => inData(result) || inOrder(result),
  [ORDERS_STATUS_SKIP]: inData,
  [ORDERS_BID_SAVE]: inData,
  [UPLOAD_PHOTO]: inData,
  [UPLOAD_PHOTO_REFUSE]: inData,
  [ORDERS_NOTICE_NEAR]: inData,
  [ORDERS_DELIVERY_DETAILS_SAVE]: inData,
  [STAFF_APPOINT_FLORIST]: inData,
  [STAFF_APPOINT_COURIER]: inOrder,
  [ORDERS_REFUSE_SAVE]: inData,
  [INVOICING_ADD_NEW]: inData,
  [ORDERS_UPDATE_QV_DELIVERY_COURIER_TIME]: inData,
};

export const orderIDs = (orders: unknown[] = []): number[] =>
  orders.map((order) => leadingInteger(untouched(order)?.id)).filter(Boolean);

/** For a request that is answered with one order. */
export const orderNews = (type: string): News<unknown, object> => ({
  of: 'order',
  ids: (answer) => orderIDs([ORDER_ANSWERS[type](answer as RawOrder)]),
});
