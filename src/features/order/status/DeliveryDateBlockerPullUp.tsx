import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { getOrderDayAsText } from '@/store/ordersNew/deliverySelectors';
import { PullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';

import type { OrderViewProps } from '../orderView';

/** Stops the shop from preparing an order for a later day. */
export function DeliveryDateBlockerPullUp({ orderUID }: Pick<OrderViewProps, 'orderUID'>) {
  const day = useAppSelector((state) => getOrderDayAsText(state, orderUID));
  return (
    <PullUp.Component
      isFilled
      uid={PullUp.UID.BLOCKER_ACCEPTED}
      submitTitle={t('orderBlocker.back_to_order')}
      onSubmit={(hide) => void hide()}
    >
      <PullUp.Page title={t('orderBlocker.not_today')}>
        <Text>
          {t('orderBlocker.date')}{' '}
          <Text kind="inherit" bold>
            {day}
          </Text>
        </Text>
        <Text>{t('orderBlocker.change_date')}</Text>
        <Text>{t('orderBlocker.change_yourself')}</Text>
      </PullUp.Page>
    </PullUp.Component>
  );
}
