import { twoDigits } from '@/core/time/time';

export type ValueOf<T> = T[keyof T];

export const DELIVERY_TIME_TYPES = {
  /** To be agreed with the recipient. */
  RECEIVER: 'RECEIVER',
  FASTEST: 'FASTEST',
  /** A window from a start to an end. */
  GENERAL: 'GENERAL',
} as const;

/** Where an order stands, as the server says it. */
export const SERVER_STATUS = { NEW: 1, ACCEPTED: 2, DONE: 3, IN_DELIVERY: 4, READY_FOR_PICKUP: 7 } as const;

/** Where an order stands, as the app sees it. */
export const STATUS = {
  NEW: 'new',
  ACCEPTED: 'accepted',
  PHOTO: 'photo',
  DELIVERY_COURIER: 'courier',
  DELIVERY_SELF: 'self_delivery',
  COMPLETED: 'completed',
  READY: 'ready',
  MISSED_TRANSFER: 'missed_transfer',
  MISSED_REFUSE: 'missed_refuse',
  REFUSED: 'refused',
} as const;

/** What the order screen shows. */
export const STATE = {
  NEW_DEFAULT: 'new_default',
  NEW_FASTEST: 'new_fastest',
  NEW_NEAREST: 'new_nearest',
  NEW_CATALOG: 'new_catalog',
  NEW_OTHER: 'new_other',
  NEW_AUCTION: 'new_auction',
  ACCEPTED: 'accepted',
  PHOTO: 'photo',
  DELIVERY_OTHER_USER: 'delivery_other_user',
  DELIVERY_CURRENT_USER: 'delivery_current_user',
  COMPLETED: 'completed',
  READY: 'ready',
  MISSED_TRANSFER: 'missed_transfer',
  MISSED_REFUSE: 'missed_refuse',
} as const;

/** How far the marketplace's courier has come. Compared by size: a later step is a larger number. */
export const QV_DELIVERY_STATUS = {
  EXPIRED: -20,
  CANCEL: -10,
  WAITING: -5,
  NEW: 0,
  ACCEPTED: 10,
  WENT_TO_STORE: 15,
  ARRIVED: 20,
  BEGIN: 30,
  BACK_TO_STORE: 33,
  FINISHED: 40,
} as const;

export const QV_DELIVERY_COURIER_SEARCH_STATUS = { WAITING_SEARCH: 0, SEARCHING: 1, FOUND: 2 } as const;

/** The courier's waiting at the shop: free at first, then paid. */
export const QV_DELIVERY_PAID_WAITING_STATUS = { FREE: 10, PAID: 20 } as const;

export const QV_DELIVERY_MOBILITY_TYPE = { FOOT: 10, CAR: 20 } as const;

/** What the customer said of the photo before delivery. */
export const PHOTO_REACTION = { NONE: 0, LIKE: 1, DISLIKE: 2 } as const;

/** The error of a change that the postal service refused because of the shop's key. */
export const WRONG_CDEK_KEY = 15;

/** Where a parcel sent by post stands. */
export const CDEK_STATUS = {
  PACKED: 10,
  POST_DELIVERY: 11,
  AWAIT_POST_OFFICE_PICKUP: 12,
  POST_COURIER_LEFT: 13,
} as const;

export const CDEK_DELIVERY_TYPE = { OFFICE: 1, COURIER: 2 } as const;

const HALF_HOURS = Array.from({ length: 49 }, (_, index) => {
  const minutes = Math.min(index * 30, 24 * 60 - 1);
  return `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`;
});

/** The half hours of a day. The last one ends at 23:59, since no clock shows 24:00. */
export const DELIVERY_INTERVALS = HALF_HOURS.slice(1).map((to, index) => ({ from: HALF_HOURS[index], to }));

/** In the list's day filter: the orders that want something done, whatever their day. */
export const IMPORTANT_DAY = -1;

/** The type of the training order, which the app answers by itself. */
export const FAKE_ORDER_TYPE = 'fake_order';

/** The counts of the list before the first answer has brought them. */
export const NOT_COUNTED = {
  all: 0,
  today: 0,
  tomorrow: 0,
  new: 0,
  accepted: 0,
  ready: 0,
  delivery: 0,
  finished: 0,
};

/** The type of an invoice that the marketplace has made for the delivery. Any other is the shop's own. */
export const INVOICE_BY_MARKETPLACE = 'auto_delivery';
