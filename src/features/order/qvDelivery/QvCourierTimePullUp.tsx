import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { updateQVDeliveryCourierTime } from '@/store/ordersNew/qvDeliveryActions';
import { isOrderUpdating } from '@/store/ordersNew/selectors';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';

import type { OrderViewProps } from '../orderView';
import { useOrderRequest } from '../useOrderRequest';
import { CourierTimePicker, findInterval } from './CourierTimePicker';

const { QV_DELIVERY_ONLY_EDIT_COURIER_TIME } = PullUp.UID;

/** When the marketplace's courier comes to the shop. */
export function QvCourierTimePullUp({
  orderUID,
  order: { qvDelivery },
}: Pick<OrderViewProps, 'orderUID' | 'order'>) {
  const { hide } = usePullUp();
  const send = useOrderRequest();
  const isUpdating = useAppSelector(isOrderUpdating);
  const [chosen, setChosen] = useState<string>();
  if (!qvDelivery) return null;

  const { deliveryIntervals, courierTime } = qvDelivery;
  const interval = findInterval(deliveryIntervals, chosen);
  return (
    <PullUp.Component
      fillAll
      isFilled
      uid={QV_DELIVERY_ONLY_EDIT_COURIER_TIME}
      isFetching={isUpdating}
      submitTitle={t('common.save')}
      // Called when the user closes the sheet; after saving the choice stays.
      onHide={() => setChosen(undefined)}
      onSubmit={async () => {
        if (!interval) return;
        const { from, to } = interval;
        if (await send(updateQVDeliveryCourierTime({ from, to, orderUID })))
          void hide(QV_DELIVERY_ONLY_EDIT_COURIER_TIME);
      }}
    >
      <PullUp.Page title={t('order.qv_delivery_only.courier_coming_time')}>
        {!!courierTime?.stringDate && <Text>{courierTime.stringDate}</Text>}
        <CourierTimePicker intervals={deliveryIntervals} chosen={chosen} onChange={setChosen} />
      </PullUp.Page>
    </PullUp.Component>
  );
}
