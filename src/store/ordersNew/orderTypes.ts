import type {
  CDEK_DELIVERY_TYPE,
  DELIVERY_TIME_TYPES,
  PHOTO_REACTION,
  QV_DELIVERY_COURIER_SEARCH_STATUS,
  QV_DELIVERY_PAID_WAITING_STATUS,
  QV_DELIVERY_STATUS,
  STATE,
  STATUS,
  ValueOf,
} from '@/store/ordersNew/orderConstants';
import type { ReviewType } from '@/store/ordersNew/reviewTypes';
import type { RawRecord } from '@/store/readRaw';
import type { Flag } from '@/store/sessionTypes';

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

/** One line of an order, as the server sends it. */
export interface OrderProduct {
  /** 1 main product, 2 additional product, 3 surcharge, 4 postcard. */
  type?: number | string;
  id: number | string;
  /** The order line that marking codes are stored under. */
  order_item_id?: number;
  name?: string;
  photo?: string;
  cnt?: number | string;
  sum?: number | string;
  desc?: string;
  filling?: string;
  url_full?: string;
  /** The line is the delivery itself. */
  is_delivery?: Flag;
  /** Each unit needs a marking code. */
  is_code_nomenclature?: Flag;
  code_nomenclature?: { id?: number; code: string }[];
  /** The text of a postcard. */
  message?: string;
}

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

export interface QvCourier {
  name?: string;
  /** The shop's rating of the courier. */
  rating?: number | string;
  qvRating?: number | string;
  phone?: string;
  phone_extension?: string;
  way_of_moving_id?: number;
  status?: ValueOf<typeof QV_DELIVERY_COURIER_SEARCH_STATUS>;
  estimatedTime?: string;
}

/** The delivery by the marketplace's own courier, as the server sends it. */
export interface QvDeliveryInfo {
  orderStatus?: ValueOf<typeof QV_DELIVERY_STATUS>;
  isAvailable?: boolean;
  isRejected?: boolean;
  isUltraViolence?: boolean;
  modalStatus?: { rejected?: boolean; notification?: boolean };
  courier?: QvCourier;
  /** When the courier comes to the shop. */
  courierTime?: { from?: string; to?: string; stringDate?: string };
  deliveryIntervals?: { from: string; to: string }[];
  sum?: { refund?: number | string };
  shopAddresses?: { id: number; address: string }[];
  shopLandmark?: string;
  showCourierMap?: boolean;
  countCourierInCity?: number;
  inShowWaiting?: {
    status: ValueOf<typeof QV_DELIVERY_PAID_WAITING_STATUS>;
    paid_time_stamp: number;
    max_wait_time_stamp: number;
    sum_by_minute: number;
  };
}

/** The parcel of an order sent by post. Its dates are texts such as "5 March". */
export interface MailDeliveryInfo {
  transfer_type?: ValueOf<typeof CDEK_DELIVERY_TYPE>;
  post_office?: { address?: string; schedule?: string[]; lat?: number | string; lng?: number | string };
  track_number?: string;
  invoice_url?: string;
  barcode_url?: string;
  date_send_to_post?: string;
  date_from?: string;
  date_to?: string;
  date_finished?: string;
  end_date_to_pickup?: string;
}

export interface SumFormula {
  formula?: string;
  /** Rows of kind, amount and text. */
  desc?: [number, number | string, string][];
  marketPlacePaid?: unknown;
}

export interface OrderInvoice {
  type?: string;
  status?: string;
  is_deleted?: string;
  sum?: number | string;
  currency?: string;
}

export interface AmountDetail {
  name: string;
  amount: number | string;
  details?: AmountDetail[];
}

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
  hasDispute?: Flag;
  isDisputeActive?: boolean;
  disputeChatID?: number | string;
  productID: number;
  /** The part of the day that the sender asked for: 1 before noon, 2 after. */
  conformDayPart?: number | string;
  addressDetails?: string;
  isShopCanEditAddressOrTime: boolean;
  deliveryCallWarning?: { show?: boolean; text1?: string; text2?: string };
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
  deliveryCode?: string;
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
  acceptedBy?: unknown;
  chatID?: number | string;
  photoReaction: ValueOf<typeof PHOTO_REACTION>;
  shopClientRefused: boolean;
  hasClientRefuse: boolean;
  wasTransfered: boolean;
  refuseReason?: string;
  wasDeleted?: Flag;
  timeToDelivery: number;
  detailing: AmountDetail[];
  detailingTitle: string;
  deliveredTime: string;
  hasRiskOfDelay: boolean;
  usedDelayNotif: boolean;
  isNotOnTime: boolean;
  hasAnyDelay: boolean;
  transferPrices: { normal: unknown; lower: unknown; higher: unknown; bid: unknown };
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
  userReviewRating: number | string;
  withoutRecipientNotify: boolean;
  qvDelivery?: QvDeliveryInfo;
  qvCourierInfo?: QvCourier;
  isMarketplace?: boolean;
  cityID?: number | string;
  requiredPrevPhoto: Flag;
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
