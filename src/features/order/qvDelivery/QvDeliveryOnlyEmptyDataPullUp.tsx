import { t } from '@/core/texts/i18n';
import { PullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

/** The marketplace is asking the recipient for address and time. */
export const QvDeliveryOnlyEmptyDataPullUp = () => (
  <PullUp.Component
    fillAll
    isFilled
    uid={PullUp.UID.QV_DELIVERY_ONLY_EMPTY_DATA}
    submitTitle={t('common.got_it')}
    onSubmit={(hide) => void hide()}
  >
    <PullUp.Page title={t('order.qv_delivery_only.empty_time_address_modal_title')}>
      <Text color={colors.quietText}>{t('order.qv_delivery_only.empty_time_address_modal_desc')}</Text>
    </PullUp.Page>
  </PullUp.Component>
);
