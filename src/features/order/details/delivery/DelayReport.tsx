import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { isUserCourier } from '@/store/role/selectors';
import { TextLink } from '@/ui/buttons/TextLink';
import { Note } from '@/ui/sections/Note';

import { canEnterDelivery, canReportDelay } from '../../deliveryRules';
import type { OrderViewProps } from '../../orderView';

/** Of an order that is late, or may be: the way to tell the customer, until that has been done. */
export function DelayReport({ orderUID, order }: Pick<OrderViewProps, 'orderUID' | 'order'>) {
  const { navigate } = useAppNavigation();
  const isCourier = useAppSelector(isUserCourier);
  const { hasRiskOfDelay, usedDelayNotif } = order;
  if (!canEnterDelivery(order, isCourier)) return null;
  if (usedDelayNotif) return <Note icon="sms" text={t('delay.sms_send')} />;
  if (!canReportDelay(order, isCourier)) return null;
  return (
    <>
      {hasRiskOfDelay && <Note kind="warning" text={t('order_hint.risk_of_delay')} />}
      <TextLink onPress={() => navigate('DelayForm', { orderUID })} testID="btn_order_report_delay">
        {t('delay.btn_text')}
      </TextLink>
    </>
  );
}
