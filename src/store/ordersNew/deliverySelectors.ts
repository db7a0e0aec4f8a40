import { createSelector } from 'reselect';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { momentFromTimestamp } from '@/core/time/time';
import { daysUntil } from '@/store/ordersNew/dayAt';
import { DELIVERY_TIME_TYPES, STATUS } from '@/store/ordersNew/orderConstants';
import type { LooseOrderUID, OrderAddress, OrderTime } from '@/store/ordersNew/orderTypes';
import { getOrder } from '@/store/ordersNew/selectors';
import type { RootState } from '@/store/types';

type UID = LooseOrderUID | null | undefined;

const CLOCK = 'HH:mm';
const STEP = 5 * 60;

/** A moment as the order's own clock shows it; empty when the server gave none. */
const show = (unix: number | undefined, { offset }: OrderTime, format: string) =>
  unix ? momentFromTimestamp(unix, offset).format(format) : '';

const showWindow = (time: OrderTime, change: (unix: number) => number = (unix) => unix) => {
  const ends = [time.from, time.to].map((unix) => unix && change(unix)).filter(Boolean) as number[];
  return ends.map((unix) => show(unix, time, CLOCK)).join(' - ');
};

/** On to the next five minutes. A window has no seconds, and offsets are whole quarters of an hour. */
const roundUp = (unix: number) => Math.ceil(Math.floor(unix / 60) / (STEP / 60)) * STEP;

export const getOrderTimeIntervals = (state: RootState, orderUID?: UID): OrderTime | undefined =>
  state.ordersNew.time.items[Number(orderUID?.id)];
export const getOrderTimeType = (state: RootState, orderUID?: UID) => {
  const time = getOrderTimeIntervals(state, orderUID);
  return time ? time.type : DELIVERY_TIME_TYPES.GENERAL;
};
export const getOrderTimeOffset = (state: RootState, orderUID?: UID) =>
  getOrderTimeIntervals(state, orderUID)?.offset ?? 0;

/** The window in the form in which the server's hints name one. */
export const getOrderTimeAsTextIntervals = createSelector(getOrderTimeIntervals, (time) => {
  if (!time) return null;
  const from = show(time.from, time, CLOCK);
  const to = show(time.to, time, CLOCK);
  return { from, to, type: time.type, format: CLOCK, value: from && to && `${from}${to}` };
});

const AGREE_TEXTS: Record<string, TextKey> = {
  1: 'order_time.receiver_day_part_1',
  2: 'order_time.receiver_day_part_2',
};

export const getOrderTimeAsText = (state: RootState, orderUID?: UID): string => {
  const time = getOrderTimeIntervals(state, orderUID);
  const order = getOrder(state, orderUID);
  if (!time || !order) return '';
  if (time.type === DELIVERY_TIME_TYPES.GENERAL) return showWindow(time);
  if (time.type === DELIVERY_TIME_TYPES.RECEIVER) {
    return t(AGREE_TEXTS[String(order.conformDayPart)] ?? 'order_time.receiver');
  }
  return showWindow(time, roundUp);
};

export const getOrderDayAsText = (state: RootState, orderUID?: UID, format = 'DD MMM YYYY'): string => {
  const time = getOrderTimeIntervals(state, orderUID);
  return time ? show(time.from, time, format) : '';
};
export const getOrderDay = (state: RootState, orderUID?: UID) =>
  getOrderDayAsText(state, orderUID, 'DD MM YYYY');

/** Calendar days at the order's place; 0 when the day isn't known. */
export const getOrderDaysToDelivery = (state: RootState, orderUID?: UID): number => {
  const time = getOrderTimeIntervals(state, orderUID);
  return time?.from ? daysUntil(time.from, time.offset) : 0;
};
export const isOrderDeliveredTodayOrTomorrow = (state: RootState, orderUID?: UID) =>
  [0, 1].includes(getOrderDaysToDelivery(state, orderUID));
export const isOrderDeliveredInFuture = (state: RootState, orderUID?: UID) =>
  getOrderDaysToDelivery(state, orderUID) > 0;

const DAY_WORDS: Record<number, TextKey> = { 0: 'common.today', 1: 'common.tomorrow' };

/** "Today" or "Tomorrow"; empty for any other day. */
export const getOrderDayWord = (state: RootState, orderUID?: UID): string => {
  const word = DAY_WORDS[getOrderDaysToDelivery(state, orderUID)];
  return word ? t(word) : '';
};

/** The day, marked when it is today or tomorrow and the order is still to be delivered. */
export const getOrderDayWithTodayInverted = (state: RootState, orderUID?: UID, format = 'D MMMM'): string => {
  const order = getOrder(state, orderUID);
  const day = order && getOrderDayAsText(state, orderUID, format);
  if (!day) return '';
  const word = getOrderDayWord(state, orderUID);
  return word && order.inAppStatus !== STATUS.COMPLETED ? `${day} (${word.toLowerCase()})` : day;
};

export const getOrderTimeAndDaySpaced = (state: RootState, orderUID?: UID) =>
  `${getOrderDayAsText(state, orderUID)} ${getOrderTimeAsText(state, orderUID)}`;

/** The time is to be agreed with the recipient. */
export const shouldOrderTimeBeConfirmed = (state: RootState, orderUID?: UID) =>
  getOrderTimeIntervals(state, orderUID)?.type === DELIVERY_TIME_TYPES.RECEIVER;

export const getOrderAddressWithMeta = (state: RootState, orderUID?: UID): OrderAddress | undefined =>
  state.ordersNew.address.items[Number(orderUID?.id)];
export const getOrderAddress = (state: RootState, orderUID?: UID) =>
  getOrderAddressWithMeta(state, orderUID)?.address ?? '';
export const getOrderAddressCity = (state: RootState, orderUID?: UID) =>
  getOrderAddressWithMeta(state, orderUID)?.city ?? '';
export const getOrderAddressFull = (state: RootState, orderUID?: UID) =>
  [getOrderAddressCity(state, orderUID), getOrderAddress(state, orderUID)].filter(Boolean).join(', ');

const NO_PLACE: Partial<NonNullable<OrderAddress['geocode']>> = {};

export const getOrderAddressGeocode = (state: RootState, orderUID?: UID) =>
  getOrderAddressWithMeta(state, orderUID)?.geocode ?? NO_PLACE;
export const getOrderAddressDetails = (state: RootState, orderUID?: UID) =>
  getOrder(state, orderUID)?.addressDetails ?? '';
export const getOrderCityID = (state: RootState, orderUID?: UID) => getOrder(state, orderUID)?.cityID ?? '';

export const shouldOrderAddressBeConfirmed = (state: RootState, orderUID?: UID) =>
  !getOrderAddress(state, orderUID);
export const shouldOrderBeConfirmed = (state: RootState, orderUID?: UID) =>
  shouldOrderTimeBeConfirmed(state, orderUID) || shouldOrderAddressBeConfirmed(state, orderUID);
export const isOrderAddressOrTimeEmpty = shouldOrderBeConfirmed;
