import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { isUserCourier } from '@/store/role/selectors';

import type { OrderViewProps } from '../orderView';
import { OrderReviews } from './OrderReviews';
import { statusButtons } from './statusButtons';
import { StatusBlock, StatusText } from './StatusBlock';

/** The order has been delivered: reviews and disputes. */
export function CompletedState({ orderUID, order, steps }: OrderViewProps) {
  const isCourier = useAppSelector(isUserCourier);
  const hasOpenDispute = order.hasDispute && order.isDisputeActive;
  return (
    <StatusBlock
      step="completed"
      title={t(order.isSelfDelivered ? 'manager_status.ready' : 'manager_status.completed')}
    >
      {!isCourier && !hasOpenDispute && <OrderReviews orderUID={orderUID} order={order} />}
      {!isCourier && hasOpenDispute && (
        <>
          <StatusText>{t('dispute.order_title')}</StatusText>
          <statusButtons.Submit
            centered
            width="100%"
            title={t('dispute.go_to_dispute')}
            onPress={steps.goToDispute}
            testID="btn_go_to_dispute"
          />
        </>
      )}
    </StatusBlock>
  );
}
