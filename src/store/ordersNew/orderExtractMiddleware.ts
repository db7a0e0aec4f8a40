import {
  INVOICING_ADD_NEW,
  ORDERS_BID_SAVE,
  ORDERS_CLIENT_REVIEW_SUBMIT,
  ORDERS_DELIVERY_DETAILS_SAVE,
  ORDERS_FETCH_ALL,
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
import { fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { AppAction, Step } from '@/core/store/types';
import * as orderAddressExtractor from '@/store/ordersNew/orderAddressExtractor';
import * as orderExtractor from '@/store/ordersNew/orderExtractor';
import * as orderReviewsExtractor from '@/store/ordersNew/orderReviewsExtractor';
import * as orderTimeExtractor from '@/store/ordersNew/orderTimeExtractor';
import type { ExtractedOrders, RawOrder } from '@/store/ordersNew/orderTypes';
import { toBlock, toInteger } from '@/store/readRaw';

type Source = (result: RawOrder) => unknown;

const inData: Source = ({ data }) => data;
const inOrder: Source = ({ order }) => toBlock(order).data;

/** Where an answer holds its one changed order. */
const SINGLE_SOURCES: Record<string, Source> = {
  [fulfilled(ORDERS_FETCH_ONE)]: inData,
  [fulfilled(ORDERS_STATUS_SAVE)]: (result) => inData(result) || inOrder(result),
  [fulfilled(ORDERS_STATUS_SKIP)]: inData,
  [fulfilled(ORDERS_BID_SAVE)]: inData,
  [fulfilled(UPLOAD_PHOTO)]: inData,
  [fulfilled(UPLOAD_PHOTO_REFUSE)]: inData,
  [fulfilled(ORDERS_NOTICE_NEAR)]: inData,
  [fulfilled(ORDERS_DELIVERY_DETAILS_SAVE)]: inData,
  [fulfilled(ORDERS_CLIENT_REVIEW_SUBMIT)]: (result) => result,
  [fulfilled(STAFF_APPOINT_FLORIST)]: inData,
  [fulfilled(STAFF_APPOINT_COURIER)]: inOrder,
  [fulfilled(ORDERS_REFUSE_SAVE)]: inData,
  [fulfilled(INVOICING_ADD_NEW)]: inData,
  [fulfilled(ORDERS_UPDATE_QV_DELIVERY_COURIER_TIME)]: inData,
};

const LIST = fulfilled(ORDERS_FETCH_ALL);

/** Brings the orders of an answer into the form that the store keeps. An empty record when there are none. */
export function extractOrders(list: RawOrder[]): Partial<ExtractedOrders> {
  const extracted: ExtractedOrders = { reviews: {}, address: {}, time: {}, orders: [] };
  for (const raw of list) {
    const id = toInteger(raw?.id);
    if (!id) continue;
    const time = orderTimeExtractor.extract(raw);
    extracted.reviews[id] = orderReviewsExtractor.extract(raw);
    extracted.address[id] = orderAddressExtractor.extract(raw);
    extracted.time[id] = time;
    extracted.orders.push(orderExtractor.extract(raw, time));
  }
  return extracted.orders.length > 0 ? extracted : {};
}

/** The raw orders of an answer; nothing when the answer isn't one that brings orders. */
function findOrders(action: AppAction): RawOrder[] | undefined {
  const isList = action.type === LIST;
  if (!isList && !Object.hasOwn(SINGLE_SOURCES, action.type)) return undefined;
  const result = getResult<RawOrder>(action);
  if (!result) return undefined;
  if (isList) return Array.isArray(result.items) ? (result.items as RawOrder[]) : [];
  const order = toBlock(SINGLE_SOURCES[action.type](result));
  return toInteger(order.id) ? [order] : undefined;
}

/** Adds the records of the orders that a result carries. */
export const orderExtractMiddleware: Step = () => (next) => (action) => {
  const orders = findOrders(action);
  if (!orders) return next(action);
  return next({ ...action, payload: { ...(action.payload as object), extracted: extractOrders(orders) } });
};

/** What this step has added to an action. */
export const getExtracted = (action: AppAction): Partial<ExtractedOrders> | undefined =>
  (action.payload as { extracted?: Partial<ExtractedOrders> } | null | undefined)?.extracted;
