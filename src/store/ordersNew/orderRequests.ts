import {
  ORDER_SEND_LOCATION,
  ORDERS_AVAILABLE_INTERVALS_FETCH,
  ORDERS_BID_SAVE,
  ORDERS_CLIENT_REVIEW_SUBMIT,
  ORDERS_DELAY_SAVE,
  ORDERS_DELIVERY_DETAILS_SAVE,
  ORDERS_FETCH_ALL,
  ORDERS_FETCH_CUSTOMER_PHONE,
  ORDERS_FETCH_ONE,
  ORDERS_FETCH_RECEIVER_PHONE,
  ORDERS_MISSED_REMOVE,
  ORDERS_NOTICE_NEAR,
  ORDERS_PENALTY_INFO_FETCH,
  ORDERS_PRODUCT_QR_ADD,
  ORDERS_PRODUCT_QR_EDIT,
  ORDERS_PROMO_SEND,
  ORDERS_QV_COURIER_COULDNT_CALL,
  ORDERS_QV_COURIER_LOCATION_FETCH,
  ORDERS_QV_DELIVERY_CHANGE_TO_SELF,
  ORDERS_REFUSE_SAVE,
  ORDERS_REVIEWS_ANSWER_SAVE,
  ORDERS_SEND_QV_RATING,
  ORDERS_SMS_LIST_FETCH,
  ORDERS_SMS_SEND,
  ORDERS_STATUS_SAVE,
  ORDERS_STATUS_SKIP,
  ORDERS_UPDATE_LANDMARK,
  ORDERS_UPDATE_QV_DELIVERY_COURIER_TIME,
  UPLOAD_PHOTO,
  UPLOAD_PHOTO_REFUSE,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import type { FaqOrderEntry } from '@/store/faq/faqRequests';
import type { LooseOrderUID, OrderUID, RawOrder } from '@/store/ordersNew/orderTypes';

interface OfOrder {
  orderUID: OrderUID;
}

/** Most changes of an order are answered with the order as it is now. */
export interface OrderAnswer {
  data: RawOrder;
}

/** Counts of the tabs; the server may send more of them. */
export type OrdersCounters = Record<string, number>;

export interface OrdersAnswer {
  items: RawOrder[];
  /** The orders that are under way, for the people who work on them. */
  actual?: RawOrder[];
  pages?: number | string;
  total?: OrdersCounters;
}

interface DayHint {
  /** "05 03 2026" */
  value: string;
  label: string;
  valid: boolean;
}

export interface IntervalHint extends DayHint {
  from: string;
  to: string;
}

export interface AvailableIntervals {
  /** The day that the intervals belong to. */
  date: string;
  dates: DayHint[];
  intervals: IntervalHint[];
}

/** What refusing an order costs the shop, and a page on it. */
export interface RefusePenalty {
  penalty?: number | string;
  link?: string;
}

export interface CourierPlace {
  comment?: string;
  /** A map picture. */
  url?: string;
}

/** A page of the list that the filters and the search of the moment ask for. */
export const ordersPage = defineRequest<OrdersAnswer, { page: number }>(ORDERS_FETCH_ALL, {
  about: 'orders list',
  isWhole: ({ items }) => Array.isArray(items),
});

export const orderDetails = defineRequest<
  OrderAnswer & { faq?: FaqOrderEntry[] },
  { orderUID: LooseOrderUID; forceOrder: boolean }
>(ORDERS_FETCH_ONE, { isWhole: ({ data }) => Boolean(data?.id) });

export const deliveryIntervals = defineRequest<Omit<AvailableIntervals, 'date'>, { date: string }>(
  ORDERS_AVAILABLE_INTERVALS_FETCH,
  { about: 'delivery intervals' },
);

export const refusePenalty = defineRequest<RefusePenalty, OfOrder>(ORDERS_PENALTY_INFO_FETCH);

export const courierPlace = defineRequest<CourierPlace, OfOrder>(ORDERS_QV_COURIER_LOCATION_FETCH);

export const statusChange = defineRequest<
  OrderAnswer & {
    /** Now is a good moment to ask for a rating of the app. */
    shouldShowAppRate?: boolean;
    /** How many more orders the shop may take. */
    limits?: number | string;
  }
>(ORDERS_STATUS_SAVE);
export const skippedPhoto = defineRequest<OrderAnswer>(ORDERS_STATUS_SKIP);
export const refusal = defineRequest<OrderAnswer>(ORDERS_REFUSE_SAVE);
export const priceOffer = defineRequest<OrderAnswer>(ORDERS_BID_SAVE);
export const deliveryDetails = defineRequest<OrderAnswer>(ORDERS_DELIVERY_DETAILS_SAVE);
export const nearNotice = defineRequest<OrderAnswer>(ORDERS_NOTICE_NEAR);
export const courierArrival = defineRequest<OrderAnswer>(ORDERS_UPDATE_QV_DELIVERY_COURIER_TIME);
export const photoUpload = defineRequest<OrderAnswer>(UPLOAD_PHOTO);
export const refusedPhoto = defineRequest<OrderAnswer>(UPLOAD_PHOTO_REFUSE);

export const missedRemoval = defineRequest<unknown, OfOrder>(ORDERS_MISSED_REMOVE);
export const delayNotice = defineRequest(ORDERS_DELAY_SAVE);
export const promo = defineRequest(ORDERS_PROMO_SEND);
export const selfDelivery = defineRequest(ORDERS_QV_DELIVERY_CHANGE_TO_SELF);
export const missedCall = defineRequest<unknown, OfOrder>(ORDERS_QV_COURIER_COULDNT_CALL);
export const courierRating = defineRequest(ORDERS_SEND_QV_RATING);
export const shopLandmark = defineRequest(ORDERS_UPDATE_LANDMARK);
export const courierPosition = defineRequest(ORDER_SEND_LOCATION);

/** A marking code of one unit. */
interface ScannedCode extends OfOrder {
  order_item_id: number;
  code: string;
}

export const newCode = defineRequest<unknown, ScannedCode>(ORDERS_PRODUCT_QR_ADD);
export const changedCode = defineRequest<unknown, ScannedCode & { codeID: number }>(ORDERS_PRODUCT_QR_EDIT);

export const clientReview = defineRequest<RawOrder>(ORDERS_CLIENT_REVIEW_SUBMIT);
export const reviewAnswer = defineRequest<unknown, OfOrder & { reviewID: number; answer: string }>(
  ORDERS_REVIEWS_ANSWER_SAVE,
);

export interface MessageTemplate {
  id: number;
  title: string;
  template: string;
}

export const customerPhone = defineRequest<string, OfOrder>(ORDERS_FETCH_CUSTOMER_PHONE);
export const receiverPhone = defineRequest<string, OfOrder>(ORDERS_FETCH_RECEIVER_PHONE);
export const messageTemplates = defineRequest<{ templates: MessageTemplate[] }>(ORDERS_SMS_LIST_FETCH);
export const message = defineRequest(ORDERS_SMS_SEND);
