import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { getOrderTimeAsText } from '@/store/ordersNew/deliverySelectors';

import { complete } from '../orderSteps';
import type { OrderViewProps } from '../orderView';
import { useOrderBusy } from '../useOrderBusy';
import { PickupCode } from './PickupCode';
import { statusButtons } from './statusButtons';
import { StatusBlock, StatusText } from './StatusBlock';

/** The customer comes to the shop for the order. */
export function PickupHandover({
  orderUID,
  order,
  steps,
}: Pick<OrderViewProps, 'orderUID' | 'order' | 'steps'>) {
  const time = useAppSelector((state) => getOrderTimeAsText(state, orderUID));
  return (
    <StatusBlock step="delivery" title={t('orders.customer_self_delivery.ready_for_pickup_status')}>
      <StatusText>{t('orders.customer_self_delivery.wait_customer', { time })}</StatusText>
      <PickupCode code={order.pickupCode} />
      <statusButtons.Submit
        {...useOrderBusy(orderUID)}
        centered
        width="100%"
        title={t('orders.customer_self_delivery.given_to_customer_btn')}
        onPress={() => void steps.take(complete(order, 0))}
        testID="btn_delivery_complete"
      />
    </StatusBlock>
  );
}
