import { t } from '@/core/texts/i18n';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { statusButtons } from './statusButtons';
import { StatusLink, StatusText } from './StatusBlock';

/** The marketplace has found no courier: the shop delivers by itself, or the search starts again. */
export function SelfDeliveryProposal() {
  const { show } = usePullUp();
  return (
    <>
      <StatusText>{t('orders.delivery_status.no_courier_text')}</StatusText>
      <statusButtons.Submit
        centered
        width="100%"
        title={t('orders.delivery_status.self_btn')}
        onPress={() => show(PullUp.UID.ORDER_SELF_DELIVERY_ACCEPT)}
        testID="btn_self_delivery"
      />
      <StatusLink
        title={t('orders.delivery_status.qv_btn')}
        onPress={() => show(PullUp.UID.ORDER_SELF_DELIVERY_REFUSE)}
        testID="btn_courier_search"
      />
    </>
  );
}
