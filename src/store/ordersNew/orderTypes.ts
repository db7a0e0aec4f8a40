import {
  filled,
  flag,
  id,
  integer,
  list,
  needed,
  number,
  oneOrMore,
  or,
  record,
  sum,
  text,
  type Content,
  type RawRecord,
} from '@/core/answers/readers';
import { pictureUrl } from '@/store/fixProtocolRelativeUrl';
import type {
  DELIVERY_TIME_TYPES,
  PHOTO_REACTION,
  STATE,
  STATUS,
  ValueOf,
} from '@/store/ordersNew/orderConstants';
import type { ReviewType } from '@/store/ordersNew/reviewTypes';

export type OrderStatus = ValueOf<typeof STATUS>;
export type OrderState = ValueOf<typeof STATE>;

/** Names an order in actions, routes and notices. */
export interface OrderUID {
  id: number;
  type: string;
}

/** A reference from outside: a notice or a chat may know the id only, and as a text. */
export interface LooseOrderUID {
  id?: number | string;
  type?: string;
}

/** One line of an order. */
export const orderProduct = record({
  /** 1 main product, 2 additional product, 3 surcharge, 4 postcard. */
  type: integer,
  id: or(id, 0),
  /** The order line that marking codes are stored under. */
  order_item_id: integer,
  name: text,
  photo: pictureUrl,
  /** One of which the number can't be read is there all the same. */
  cnt: or(number, 1),
  sum,
  desc: text,
  filling: text,
  url_full: text,
  /** The line is the delivery itself. */
  is_delivery: flag,
  /** Each unit needs a marking code. */
  is_code_nomenclature: flag,
  code_nomenclature: list(record({ id: integer, code: needed(text) })),
  /** The text of a postcard. */
  message: text,
});
export type OrderProduct = Content<typeof orderProduct>;

export interface OrderTime {
  /** Unix seconds; absent when the server sends no readable time. */
  from?: number;
  to?: number;
  type?: ValueOf<typeof DELIVERY_TIME_TYPES>;
  /** Minutes ahead of UTC in which the times are shown. */
  offset: number;
}

export interface OrderAddress {
  city: string;
  address: string;
  regionName?: string;
  geocode?: { lat: number; lng: number };
}

export interface OrderReview {
  type: ReviewType;
  /** Marks from 1 to 5; a mark that wasn't given is not a number. */
  complianceRate: number;
  flowRate: number;
  courierRate: number;
  communicationRate: number;
  id: number;
  name?: string;
  dt?: number;
  /** The shop's answer. */
  answer?: string;
  text?: string;
}

export const qvCourier = record({
  name: text,
  /** The shop's rating of the courier. */
  rating: number,
  qvRating: text,
  phone: text,
  phone_extension: text,
  way_of_moving_id: integer,
  /** `QV_DELIVERY_COURIER_SEARCH_STATUS` */
  status: integer,
  estimatedTime: text,
});
export type QvCourier = Content<typeof qvCourier>;

/** The delivery by the marketplace's own courier. */
export const qvDeliveryInfo = record({
  /** `QV_DELIVERY_STATUS`: a later step is a larger number. */
  orderStatus: integer,
  isAvailable: flag,
  isRejected: flag,
  isUltraViolence: flag,
  modalStatus: record({ rejected: flag, notification: flag }),
  courier: filled(qvCourier),
  /** When the courier comes to the shop. */
  courierTime: record({ from: text, to: text, stringDate: text }),
  deliveryIntervals: list(record({ from: needed(text), to: needed(text) })),
  sum: record({ refund: text }),
  shopAddresses: list(record({ id: needed(id), address: or(text, '') })),
  shopLandmark: text,
  showCourierMap: flag,
  countCourierInCity: integer,
  inShowWaiting: record({
    /** `QV_DELIVERY_PAID_WAITING_STATUS` */
    status: needed(integer),
    paid_time_stamp: or(number, 0),
    max_wait_time_stamp: or(number, 0),
    sum_by_minute: or(number, 0),
  }),
});
export type QvDeliveryInfo = Content<typeof qvDeliveryInfo>;

/** The parcel of an order sent by post. Its dates become texts such as "5 March". */
export const mailDeliveryInfo = record({
  /** `CDEK_DELIVERY_TYPE` */
  transfer_type: integer,
  post_office: record({ address: text, schedule: oneOrMore(text), lat: number, lng: number }),
  track_number: text,
  invoice_url: text,
  barcode_url: text,
  date_send_to_post: text,
  date_from: text,
  date_to: text,
  date_finished: text,
  end_date_to_pickup: text,
});
export type MailDeliveryInfo = Content<typeof mailDeliveryInfo>;

/** Kept as it was sent: no screen shows it. */
export type SumFormula = RawRecord & { marketPlacePaid?: unknown };

export const orderInvoice = record({
  type: text,
  status: text,
  is_deleted: flag,
  sum,
  currency: text,
});
export type OrderInvoice = Content<typeof orderInvoice>;

const amount = { name: or(text, ''), amount: sum };
export const amountDetail = record({ ...amount, details: list(record(amount)) });
export type AmountDetail = Content<typeof amountDetail>;

export const deliveryCallWarning = record({ show: flag, text1: text, text2: text });

/** An order as the whole app knows it. Fields marked optional are absent when the server doesn't send them. */
export interface OrderRecord {
  /** Transferred, cancelled by the customer, refused with a reason or deleted. */
  isMissed: boolean;
  id: number;
  dt: number;
  type: string;
  uid: OrderUID;
  photo: string;
  /** The server's: 1 new, 2 accepted, 3 done, 4 in delivery, 7 ready for pick-up. */
  status: number;
  /** Of a parcel: `CDEK_STATUS`. */
  realStatus: number;
  courierLeft?: boolean;
  isDeliveryImitation: boolean;
  isSelfDelivered: boolean;
  isPickup: boolean;
  pickupCode: string;
  isUltraViolence?: boolean;
  /** The marketplace's courier delivers. */
  isUsingQvDelivery: boolean;
  isCDEKOrder: boolean;
  hasTransferBid?: boolean;
  photoBeforeDelivery: string;
  photoBeforeDeliveryWasSkipped: boolean;
  photoAfterDelivery: string;
  photoAfterDeliveryRefused?: boolean;
  /** The shop has rated the customer. */
  hasUserReview?: boolean;
  hasReceiverReview: boolean;
  refuse_type_reason: string;
  clientID: number;
  hasDispute?: boolean;
  isDisputeActive?: boolean;
  disputeChatID?: number | string;
  productID: number;
  /** The part of the day that the sender asked for: 1 before noon, 2 after. */
  conformDayPart?: number;
  addressDetails?: string;
  isShopCanEditAddressOrTime: boolean;
  deliveryCallWarning?: Content<typeof deliveryCallWarning>;
  floristID?: number;
  /** The digits of the phone when the courier has no id; null for parcels. */
  courierID?: number | null;
  road?: { distance: number; time: number };
  fastest?: { time: number; sum: number; sumOrigin: number; success?: boolean };
  mainProducts: OrderProduct[];
  additionalProducts: OrderProduct[];
  surchargeProducts: OrderProduct[];
  postcards: OrderProduct[];
  /** Seconds left to accept the order. */
  timeBeforeTransfer: number;
  transferType: number;
  sum?: number | string;
  sumIncome?: number | string;
  sumFormula?: SumFormula;
  /** The recipient was told that the courier is near. */
  isNear: boolean;
  isPaid?: boolean;
  paytype?: string;
  makePhotoWithReceiver: boolean;
  invoices?: OrderInvoice[];
  bouquetType?: string;
  deliveryCode?: number | string;
  /** Fetched on demand, and forgotten with the next answer that brings the order. */
  customerPhone: string;
  receiverPhone: string;
  customerPhoneOrig?: string;
  receiverPhoneOrig?: string;
  customerName?: string;
  customerRating: number;
  customerComment: string;
  shopComment?: string;
  customerAnonym?: boolean;
  customerAvatar: string;
  currency: string;
  receiverName?: string;
  receiverIsCustomer: boolean;
  acceptedBy?: string;
  chatID?: number | string;
  photoReaction: ValueOf<typeof PHOTO_REACTION>;
  shopClientRefused: boolean;
  hasClientRefuse: boolean;
  wasTransfered: boolean;
  refuseReason?: string;
  wasDeleted?: boolean;
  timeToDelivery: number;
  detailing: AmountDetail[];
  detailingTitle: string;
  deliveredTime: string;
  hasRiskOfDelay: boolean;
  usedDelayNotif: boolean;
  isNotOnTime: boolean;
  hasAnyDelay: boolean;
  transferPrices: Record<'normal' | 'lower' | 'higher' | 'bid', number | string | null>;
  isDeliveryToday?: boolean;
  isLikeDeliveryToday?: boolean;
  isDeliveryTomorrow?: boolean;
  isDeliveryInFuture?: boolean;
  isDeliveryBlocking?: boolean;
  isDeliveryInNight?: boolean;
  isDeliveryInMorning?: boolean;
  minutesToDelivery?: number;
  isHot?: boolean;
  inAppStatus: OrderStatus;
  userReviewRating: number;
  withoutRecipientNotify: boolean;
  qvDelivery?: QvDeliveryInfo;
  qvCourierInfo?: QvCourier;
  isMarketplace?: boolean;
  cityID?: number | string;
  requiredPrevPhoto: boolean;
  mailDelivery?: MailDeliveryInfo;
  isByShopDeliveryFlow: boolean;
  isDeliveryByShop: boolean;
}

/** An order as the server sends it. Numbers and flags may come as texts, and any key may be missing. */
export type RawOrder = RawRecord;

/** The orders of an answer, ready for the store. The maps' keys are order ids. */
export interface ExtractedOrders {
  reviews: Record<number, OrderReview[]>;
  address: Record<number, OrderAddress>;
  time: Record<number, OrderTime>;
  orders: OrderRecord[];
}
