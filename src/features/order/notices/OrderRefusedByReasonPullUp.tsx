import { t } from '@/core/texts/i18n';
import { PullUp } from '@/ui/windows/PullUp';

import type { OrderViewProps } from '../orderView';
import { RefusedNotice } from './RefusedNotice';

/** Confirms that the shop has refused the order. */
export const OrderRefusedByReasonPullUp = ({
  orderUID,
  steps,
}: Pick<OrderViewProps, 'orderUID' | 'steps'>) => (
  <RefusedNotice
    uid={PullUp.UID.ORDER_REFUSED_BY_REASON}
    title={`№${orderUID.id}`}
    text={t('order_hint.refused_modal_title')}
    steps={steps}
  />
);
