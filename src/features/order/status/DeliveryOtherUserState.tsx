import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { dialogs } from '@/platform/dialogs';
import { useAppSelector } from '@/store/hooks';
import { QV_DELIVERY_STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { isUserCourier } from '@/store/role/selectors';
import { getStaffItem } from '@/store/staff/selectors';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { stopSearch } from '../orderSteps';
import type { OrderViewProps } from '../orderView';
import { useChange } from '@/ui/time/useChange';
import { useOrderBusy } from '../useOrderBusy';
import { DeliveryLine } from './DeliveryLine';
import { describeOtherDelivery, type DeliveryContent, type DeliveryLink } from './describeOtherDelivery';
import { PickupHandover } from './PickupHandover';
import { QvCourierLine } from './QvCourierLine';
import { QvCourierShortRating } from './QvCourierShortRating';
import { SelfDeliveryProposal } from './SelfDeliveryProposal';
import { statusButtons } from './statusButtons';
import { StatusBlock, StatusLink, StatusText } from './StatusBlock';
import { StatusRow } from './StatusRow';

/** Somebody else delivers the order: a courier, the marketplace, the post, or the customer who comes for it. */
export function DeliveryOtherUserState({ orderUID, order, steps }: OrderViewProps) {
  const { show } = usePullUp();
  const busy = useOrderBusy(orderUID);
  const isCourier = useAppSelector(isUserCourier);
  const courier = useAppSelector((state) => getStaffItem(state, order.courierID));
  const { title, content, canComplete, links } = describeOtherDelivery({
    order,
    courier,
    isUserCourier: isCourier,
  });
  useDeadlineAlert(order, () => void steps.take(stopSearch(order)));

  if (order.isPickup) return <PickupHandover orderUID={orderUID} order={order} steps={steps} />;

  const complete = () => show(PullUp.UID.FINISH_DELIVERY);
  return (
    <StatusBlock step="delivery" title={t(title)}>
      <Content kind={content} order={order} courierName={courier?.name} />
      {canComplete && (
        <statusButtons.Submit
          {...busy}
          centered
          width="100%"
          title={t('card.complete')}
          subtitle={t('card.complete_desc')}
          onPress={complete}
          testID="btn_delivery_complete"
        />
      )}
      {links.map((link) =>
        link === 'rate' ? (
          <QvCourierShortRating key={link} order={order} />
        ) : (
          <StatusLink
            key={link}
            title={t(LINKS[link])}
            onPress={
              {
                stopSearch: () => show(PullUp.UID.REFUSE_QV_DELIVERY_SEARCH),
                anotherCourier: steps.changeCourier,
                completeOnOwn: complete,
              }[link]
            }
            testID={`link_${link}`}
          />
        ),
      )}
    </StatusBlock>
  );
}

const LINKS: Record<Exclude<DeliveryLink, 'rate'>, TextKey> = {
  stopSearch: 'order.qv_delivery.status_delivery_refuse_delivery_btn',
  anotherCourier: 'card.another_courier',
  completeOnOwn: 'card.complete_on_own',
};

interface ContentProps {
  kind: DeliveryContent;
  order: OrderRecord;
  courierName?: string;
}

function Content({ kind, order, courierName }: ContentProps) {
  switch (kind) {
    case 'parcel':
      return <StatusText>{t('order.cdek.status_delivery_desc')}</StatusText>;
    case 'proposal':
      return <SelfDeliveryProposal />;
    case 'searching':
      return <StatusText bold>{t('order.qv_delivery.searching_courier_desc')}</StatusText>;
    case 'returned':
      return <StatusText>{t('orders.delivery_status.courier_return_to_store')}</StatusText>;
    case 'line':
      return order.isUsingQvDelivery ? (
        <MarketplaceLine order={order} />
      ) : (
        <DeliveryLine
          share={order.courierLeft ? 75 : 25}
          points={[
            { label: `${t('order.appointed')} ${courierName}`, isReached: true },
            { label: t('card.courier_left'), isReached: order.courierLeft },
            { label: t('card.order_delivered') },
          ]}
        />
      );
    case 'searchingBy': {
      const time = order.qvDelivery?.courierTime?.from;
      const key = 'order.qv_delivery.status_delivery_searching';
      return <StatusText>{time ? t(key, { time }) : t('orders.delivery_status.searching_text')}</StatusText>;
    }
    default:
      return null;
  }
}

function MarketplaceLine({ order }: { order: OrderRecord }) {
  const { courier, courierTime, orderStatus: progress = NaN } = order.qvDelivery ?? {};
  const arrival = progress < QV_DELIVERY_STATUS.ARRIVED ? courierTime?.from : undefined;
  return (
    <>
      <QvCourierLine order={order} />
      {!order.courierLeft && progress === QV_DELIVERY_STATUS.ARRIVED && (
        <StatusRow label={t('order.qv_delivery.status_delivery_in_shop')} />
      )}
      {!order.courierLeft && arrival && (
        <StatusRow label={t('order.qv_delivery.status_delivery_assigned')} value={arrival} />
      )}
      {progress === QV_DELIVERY_STATUS.BEGIN && courier?.estimatedTime && (
        <StatusRow label={t('order.header_time')} value={courier.estimatedTime} />
      )}
    </>
  );
}

/** An hour before the courier should come, the marketplace asks whether to go on searching. */
function useDeadlineAlert({ qvDelivery }: OrderRecord, stopSearch: () => void) {
  useChange(Boolean(qvDelivery?.modalStatus?.notification), (was) => {
    if (was) return;
    dialogs.alert(
      t('order.qv_delivery.courier_deadline_modal_title'),
      t('order.qv_delivery.courier_deadline_modal_desc'),
      [
        { text: t('common.yes'), style: 'cancel' },
        { text: t('order.qv_delivery.choose_another_delivery'), onPress: stopSearch },
      ],
    );
  });
}
