import { dayjs } from '@/core/time/dayjs';
import { daysUntil, hourAt } from '@/store/ordersNew/dayAt';
import { CDEK_STATUS, PHOTO_REACTION, SERVER_STATUS, STATE, STATUS } from '@/store/ordersNew/orderConstants';
import type {
  MailDeliveryInfo,
  OrderProduct,
  OrderRecord,
  OrderState,
  OrderStatus,
  OrderTime,
  OrderUID,
  RawOrder,
  SumFormula,
} from '@/store/ordersNew/orderTypes';
import { isCode, toBlock, toFlag, toInteger, toNumber, toPhoneKey, toUrl } from '@/store/readRaw';

const SECONDS_TO_ACCEPT = 180;

/** Minutes before the delivery from which an order is hot. */
const HOT = 90;

const DELIVERY = { PICKUP: 4, IMITATION: 30, CDEK: 31, BY_MARKETPLACE: [5, 23, 26] };
const REFUSED_BY_CLIENT = 5;

type Reader<T> = (raw: RawOrder) => T | undefined;

const integer =
  (key: string): Reader<number> =>
  (raw) =>
    toInteger(raw[key]);
const url =
  (key: string): Reader<string> =>
  (raw) =>
    toUrl(raw[key]);
const flag =
  (key: string): Reader<boolean> =>
  (raw) =>
    toFlag(raw[key]);
const truth =
  (key: string): Reader<boolean> =>
  (raw) =>
    Boolean(raw[key]);
const asSent =
  <T>(key: string): Reader<T> =>
  (raw) =>
    raw[key] as T | undefined;
const asSentOr =
  <T>(key: string, empty: T): Reader<T> =>
  (raw) =>
    (raw[key] as T) || empty;
const deliveredBy =
  (...codes: number[]): Reader<boolean> =>
  (raw) =>
    isCode(raw.deliverytype, ...codes);

const isCDEK = (raw: RawOrder) => isCode(raw.deliverytype, DELIVERY.CDEK) && Boolean(raw.delivery_settings);

const getType = ({ type }: RawOrder) => (type === 'crm' ? 'crm-usual' : String(type || ''));

const isMissed = (raw: RawOrder) =>
  raw.type === 'OrderMissed' ||
  Boolean(raw.was_transfered || raw.has_client_refuse || raw.refuse_type_reason || raw.deleted);

const isShopClientRefused = ({ refuse, status }: RawOrder) =>
  isCode(refuse, REFUSED_BY_CLIENT) && !isCode(status, SERVER_STATUS.DONE, SERVER_STATUS.NEW);

const isInWork = (raw: RawOrder) =>
  !isCode(raw.status, SERVER_STATUS.NEW, SERVER_STATUS.DONE) && !isMissed(raw) && !isShopClientRefused(raw);

const inWork =
  (key: string): Reader<boolean> =>
  (raw) =>
    Boolean(raw[key]) && isInWork(raw);

/** A courier from outside has no id and is known by the phone, as among the staff. */
function getCourierID(raw: RawOrder): number | null | undefined {
  if (isCDEK(raw)) return null;
  if (!raw.courier) return undefined;
  const { id, phone } = toBlock(raw.courier);
  return Number(id) || !phone ? toInteger(id) : toPhoneKey(phone);
}

function getSumFormula(raw: RawOrder): SumFormula | undefined {
  const formula = raw.sum_formula as SumFormula | undefined;
  return formula && raw.is_marketplace && raw.customer_paid_desc
    ? { ...formula, marketPlacePaid: raw.customer_paid_desc }
    : formula;
}

const MAIL_DATES = [
  'date_send_to_post',
  'date_from',
  'date_to',
  'date_finished',
  'end_date_to_pickup',
] as const;

function getMailDelivery(raw: RawOrder): MailDeliveryInfo | undefined {
  if (!isCDEK(raw)) return undefined;
  const mail: MailDeliveryInfo = { ...toBlock(raw.delivery_settings) };
  for (const key of MAIL_DATES) {
    const date = mail[key] ? dayjs(mail[key]) : undefined;
    if (date?.isValid()) mail[key] = date.format('D MMMM');
  }
  return mail;
}

const PRODUCT_LISTS = {
  1: 'mainProducts',
  2: 'additionalProducts',
  3: 'surchargeProducts',
  4: 'postcards',
} as const;

type ProductLists = Record<(typeof PRODUCT_LISTS)[keyof typeof PRODUCT_LISTS], OrderProduct[]>;

export function extractProductsAndAdditions(raw: RawOrder): ProductLists {
  const lists: ProductLists = {
    mainProducts: [],
    additionalProducts: [],
    surchargeProducts: [],
    postcards: [],
  };
  for (const product of Array.isArray(raw.products) ? (raw.products as OrderProduct[]) : []) {
    const name = PRODUCT_LISTS[Number(product?.type) as keyof typeof PRODUCT_LISTS];
    // One of which the number can't be read is there all the same.
    const isCounted = Number.isFinite(Number(product?.cnt ?? 1));
    if (name) lists[name].push(isCounted ? product : { ...product, cnt: 1 });
  }
  return lists;
}

/** The fields that need the raw order only. A reader that gives nothing leaves its field out. */
const FIELDS: { [Field in keyof OrderRecord]?: Reader<OrderRecord[Field]> } = {
  isMissed,
  id: integer('id'),
  dt: integer('dt'),
  type: getType,
  uid: (raw) => ({ id: toInteger(raw.id), type: getType(raw) }),
  photo: url('photo'),
  status: integer('status'),
  realStatus: integer('real_status'),
  courierLeft: flag('courier_left'),
  isDeliveryImitation: deliveredBy(DELIVERY.IMITATION),
  isSelfDelivered: () => false,
  isPickup: deliveredBy(DELIVERY.PICKUP),
  pickupCode: (raw) => String(raw.pickup_code || '').replace(/(\d{3})(\d{2})(\d{2})/, '$1 $2 $3'),
  isUltraViolence: (raw) => toBlock(raw.qvDelivery).isUltraViolence as boolean | undefined,
  isUsingQvDelivery: deliveredBy(...DELIVERY.BY_MARKETPLACE),
  isCDEKOrder: isCDEK,
  hasTransferBid: flag('has_transfer_bid'),
  photoBeforeDelivery: url('flowphoto_prev'),
  photoBeforeDeliveryWasSkipped: truth('flowphoto_prev_skipped'),
  photoAfterDelivery: url('flowphoto'),
  photoAfterDeliveryRefused: flag('refused_to_take_photo'),
  hasUserReview: flag('hasUserReview'),
  hasReceiverReview: (raw) => Boolean(toBlock(toBlock(raw.reviews).receiver).flow_rate),
  refuse_type_reason: asSentOr('refuse_type_reason', ''),
  clientID: integer('user'),
  hasDispute: asSent('hasDispute'),
  isDisputeActive: flag('disputeState'),
  disputeChatID: asSent('disputeChatId'),
  productID: integer('product'),
  conformDayPart: asSent('conform_day_part'),
  addressDetails: asSent('address_details'),
  isShopCanEditAddressOrTime: truth('is_shop_can_edit_address_or_time'),
  deliveryCallWarning: (raw) => (raw.deliveryCallWarning as OrderRecord['deliveryCallWarning']) || undefined,
  floristID: (raw) => (raw.florist ? toInteger(toBlock(raw.florist).id) : undefined),
  courierID: getCourierID,
  road: (raw) => {
    const { distance, time } = toBlock(raw.road);
    return raw.road ? { distance: toInteger(distance), time: toInteger(time) } : undefined;
  },
  fastest: (raw) => {
    if (!raw.fastest) return undefined;
    const { time, sum, sum_origin: sumOrigin, is_successful: success } = toBlock(raw.fastest);
    return {
      time: toInteger(time),
      sum: toNumber(sum),
      sumOrigin: toNumber(sumOrigin),
      success: toFlag(success),
    };
  },
  timeBeforeTransfer: (raw) => (raw.time_to_accept ? toInteger(raw.time_to_accept) : SECONDS_TO_ACCEPT),
  transferType: integer('transfer_type'),
  sum: asSent('sum'),
  sumIncome: asSent('sum_income'),
  sumFormula: getSumFormula,
  isNear: truth('is_near_button'),
  isPaid: flag('paid'),
  paytype: asSent('paytype'),
  makePhotoWithReceiver: (raw) => Boolean(toFlag(raw.make_photo)),
  invoices: asSent('surcharge'),
  bouquetType: asSent('bouquet_type'),
  deliveryCode: asSent('pickup_code'),
  customerPhone: () => '',
  receiverPhone: () => '',
  customerPhoneOrig: asSent('custphone'),
  receiverPhoneOrig: asSent('phone'),
  customerName: asSent('custname'),
  customerRating: (raw) => toNumber(raw.customer_rating),
  customerComment: asSentOr('shop_additional_info', ''),
  shopComment: asSent('info'),
  customerAnonym: flag('anonim'),
  customerAvatar: url('customer_avatar'),
  currency: asSentOr('currency', ''),
  receiverName: asSent('firstname'),
  receiverIsCustomer: ({ receiverIsCustomer, phone, custphone }) =>
    Boolean(receiverIsCustomer === undefined ? phone && phone === custphone : receiverIsCustomer),
  acceptedBy: asSent('accepted_by'),
  chatID: asSent('chat_id'),
  photoReaction: asSentOr('photo_reaction', PHOTO_REACTION.NONE),
  shopClientRefused: isShopClientRefused,
  hasClientRefuse: truth('has_client_refuse'),
  wasTransfered: truth('was_transfered'),
  refuseReason: asSent('refuse_reason'),
  wasDeleted: asSent('deleted'),
  timeToDelivery: integer('time_to_dt_from'),
  detailing: (raw) => (raw.detailing as OrderRecord['detailing']) || [],
  detailingTitle: asSentOr('detailingTitle', ''),
  deliveredTime: asSentOr('delivered_time', ''),
  hasRiskOfDelay: inWork('risk_of_delay'),
  usedDelayNotif: inWork('sms_sent'),
  isNotOnTime: inWork('not_on_time'),
  hasAnyDelay: (raw) => Boolean(raw.risk_of_delay || raw.sms_sent || raw.not_on_time) && isInWork(raw),
  transferPrices: (raw) => {
    const { normal, lower, higher, bid } = toBlock(raw.transfer_prices);
    return raw.transfer_prices
      ? { normal, lower, higher, bid }
      : { normal: raw.sum_income, lower: null, higher: null, bid: null };
  },
  userReviewRating: asSentOr('userReviewRating', 0),
  withoutRecipientNotify: truth('withoutRecipientNotify'),
  qvDelivery: (raw) => (raw.qvDelivery as OrderRecord['qvDelivery']) || undefined,
  qvCourierInfo: (raw) =>
    (raw.qvCourierInfo || toBlock(raw.qvDelivery).courier || undefined) as OrderRecord['qvCourierInfo'],
  isMarketplace: (raw) => (raw.is_marketplace ? true : undefined),
  cityID: (raw) => (raw.city_id as number) || undefined,
  requiredPrevPhoto: ({ required_prevphoto: required = true }) =>
    required as OrderRecord['requiredPrevPhoto'],
  mailDelivery: getMailDelivery,
  isByShopDeliveryFlow: truth('is_by_shop_delivery_flow'),
  isDeliveryByShop: truth('is_delivery_by_shop'),
};

const READERS = Object.entries(FIELDS) as [string, Reader<unknown>][];

/** How the delivery's start stands to now; nothing without a start. */
function getDayFlags(raw: RawOrder, { from, offset }: OrderTime): Partial<OrderRecord> {
  if (!from) return {};
  const days = daysUntil(from, offset);
  const hour = hourAt(from, offset);
  const minutes = Math.trunc((from * 1000 - Date.now()) / 60_000) || 0;
  return {
    isDeliveryToday: days === 0,
    isLikeDeliveryToday: days < 0 && inWork('not_on_time')(raw),
    isDeliveryTomorrow: days === 1,
    isDeliveryInFuture: days > 0,
    isDeliveryBlocking: days > 1 || (days === 1 && hour > 13),
    isDeliveryInNight: hour >= 1 && hour <= 5,
    isDeliveryInMorning: hour >= 6 && hour <= 11,
    minutesToDelivery: minutes,
    isHot: minutes > 0 && minutes <= HOT && isInWork(raw),
  };
}

function getInAppStatus(raw: RawOrder): OrderStatus {
  if (raw.has_client_refuse || raw.refuse_type_reason) return STATUS.MISSED_REFUSE;
  if (raw.was_transfered) return STATUS.MISSED_TRANSFER;
  if (isCode(raw.status, SERVER_STATUS.NEW)) return STATUS.NEW;
  if (isCode(raw.status, SERVER_STATUS.ACCEPTED)) {
    const isPacked = isCDEK(raw) && isCode(raw.real_status, CDEK_STATUS.PACKED);
    return isPacked || raw.flowphoto_prev || raw.flowphoto_prev_skipped ? STATUS.PHOTO : STATUS.ACCEPTED;
  }
  return isCode(raw.status, SERVER_STATUS.IN_DELIVERY, SERVER_STATUS.READY_FOR_PICKUP)
    ? STATUS.DELIVERY_COURIER
    : STATUS.COMPLETED;
}

/** Builds the record that the whole app works with. The time is that of the same raw order. */
export function extract(raw: RawOrder, time: OrderTime): OrderRecord {
  const record: Record<string, unknown> = {};
  for (const [field, read] of READERS) {
    const value = read(raw);
    if (value !== undefined) record[field] = value;
  }
  Object.assign(record, extractProductsAndAdditions(raw), getDayFlags(raw, time), {
    inAppStatus: getInAppStatus(raw),
  });
  return record as unknown as OrderRecord;
}

/** Whether a new order was addressed to this shop. */
export const isOwn = (state?: OrderState): boolean =>
  state === STATE.NEW_DEFAULT || state === STATE.NEW_CATALOG;

/** The endpoint of an order request. */
export const getApiUrl = (_orderUID: Partial<OrderUID>, path = ''): string => `order/${path}`;

export function isDeliveredByUser(raw: RawOrder, userID: number | string): boolean {
  return Boolean(raw.courier_info) && String(toBlock(raw.courier_info).id) === String(userID);
}
