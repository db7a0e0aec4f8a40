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
import {
  anything,
  dictionary,
  flag,
  integer,
  list,
  listed,
  needed,
  or,
  record,
  sum,
  text,
  untouched,
  yes,
  type Content,
} from '@/core/answers/readers';
import { defineRequest, telling } from '@/core/request/defineRequest';
import { faqOrderEntry } from '@/store/faq/faqRequests';
import { pictureUrl } from '@/store/fixProtocolRelativeUrl';
import { orderIDs, orderNews } from '@/store/ordersNew/orderAnswers';
import type { LooseOrderUID, OrderUID } from '@/store/ordersNew/orderTypes';

interface OfOrder {
  orderUID: OrderUID;
}
const ofOrder = telling<OfOrder>();

/** Most changes of an order are answered with the order as it is now. `orderExtractor` reads it. */
export const orderAnswer = record({ data: untouched });
export type OrderAnswer = Content<typeof orderAnswer>;

/** A change of an order, or something else of it that is answered with the order. */
export const orderChange = (type: string) => defineRequest(type, yes(orderAnswer), { news: orderNews(type) });

/** Counts of the tabs; the server may send more of them. */
const counters = dictionary(integer);
export type OrdersCounters = Content<typeof counters>;

const ordersAnswer = record({
  items: list((raw) => (orderIDs([raw]).length > 0 ? untouched(raw) : undefined)),
  /** The orders that are under way, for the people who work on them. */
  actual: list(untouched),
  pages: integer,
  total: counters,
});
export type OrdersAnswer = Content<typeof ordersAnswer>;

/** A day as "05 03 2026", or a time of it. */
const hint = { value: needed(text), label: or(text, ''), valid: or(flag, false) };
const dayHint = record(hint);
const intervalHint = record({ ...hint, from: or(text, ''), to: or(text, '') });

const availableIntervals = record({ dates: listed(dayHint), intervals: listed(intervalHint) });
export interface AvailableIntervals extends Content<typeof availableIntervals> {
  /** The day that the intervals belong to. */
  date: string;
}

/** What refusing an order costs the shop, and a page on it. */
const penalty = record({ penalty: sum, link: text });
export type RefusePenalty = Content<typeof penalty>;

/** With a map picture. */
const place = record({ comment: text, url: pictureUrl });
export type CourierPlace = Content<typeof place>;

/** A page of the list that the filters and the search of the moment ask for. */
export const ordersPage = defineRequest(ORDERS_FETCH_ALL, ordersAnswer, {
  meta: telling<{ page: number; isRenewal?: boolean; staying?: number[] }>(),
  about: 'orders list',
  isWhole: ({ items }) => !!items,
  news: { of: 'order', ids: ({ items }) => orderIDs(items), isAll: ({ page }) => page === 1 },
});

export const orderDetails = defineRequest(
  ORDERS_FETCH_ONE,
  record({ data: untouched, faq: list(faqOrderEntry) }),
  {
    meta: telling<{ orderUID: LooseOrderUID; forceOrder: boolean }>(),
    isWhole: ({ data }) => Boolean(data?.id),
    news: orderNews(ORDERS_FETCH_ONE),
  },
);

export const deliveryIntervals = defineRequest(ORDERS_AVAILABLE_INTERVALS_FETCH, availableIntervals, {
  meta: telling<{ date: string }>(),
  about: 'delivery intervals',
});

export const refusePenalty = defineRequest(ORDERS_PENALTY_INFO_FETCH, penalty, { meta: ofOrder });

export const courierPlace = defineRequest(ORDERS_QV_COURIER_LOCATION_FETCH, place, { meta: ofOrder });

export const statusChange = defineRequest(
  ORDERS_STATUS_SAVE,
  yes(
    record({
      data: untouched,
      /** Some changes hold the order one step further in. */
      order: orderAnswer,
      /** Now is a good moment to ask for a rating of the app. */
      shouldShowAppRate: flag,
      /** How many more orders the shop may take. */
      limits: integer,
    }),
  ),
  { news: orderNews(ORDERS_STATUS_SAVE) },
);
export const skippedPhoto = orderChange(ORDERS_STATUS_SKIP);
export const refusal = orderChange(ORDERS_REFUSE_SAVE);
export const priceOffer = orderChange(ORDERS_BID_SAVE);
export const deliveryDetails = orderChange(ORDERS_DELIVERY_DETAILS_SAVE);
export const nearNotice = orderChange(ORDERS_NOTICE_NEAR);
export const courierArrival = orderChange(ORDERS_UPDATE_QV_DELIVERY_COURIER_TIME);
export const photoUpload = orderChange(UPLOAD_PHOTO);
export const refusedPhoto = orderChange(UPLOAD_PHOTO_REFUSE);

export const missedRemoval = defineRequest(ORDERS_MISSED_REMOVE, yes(), { meta: ofOrder });
export const delayNotice = defineRequest(ORDERS_DELAY_SAVE, yes());
export const promo = defineRequest(ORDERS_PROMO_SEND, anything);
export const selfDelivery = defineRequest(ORDERS_QV_DELIVERY_CHANGE_TO_SELF, anything);
export const missedCall = defineRequest(ORDERS_QV_COURIER_COULDNT_CALL, anything, { meta: ofOrder });
export const courierRating = defineRequest(ORDERS_SEND_QV_RATING, anything);
export const shopLandmark = defineRequest(ORDERS_UPDATE_LANDMARK, anything);
export const courierPosition = defineRequest(ORDER_SEND_LOCATION, anything);

/** A marking code of one unit. */
interface ScannedCode extends OfOrder {
  order_item_id: number;
  code: string;
}

export const newCode = defineRequest(ORDERS_PRODUCT_QR_ADD, anything, { meta: telling<ScannedCode>() });
export const changedCode = defineRequest(ORDERS_PRODUCT_QR_EDIT, anything, {
  meta: telling<ScannedCode & { codeID: number }>(),
});

export const clientReview = defineRequest(ORDERS_CLIENT_REVIEW_SUBMIT, yes(untouched));
export const reviewAnswer = defineRequest(ORDERS_REVIEWS_ANSWER_SAVE, anything, {
  meta: telling<OfOrder & { reviewID: number; answer: string }>(),
});

const messageTemplate = record({ id: needed(integer), title: or(text, ''), template: or(text, '') });
export type MessageTemplate = Content<typeof messageTemplate>;

export const customerPhone = defineRequest(ORDERS_FETCH_CUSTOMER_PHONE, text, { meta: ofOrder });
export const receiverPhone = defineRequest(ORDERS_FETCH_RECEIVER_PHONE, text, { meta: ofOrder });
export const messageTemplates = defineRequest(
  ORDERS_SMS_LIST_FETCH,
  record({ templates: listed(messageTemplate) }),
);
export const messageSending = defineRequest(ORDERS_SMS_SEND, anything);
