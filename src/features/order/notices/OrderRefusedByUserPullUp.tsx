import { t } from '@/core/texts/i18n';
import { PullUp } from '@/ui/windows/PullUp';

import type { OrderViewProps } from '../orderView';
import { RefusedNotice } from './RefusedNotice';

/** The order is cancelled as soon as the customer agrees. */
export const OrderRefusedByUserPullUp = ({ steps }: Pick<OrderViewProps, 'steps'>) => (
  <RefusedNotice
    uid={PullUp.UID.ORDER_REFUSED_BY_USER}
    title={t('order_hint.you_refused')}
    text={t('order_hint.refused')}
    steps={steps}
  />
);
