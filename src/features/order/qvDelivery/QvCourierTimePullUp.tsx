import { useContext, useState } from 'react';

import { t } from '@/core/texts/i18n';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { arrivalTime } from '@/store/ordersNew/orderChanges';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';

import { OpenOrder } from '../OpenOrder';
import type { OrderViewProps } from '../orderView';
import { CourierTimePicker, findInterval } from './CourierTimePicker';

const { QV_DELIVERY_ONLY_EDIT_COURIER_TIME } = PullUp.UID;

/** When the marketplace's courier comes to the shop. */
export function QvCourierTimePullUp({
  orderUID,
  order: { qvDelivery },
}: Pick<OrderViewProps, 'orderUID' | 'order'>) {
  const { hide } = usePullUp();
  const { isBusy, send } = useSending(arrivalTime, {
    about: orderUID.id,
    isOpen: useContext(OpenOrder),
    onEnd(ending) {
      if (ending.status === 'done') void hide(QV_DELIVERY_ONLY_EDIT_COURIER_TIME);
      else tellEnding(ending);
    },
  });
  const [chosen, setChosen] = useState<string>();
  if (!qvDelivery) return null;

  const { deliveryIntervals, courierTime } = qvDelivery;
  const interval = findInterval(deliveryIntervals, chosen);
  return (
    <PullUp.Component
      fillAll
      isFilled={!!interval}
      uid={QV_DELIVERY_ONLY_EDIT_COURIER_TIME}
      isFetching={isBusy}
      submitTitle={t('common.save')}
      // Called when the user closes the sheet; after saving the choice stays.
      onHide={() => setChosen(undefined)}
      onSubmit={() => void (interval && send({ orderUID, from: interval.from, to: interval.to }))}
    >
      <PullUp.Page title={t('order.qv_delivery_only.courier_coming_time')}>
        {!!courierTime?.stringDate && <Text>{courierTime.stringDate}</Text>}
        <CourierTimePicker intervals={deliveryIntervals} chosen={chosen} onChange={setChosen} />
      </PullUp.Page>
    </PullUp.Component>
  );
}
