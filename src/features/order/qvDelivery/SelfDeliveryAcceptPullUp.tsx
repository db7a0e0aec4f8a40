import { PullUp } from '@/ui/windows/PullUp';

import type { OrderViewProps } from '../orderView';
import { SelfDeliverySheet } from './SelfDeliverySheet';

/** The shop delivers after all. */
export const SelfDeliveryAcceptPullUp = ({ orderUID }: Pick<OrderViewProps, 'orderUID'>) => (
  <SelfDeliverySheet
    orderUID={orderUID}
    uid={PullUp.UID.ORDER_SELF_DELIVERY_ACCEPT}
    answer={10}
    top={0.4}
    title="orders.shop_delivery_modal.title"
    subtitle="orders.shop_delivery_modal.subtitle"
    submitTitle="orders.delivery_status.self_btn"
  />
);
