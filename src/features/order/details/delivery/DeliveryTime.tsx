import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import {
  getOrderAddress,
  getOrderDaysToDelivery,
  getOrderDayWithTodayInverted,
  getOrderTimeAsText,
  shouldOrderTimeBeConfirmed,
} from '@/store/ordersNew/deliverySelectors';
import { getHandover } from '@/store/ordersNew/getHandover';
import { STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { isUserCourier } from '@/store/role/selectors';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { TextLink } from '@/ui/buttons/TextLink';

import { canChangeDelivery, canEnterDelivery, canMoveCourier } from '../../deliveryRules';
import type { OrderViewProps } from '../../orderView';
import { IconButton } from '@/ui/buttons/IconButton';
import { InfoRow } from '@/ui/sections/InfoRow';
import { Note } from '@/ui/sections/Note';
import { DelayReport } from './DelayReport';
import { splitDay } from './splitDay';
import { ToBeAsked } from './ToBeAsked';

const titleOf = (order: OrderRecord) => {
  if (getHandover(order)) return 'order.when_qv';
  return order.isPickup && !order.isUltraViolence ? 'order.self_delivery' : 'order.when';
};

/** When the order has to go, or that somebody has to ask. */
export function DeliveryTime({ orderUID, order }: Pick<OrderViewProps, 'orderUID' | 'order'>) {
  const { show } = usePullUp();
  const isCourier = useAppSelector(isUserCourier);
  const isToBeAgreed = useAppSelector((state) => shouldOrderTimeBeConfirmed(state, orderUID));
  const hasAddress = useAppSelector((state) => !!getOrderAddress(state, orderUID));
  const edit = () => show(PullUp.UID.EDIT_FORM);

  return (
    <InfoRow
      icon="schedule"
      title={t(titleOf(order))}
      action={
        canChangeDelivery(order, isCourier) && (
          <IconButton icon="edit" label={t('common.edit')} onPress={edit} testID="btn_order_edit" />
        )
      }
    >
      <RecipientNotes order={order} />
      <Day orderUID={orderUID} order={order} isToBeAgreed={isToBeAgreed} />
      {isToBeAgreed ? (
        <ToBeAsked order={order} text={hasAddress ? 'order.will_ask_time' : 'order.will_ask_address_time'} />
      ) : (
        <Clock orderUID={orderUID} order={order} />
      )}
      {!isToBeAgreed && canMoveCourier(order, isCourier) && (
        <TextLink
          onPress={() => show(PullUp.UID.QV_DELIVERY_ONLY_EDIT_COURIER_TIME)}
          testID="btn_order_courier_time"
        >
          {t('order.qv_delivery_only.courier_coming_time')}
        </TextLink>
      )}
      {isToBeAgreed && canEnterDelivery(order, isCourier) && (
        <TextLink onPress={edit} testID="btn_order_enter_time">
          {t(hasAddress ? 'order.enter_time' : 'order.enter_time_address')}
        </TextLink>
      )}
      <DelayReport orderUID={orderUID} order={order} />
      {order.isPickup && !order.isUltraViolence && order.inAppStatus !== STATUS.COMPLETED && (
        <Note icon="storefront" text={t('orders.customer_self_delivery.desc')} />
      )}
    </InfoRow>
  );
}

interface DayProps extends Pick<OrderViewProps, 'orderUID' | 'order'> {
  isToBeAgreed: boolean;
}

function Day({ orderUID, order, isToBeAgreed }: DayProps) {
  const day = useAppSelector((state) => getOrderDayWithTodayInverted(state, orderUID));
  const isToday = useAppSelector((state) => getOrderDaysToDelivery(state, orderUID) === 0);
  const handover = getHandover(order);
  if (handover) return <Text>{isToBeAgreed ? day : handover.stringDate}</Text>;
  const { date, mark } = splitDay(day);
  return (
    <Text>
      {!!mark && <Text kind="inherit" bold>{`${isToday ? '🔥 ' : ''}${mark}, `}</Text>}
      {date}
    </Text>
  );
}

function Clock({ orderUID, order }: Pick<OrderViewProps, 'orderUID' | 'order'>) {
  const time = useAppSelector((state) => getOrderTimeAsText(state, orderUID));
  const handover = getHandover(order);
  const text = handover ? handover.from && `${t('common.at')} ${handover.from}` : time;
  return text ? <Text kind="h3">{text}</Text> : null;
}

/** What the recipient knows of the delivery, or must not know. */
function RecipientNotes({ order }: Pick<OrderViewProps, 'order'>) {
  const { inAppStatus, withoutRecipientNotify, isUltraViolence, deliveryCallWarning } = order;
  if (withoutRecipientNotify) {
    const text = isUltraViolence ? 'qv_delivery_text' : 'shop_delivery_text';
    return inAppStatus === STATUS.NEW ? null : (
      <Note
        icon="card-giftcard"
        title={t('orders.order.surprise_banner.title')}
        text={t(`orders.order.surprise_banner.${text}`)}
      />
    );
  }
  const { show, text1, text2 } = deliveryCallWarning ?? {};
  return show ? <Note icon="phone-in-talk" text={[text1, text2].filter(Boolean).join('\n\n')} /> : null;
}
