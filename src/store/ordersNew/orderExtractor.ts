import {
  filled,
  flag,
  id,
  integer,
  into,
  leadingInteger,
  list,
  number,
  oneOf,
  sum,
  text,
  untouched,
  type Reader,
} from '@/core/answers/readers';
import { dayjs } from '@/core/time/dayjs';
import { serverClock } from '@/platform/http/serverClock';
import { pictureUrl } from '@/store/fixProtocolRelativeUrl';
import { daysUntil, hourAt } from '@/store/ordersNew/dayAt';
import { CDEK_STATUS, PHOTO_REACTION, SERVER_STATUS, STATE, STATUS } from '@/store/ordersNew/orderConstants';
import {
  amountDetail,
  deliveryCallWarning,
  mailDeliveryInfo,
  orderInvoice,
  orderProduct,
  qvCourier,
  qvDeliveryInfo,
  type MailDeliveryInfo,
  type OrderProduct,
  type OrderRecord,
  type OrderState,
  type OrderStatus,
  type OrderTime,
  type OrderUID,
  type RawOrder,
} from '@/store/ordersNew/orderTypes';
import { phoneKey } from '@/store/staff/phoneKey';

const SECONDS_TO_ACCEPT = 180;

/** Minutes before the delivery from which an order is hot. */
const HOT = 90;

const DELIVERY = { PICKUP: 4, IMITATION: 30, CDEK: 31, BY_MARKETPLACE: [5, 23, 26] };
const REFUSED_BY_CLIENT = 5;

/** A text that the server may also write as 0 or false when there is none. */
const words = (raw: unknown): string => (raw ? text(raw) : undefined) ?? '';

const splitCode = (code: string) => code.replace(/(\d{3})(\d{2})(\d{2})/, '$1 $2 $3');

const amountOf = (raw: unknown): number => number(raw) ?? NaN;

const getType = (type: unknown) => (type === 'crm' ? 'crm-usual' : words(type));

/** A courier from outside has no id and is known by the phone, as among the staff. */
const getCourierID = ({ id: courierID, phone }: RawOrder) =>
  Number(courierID) || !phone ? leadingInteger(courierID) : phoneKey(phone);

function getSumFormula(raw: RawOrder): OrderRecord['sumFormula'] {
  const formula = untouched(raw.sum_formula);
  const paid = raw.customer_paid_desc;
  return formula && raw.is_marketplace && paid ? { ...formula, marketPlacePaid: paid } : formula;
}

const MAIL_DATES = [
  'date_send_to_post',
  'date_from',
  'date_to',
  'date_finished',
  'end_date_to_pickup',
] as const;

function getMailDelivery(raw: RawOrder): MailDeliveryInfo | undefined {
  const mail = mailDeliveryInfo(raw.delivery_settings);
  if (!mail) return undefined;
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

const products = list(orderProduct);

export function extractProductsAndAdditions(raw: RawOrder): ProductLists {
  const lists: ProductLists = {
    mainProducts: [],
    additionalProducts: [],
    surchargeProducts: [],
    postcards: [],
  };
  for (const product of products(raw.products) ?? []) {
    const name = PRODUCT_LISTS[product.type as keyof typeof PRODUCT_LISTS];
    if (name) lists[name].push(product);
  }
  return lists;
}

/** Of the fields that an order may lack, those that nearly every one has. One that isn't known is left out. */
const USUAL = [
  'addressDetails',
  'sum',
  'sumIncome',
  'sumFormula',
  'isPaid',
  'paytype',
  'invoices',
  'customerPhoneOrig',
  'receiverPhoneOrig',
  'customerName',
  'shopComment',
  'customerAnonym',
  'receiverName',
  'cityID',
] as const;

const DAY_FLAGS = [
  'isDeliveryToday',
  'isLikeDeliveryToday',
  'isDeliveryTomorrow',
  'isDeliveryInFuture',
  'isDeliveryBlocking',
  'isDeliveryInNight',
  'isDeliveryInMorning',
  'minutesToDelivery',
  'isHot',
] as const;

type Optional = keyof {
  [F in keyof OrderRecord as undefined extends OrderRecord[F] ? F : never]-?: OrderRecord[F];
};
type Rare = Exclude<
  Optional,
  (typeof USUAL)[number] | (typeof DAY_FLAGS)[number] | 'isUltraViolence' | 'mailDelivery'
>;

const invoices = list(orderInvoice);
const details = list(amountDetail);

/** The other ones, each with the server's key. */
const RARE: { [F in Rare]: [key: string, read: Reader<NonNullable<OrderRecord[F]>>] } = {
  courierLeft: ['courier_left', flag],
  hasTransferBid: ['has_transfer_bid', flag],
  photoAfterDeliveryRefused: ['refused_to_take_photo', flag],
  hasUserReview: ['hasUserReview', flag],
  hasDispute: ['hasDispute', flag],
  isDisputeActive: ['disputeState', flag],
  disputeChatID: ['disputeChatId', id],
  conformDayPart: ['conform_day_part', integer],
  deliveryCallWarning: ['deliveryCallWarning', filled(deliveryCallWarning)],
  floristID: ['florist', into(untouched, (florist) => leadingInteger(florist.id))],
  courierID: ['courier', into(untouched, getCourierID)],
  road: [
    'road',
    into(untouched, ({ distance, time }) => ({
      distance: leadingInteger(distance),
      time: leadingInteger(time),
    })),
  ],
  fastest: [
    'fastest',
    into(untouched, (fastest) => ({
      time: leadingInteger(fastest.time),
      sum: amountOf(fastest.sum),
      sumOrigin: amountOf(fastest.sum_origin),
      success: flag(fastest.is_successful),
    })),
  ],
  bouquetType: ['bouquet_type', text],
  deliveryCode: ['pickup_code', id],
  acceptedBy: ['accepted_by', text],
  chatID: ['chat_id', id],
  refuseReason: ['refuse_reason', text],
  wasDeleted: ['deleted', flag],
  qvDelivery: ['qvDelivery', qvDeliveryInfo],
  qvCourierInfo: ['qvCourierInfo', filled(qvCourier)],
  isMarketplace: ['is_marketplace', (raw) => Boolean(raw) || undefined],
};

const RARE_FIELDS = Object.entries(RARE).map(([field, [key, read]]) => ({ field, key, read }));

/** Somebody of the shop or a courier has something to do for it. */
const isInWork = ({
  status,
  isMissed,
  shopClientRefused,
}: Pick<OrderRecord, 'status' | 'isMissed' | 'shopClientRefused'>) =>
  status !== SERVER_STATUS.NEW && status !== SERVER_STATUS.DONE && !isMissed && !shopClientRefused;

/** How the delivery's start stands to now; nothing without a start. */
function getDayFlags({ from, offset }: OrderTime, canBeLate: boolean, isNotOnTime: boolean) {
  if (!from) return undefined;
  const days = daysUntil(from, offset);
  const hour = hourAt(from, offset);
  const minutes = Math.trunc((from * 1000 - serverClock.now()) / 60_000) || 0;
  return {
    isDeliveryToday: days === 0,
    isLikeDeliveryToday: days < 0 && isNotOnTime,
    isDeliveryTomorrow: days === 1,
    isDeliveryInFuture: days > 0,
    isDeliveryBlocking: days > 1 || (days === 1 && hour > 13),
    isDeliveryInNight: hour >= 1 && hour <= 5,
    isDeliveryInMorning: hour >= 6 && hour <= 11,
    minutesToDelivery: minutes,
    isHot: minutes > 0 && minutes <= HOT && canBeLate,
  };
}

/** The record as it is now: as long as nothing else changes, only the time to the delivery does. */
export function renew(order: OrderRecord, time: OrderTime): OrderRecord {
  const day = getDayFlags(time, isInWork(order), order.isNotOnTime);
  return day && DAY_FLAGS.some((name) => day[name] !== order[name]) ? { ...order, ...day } : order;
}

function getInAppStatus(raw: RawOrder, status: number, isCDEK: boolean): OrderStatus {
  if (raw.has_client_refuse || raw.refuse_type_reason) return STATUS.MISSED_REFUSE;
  if (raw.was_transfered) return STATUS.MISSED_TRANSFER;
  if (status === SERVER_STATUS.NEW) return STATUS.NEW;
  if (status === SERVER_STATUS.ACCEPTED) {
    const isPacked = isCDEK && leadingInteger(raw.real_status) === CDEK_STATUS.PACKED;
    return isPacked || raw.flowphoto_prev || raw.flowphoto_prev_skipped ? STATUS.PHOTO : STATUS.ACCEPTED;
  }
  return status === SERVER_STATUS.IN_DELIVERY || status === SERVER_STATUS.READY_FOR_PICKUP
    ? STATUS.DELIVERY_COURIER
    : STATUS.COMPLETED;
}

const reaction = oneOf(PHOTO_REACTION.NONE, PHOTO_REACTION.LIKE, PHOTO_REACTION.DISLIKE);

function getTransferPrices(raw: RawOrder): OrderRecord['transferPrices'] {
  const prices = untouched(raw.transfer_prices);
  const { normal, lower, higher, bid } = prices ?? { normal: raw.sum_income };
  return {
    normal: sum(normal) ?? null,
    lower: sum(lower) ?? null,
    higher: sum(higher) ?? null,
    bid: sum(bid) ?? null,
  };
}

/**
 * Builds the record that the whole app works with. The time is that of the same raw order. Lists bring a thousand of
 * them: what every order has is written out, since a record that grows field by field is slow to make and to compare.
 */
export function extract(raw: RawOrder, time: OrderTime): OrderRecord {
  const status = leadingInteger(raw.status);
  const way = leadingInteger(raw.deliverytype);
  const isCDEK = way === DELIVERY.CDEK && Boolean(raw.delivery_settings);
  const isMissed =
    raw.type === 'OrderMissed' ||
    Boolean(raw.was_transfered || raw.has_client_refuse || raw.refuse_type_reason || raw.deleted);
  const shopClientRefused =
    leadingInteger(raw.refuse) === REFUSED_BY_CLIENT &&
    status !== SERVER_STATUS.DONE &&
    status !== SERVER_STATUS.NEW;
  const canBeLate = isInWork({ status, isMissed, shopClientRefused });
  const orderID = leadingInteger(raw.id);
  const type = getType(raw.type);
  const isNotOnTime = canBeLate && Boolean(raw.not_on_time);
  const hasRiskOfDelay = canBeLate && Boolean(raw.risk_of_delay);
  const usedDelayNotif = canBeLate && Boolean(raw.sms_sent);
  const { mainProducts, additionalProducts, surchargeProducts, postcards } = extractProductsAndAdditions(raw);

  const day = getDayFlags(time, canBeLate, isNotOnTime);

  const order: OrderRecord = {
    isMissed,
    id: orderID,
    dt: leadingInteger(raw.dt),
    type,
    uid: { id: orderID, type },
    photo: pictureUrl(raw.photo)!,
    status,
    realStatus: leadingInteger(raw.real_status),
    isDeliveryImitation: way === DELIVERY.IMITATION,
    isSelfDelivered: false,
    isPickup: way === DELIVERY.PICKUP,
    pickupCode: raw.pickup_code ? splitCode(words(raw.pickup_code)) : '',
    isUsingQvDelivery: DELIVERY.BY_MARKETPLACE.includes(way),
    isCDEKOrder: isCDEK,
    photoBeforeDelivery: pictureUrl(raw.flowphoto_prev)!,
    photoBeforeDeliveryWasSkipped: Boolean(raw.flowphoto_prev_skipped),
    photoAfterDelivery: pictureUrl(raw.flowphoto)!,
    hasReceiverReview: Boolean(untouched(untouched(raw.reviews)?.receiver)?.flow_rate),
    refuse_type_reason: words(raw.refuse_type_reason),
    clientID: leadingInteger(raw.user),
    productID: leadingInteger(raw.product),
    isShopCanEditAddressOrTime: Boolean(raw.is_shop_can_edit_address_or_time),
    mainProducts,
    additionalProducts,
    surchargeProducts,
    postcards,
    timeBeforeTransfer: raw.time_to_accept ? leadingInteger(raw.time_to_accept) : SECONDS_TO_ACCEPT,
    transferType: leadingInteger(raw.transfer_type),
    isNear: Boolean(raw.is_near_button),
    makePhotoWithReceiver: flag(raw.make_photo) ?? false,
    customerPhone: '',
    receiverPhone: '',
    customerRating: amountOf(raw.customer_rating),
    customerComment: words(raw.shop_additional_info),
    customerAvatar: pictureUrl(raw.customer_avatar)!,
    currency: words(raw.currency),
    receiverIsCustomer: Boolean(raw.receiverIsCustomer ?? (raw.phone && raw.phone === raw.custphone)),
    photoReaction: reaction(raw.photo_reaction) ?? PHOTO_REACTION.NONE,
    shopClientRefused,
    hasClientRefuse: Boolean(raw.has_client_refuse),
    wasTransfered: Boolean(raw.was_transfered),
    timeToDelivery: leadingInteger(raw.time_to_dt_from),
    detailing: details(raw.detailing) ?? [],
    detailingTitle: words(raw.detailingTitle),
    deliveredTime: words(raw.delivered_time),
    hasRiskOfDelay,
    usedDelayNotif,
    isNotOnTime,
    hasAnyDelay: hasRiskOfDelay || usedDelayNotif || isNotOnTime,
    transferPrices: getTransferPrices(raw),
    inAppStatus: getInAppStatus(raw, status, isCDEK),
    userReviewRating: number(raw.userReviewRating) ?? 0,
    withoutRecipientNotify: Boolean(raw.withoutRecipientNotify),
    requiredPrevPhoto: flag(raw.required_prevphoto) ?? true,
    isByShopDeliveryFlow: Boolean(raw.is_by_shop_delivery_flow),
    isDeliveryByShop: Boolean(raw.is_delivery_by_shop),
    addressDetails: text(raw.address_details),
    sum: sum(raw.sum),
    sumIncome: sum(raw.sum_income),
    sumFormula: getSumFormula(raw),
    isPaid: flag(raw.paid),
    paytype: text(raw.paytype),
    invoices: invoices(raw.surcharge),
    customerPhoneOrig: text(raw.custphone),
    receiverPhoneOrig: text(raw.phone),
    customerName: text(raw.custname),
    shopComment: text(raw.info),
    customerAnonym: flag(raw.anonim),
    receiverName: text(raw.firstname),
    cityID: raw.city_id ? id(raw.city_id) : undefined,
    isDeliveryToday: day?.isDeliveryToday,
    isLikeDeliveryToday: day?.isLikeDeliveryToday,
    isDeliveryTomorrow: day?.isDeliveryTomorrow,
    isDeliveryInFuture: day?.isDeliveryInFuture,
    isDeliveryBlocking: day?.isDeliveryBlocking,
    isDeliveryInNight: day?.isDeliveryInNight,
    isDeliveryInMorning: day?.isDeliveryInMorning,
    minutesToDelivery: day?.minutesToDelivery,
    isHot: day?.isHot,
  };
  for (const field of USUAL) if (order[field] === undefined) delete order[field];
  if (!day) for (const field of DAY_FLAGS) delete order[field];
  const more = order as unknown as Record<string, unknown>;
  for (const { field, key, read } of RARE_FIELDS) {
    const value = raw[key] === undefined ? undefined : read(raw[key]);
    if (value !== undefined) more[field] = value;
  }
  const { isUltraViolence, courier } = order.qvDelivery ?? {};
  if (isUltraViolence !== undefined) order.isUltraViolence = isUltraViolence;
  if (courier) order.qvCourierInfo ??= courier;
  if (isCDEK) Object.assign(order, { courierID: null, mailDelivery: getMailDelivery(raw) });
  return order;
}

/** It still waits to be accepted. */
export const isNew = (order?: OrderRecord): boolean => order?.status === SERVER_STATUS.NEW && !order.isMissed;

/** Whether a new order was addressed to this shop. */
export const isOwn = (state?: OrderState): boolean =>
  state === STATE.NEW_DEFAULT || state === STATE.NEW_CATALOG;

/** The endpoint of an order request. */
export const getApiUrl = (_orderUID: Partial<OrderUID>, path = ''): string => `order/${path}`;

export function isDeliveredByUser(raw: RawOrder, userID: number | string): boolean {
  return Boolean(raw.courier_info) && String(untouched(raw.courier_info)?.id) === String(userID);
}
