import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import {
  getOrderAddress,
  getOrderAddressFull,
  getOrderDayAsText,
  getOrderDayWithTodayInverted,
  getOrderDayWord,
  getOrderTimeAsText,
  shouldOrderTimeBeConfirmed,
} from '@/store/ordersNew/deliverySelectors';
import { describeParcelDays } from '@/store/ordersNew/describeParcelDays';
import { getHandover } from '@/store/ordersNew/getHandover';
import { QV_DELIVERY_STATUS, SERVER_STATUS, STATUS } from '@/store/ordersNew/orderConstants';
import type { MailDeliveryInfo, OrderRecord, OrderStatus } from '@/store/ordersNew/orderTypes';
import { isGone } from '@/store/ordersNew/selectors';
import { getStaffItem } from '@/store/staff/selectors';
import type { RootState } from '@/store/types';
import { getUserCurrency } from '@/store/userNew/selectors';
import { formatPrice } from '@/ui/texts/formatPrice';
import type { FontAwesomeName } from '@/ui/theme/iconNames';

import { GONE_LOOK, STATUS_LOOKS } from '../statusLooks';

/** What an order's card says. Only texts and flags, so that a card is drawn anew when it would say something else. */
export interface CardText {
  isNew: boolean;
  isLate: boolean;
  /** Cancelled, transferred or refused: nobody works on it any more. */
  isGone: boolean;
  /** What takes the place of the delivery once it is over. */
  outcome: 'none' | 'review' | 'dispute' | 'lost';
  status: string;
  icon: FontAwesomeName;
  color: string;
  ink: string;
  number: string;
  isMarketplace: boolean;
  reason: string;
  /** The delivery, from its headline to the place. */
  lead: string;
  dayWord: string;
  day: string;
  time: string;
  address: string;
  florist: string;
  floristPhoto: string;
  courier: string;
  courierPhoto: string;
  hasMarketplaceCourier: boolean;
  /** The last line: a name or a time stands out of it. */
  footBefore: string;
  footBold: string;
  footAfter: string;
}

const FINISHED: OrderStatus[] = [STATUS.COMPLETED, STATUS.READY];

const progressOf = ({ qvDelivery }: OrderRecord) => qvDelivery?.orderStatus ?? NaN;

function describeStatus(order: OrderRecord): string {
  const { inAppStatus, refuse_type_reason: reason } = order;
  if (order.isUsingQvDelivery && progressOf(order) === QV_DELIVERY_STATUS.BACK_TO_STORE) {
    return t('card.return_to_store');
  }
  if (reason === 'client') return t('manager_status.missed_refuse');
  if (order.shopClientRefused || reason) return t('manager_status.refused');
  return order.isPickup && inAppStatus === STATUS.DELIVERY_COURIER
    ? t('orders.customer_self_delivery.ready_for_pickup_status')
    : t(`manager_status.${inAppStatus}`);
}

type Delivery = Pick<CardText, 'lead' | 'dayWord' | 'day' | 'time' | 'address'>;

const NOTHING: Delivery = { lead: '', dayWord: '', day: '', time: '', address: '' };

function describeParcel({ inAppStatus }: OrderRecord, mail: MailDeliveryInfo): Delivery {
  const isSent = inAppStatus === STATUS.DELIVERY_COURIER;
  const line = isSent
    ? t('order.cdek.delivery') + describeParcelDays(mail)
    : t('order.cdek.delivery_need') + (mail.date_send_to_post ?? '');
  return { ...NOTHING, lead: t('order.cdek.title'), address: line };
}

function describeDay(state: RootState, { uid }: OrderRecord): Pick<Delivery, 'dayWord' | 'day'> {
  const day = getOrderDayAsText(state, uid, 'D MMMM');
  const word = getOrderDayWord(state, uid);
  return { dayWord: day && word && `${word}, `, day };
}

function describeAddress(state: RootState, order: OrderRecord, isToBeAgreed: boolean): string {
  const street = getOrderAddress(state, order.uid);
  if (order.isPickup || (order.isUltraViolence && street)) return '';
  if (street) return getOrderAddressFull(state, order.uid);
  return isToBeAgreed ? '' : t('order.will_ask_address');
}

function describeDelivery(state: RootState, order: OrderRecord): Delivery {
  const { uid } = order;
  if (isGone(order)) return NOTHING;
  if (order.isCDEKOrder) return order.mailDelivery ? describeParcel(order, order.mailDelivery) : NOTHING;

  const isToBeAgreed = shouldOrderTimeBeConfirmed(state, uid);
  const address = describeAddress(state, order, isToBeAgreed);
  const agree = getOrderAddress(state, uid) ? 'order.will_ask_time' : 'order.will_ask_address_time';
  const handover = getHandover(order);
  if (handover) {
    const { stringDate = '', from } = handover;
    const hour = from ? `${t('common.at')} ${from}` : '';
    return {
      lead: order.isPickup ? t('order.self_delivery') : t('order.when_qv'),
      dayWord: '',
      day: isToBeAgreed ? getOrderDayWithTodayInverted(state, uid) : stringDate,
      time: isToBeAgreed ? t(agree) : hour,
      address,
    };
  }
  return {
    lead: (order.isPickup ? t('order.self_delivery') : t('order.when2')).trim(),
    ...describeDay(state, order),
    time: isToBeAgreed ? t(agree) : getOrderTimeAsText(state, uid),
    address,
  };
}

type Staff = Pick<
  CardText,
  'florist' | 'floristPhoto' | 'courier' | 'courierPhoto' | 'hasMarketplaceCourier'
>;

const NOBODY: Staff = {
  florist: '',
  floristPhoto: '',
  courier: '',
  courierPhoto: '',
  hasMarketplaceCourier: false,
};

function describeStaff(state: RootState, order: OrderRecord): Staff {
  const isOver = FINISHED.includes(order.inAppStatus) || isGone(order) || order.hasReceiverReview;
  if (isOver || order.inAppStatus === STATUS.NEW || order.isCDEKOrder) return NOBODY;
  const florist = getStaffItem(state, order.floristID);
  const courier = getStaffItem(state, order.courierID);
  return {
    florist: florist?.name ?? '',
    floristPhoto: florist?.photo ?? '',
    courier: courier?.name ?? '',
    courierPhoto: courier?.photo ?? '',
    hasMarketplaceCourier: Boolean(order.qvCourierInfo?.name),
  };
}

type Foot = Pick<CardText, 'footBefore' | 'footBold' | 'footAfter'>;

const foot = (footBefore: string, footBold = '', footAfter = ''): Foot => ({
  footBefore,
  footBold,
  footAfter,
});

/** How far the marketplace's courier is, where only that one may deliver. */
const COURIER_PROGRESS: Record<number, TextKey> = {
  [QV_DELIVERY_STATUS.WENT_TO_STORE]: 'order.courier_going_short',
  [QV_DELIVERY_STATUS.BACK_TO_STORE]: 'order.courier_going_short',
  [QV_DELIVERY_STATUS.ARRIVED]: 'order.courier_arrived_short',
  [QV_DELIVERY_STATUS.BEGIN]: 'order.courier_start_delivery_short',
};

function describeFoot(state: RootState, order: OrderRecord): Foot {
  const { inAppStatus, deliveredTime, mailDelivery } = order;
  if (isGone(order)) return foot('');
  if (inAppStatus === STATUS.NEW) {
    return foot('', (order.sum && formatPrice(order.sum, getUserCurrency(state))) || '');
  }
  if (deliveredTime) return foot(`${t('photo.delivered')} `, mailDelivery?.date_finished || deliveredTime);
  if (order.isCDEKOrder) return foot('');

  const name = getStaffItem(state, order.courierID)?.name || order.qvCourierInfo?.name;
  const isUnderWay =
    inAppStatus === STATUS.ACCEPTED ||
    inAppStatus === STATUS.PHOTO ||
    order.status === SERVER_STATUS.IN_DELIVERY;
  if (!name || !isUnderWay) return foot('');
  if (order.isUltraViolence) {
    const progress = COURIER_PROGRESS[progressOf(order)];
    return progress ? foot('', name, t(progress)) : foot('');
  }
  return order.courierLeft ? foot('', name, t('order.courier_start_delivery_short')) : foot(name);
}

function getOutcome(order: OrderRecord): CardText['outcome'] {
  if (FINISHED.includes(order.inAppStatus)) {
    return order.hasDispute && order.isDisputeActive ? 'dispute' : 'review';
  }
  return order.isMissed ? 'lost' : 'none';
}

export function describeCard(state: RootState, order: OrderRecord): CardText {
  const { inAppStatus, shopClientRefused } = order;
  return {
    isNew: inAppStatus === STATUS.NEW,
    outcome: getOutcome(order),
    isLate: order.isNotOnTime,
    isGone: isGone(order),
    status: describeStatus(order),
    ...(shopClientRefused ? GONE_LOOK : STATUS_LOOKS[inAppStatus]),
    number: inAppStatus === STATUS.MISSED_TRANSFER ? '' : String(order.id),
    isMarketplace: Boolean(order.isMarketplace),
    reason: (isGone(order) && order.refuseReason) || '',
    ...(FINISHED.includes(inAppStatus) ? NOTHING : describeDelivery(state, order)),
    ...describeStaff(state, order),
    ...describeFoot(state, order),
  };
}
