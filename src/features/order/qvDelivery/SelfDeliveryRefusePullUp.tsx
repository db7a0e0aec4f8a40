import { PullUp } from '@/ui/windows/PullUp';

import type { OrderViewProps } from '../orderView';
import { SelfDeliverySheet } from './SelfDeliverySheet';

/** The marketplace looks for a courier again. */
export const SelfDeliveryRefusePullUp = (view: OrderViewProps) => (
  <SelfDeliverySheet
    isDanger
    view={view}
    uid={PullUp.UID.ORDER_SELF_DELIVERY_REFUSE}
    answer={20}
    top={0.5}
    title="orders.qv_delivery_modal.title"
    subtitle="orders.qv_delivery_modal.subtitle"
    submitTitle="orders.qv_delivery_modal.qv_btn"
  />
);
