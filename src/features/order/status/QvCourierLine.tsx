import { t } from '@/core/texts/i18n';
import { QV_DELIVERY_STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';

import { DeliveryLine } from './DeliveryLine';

interface Props {
  order: Pick<OrderRecord, 'qvDelivery' | 'courierLeft'>;
  /** The courier has the order. */
  hasLeft?: boolean;
}

/** How far the marketplace's courier has come. */
export function QvCourierLine({ order: { qvDelivery, courierLeft }, hasLeft = courierLeft }: Props) {
  const isAtShop = qvDelivery?.orderStatus === QV_DELIVERY_STATUS.ARRIVED;
  return (
    <DeliveryLine
      share={hasLeft ? 83.5 : isAtShop ? 50 : 20}
      points={[
        { label: t('order.qv_delivery.courier_status_coming'), isReached: true },
        { label: t('order.qv_delivery.courier_status_arrived'), isReached: isAtShop || courierLeft },
        { label: t('order.qv_delivery.courier_status_delivering'), isReached: courierLeft },
        { label: t('order.qv_delivery.courier_status_finished') },
      ]}
    />
  );
}
