import { t } from '@/core/texts/i18n';
import { QV_DELIVERY_COURIER_SEARCH_STATUS, QV_DELIVERY_STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderUID, OrderRecord, QvDeliveryInfo } from '@/store/ordersNew/orderTypes';

import { QvCourierLine } from './QvCourierLine';
import { QvWaitingTimer } from './QvWaitingTimer';
import { SelfDeliveryProposal } from './SelfDeliveryProposal';
import { StatusText } from './StatusBlock';
import { StatusRow } from './StatusRow';

const { WAITING_SEARCH, SEARCHING } = QV_DELIVERY_COURIER_SEARCH_STATUS;

interface Props {
  orderUID: OrderUID;
  order: OrderRecord;
}

/** An assembled order that only the marketplace's courier may deliver: where that courier is. */
export function QvCourierComing({ orderUID, order }: Props) {
  const { qvDelivery } = order;
  if (!qvDelivery) return null;
  if (order.isByShopDeliveryFlow) return <SelfDeliveryProposal />;
  const search = qvDelivery.courier?.status ?? WAITING_SEARCH;
  if (search === WAITING_SEARCH) return <StatusText>{getAnnouncement(qvDelivery)}</StatusText>;
  if (search === SEARCHING) {
    return <StatusText>{t('order.qv_delivery.searching_courier_desc')}</StatusText>;
  }

  const progress = qvDelivery.orderStatus ?? NaN;
  const { inShowWaiting, courierTime } = qvDelivery;
  return (
    <>
      <QvCourierLine order={order} hasLeft={progress > QV_DELIVERY_STATUS.ARRIVED} />
      {progress === QV_DELIVERY_STATUS.ARRIVED && inShowWaiting && (
        <QvWaitingTimer orderUID={orderUID} waiting={inShowWaiting} />
      )}
      {progress < QV_DELIVERY_STATUS.ARRIVED && courierTime?.from && (
        <StatusRow label={t('order.qv_delivery.status_delivery_assigned')} value={courierTime.from} />
      )}
    </>
  );
}

/** The time is a line of its own, which is left out while there is none. */
function getAnnouncement({ courierTime }: QvDeliveryInfo) {
  const { from = '', to = '' } = courierTime ?? {};
  const text = t('order.qv_delivery.wait_courier_ready', { from, to });
  return from && to ? text : text.split('\n')[0];
}
