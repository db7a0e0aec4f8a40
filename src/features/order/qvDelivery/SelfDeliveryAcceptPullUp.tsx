import { PullUp } from '@/ui/windows/PullUp';

import type { OrderViewProps } from '../orderView';
import { SelfDeliverySheet } from './SelfDeliverySheet';

/** The shop delivers after all. */
export const SelfDeliveryAcceptPullUp = (view: OrderViewProps) => (
  <SelfDeliverySheet
    view={view}
    uid={PullUp.UID.ORDER_SELF_DELIVERY_ACCEPT}
    answer={10}
    top={0.4}
    title="orders.shop_delivery_modal.title"
    subtitle="orders.shop_delivery_modal.subtitle"
    submitTitle="orders.delivery_status.self_btn"
  />
);
