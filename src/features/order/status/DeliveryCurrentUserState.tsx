import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsScreenShown } from '@/core/navigation/useIsScreenShown';
import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { isUserCourier } from '@/store/role/selectors';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { spaces } from '@/ui/theme/theme';

import { noticeNear } from '../orderSteps';
import type { OrderViewProps } from '../orderView';
import { canChangeCourier } from '../staff/staffRules';
import { useOrderBusy } from '../useOrderBusy';
import { PickupHandover } from './PickupHandover';
import { StatusBlock, StatusLink, StatusText } from './StatusBlock';
import { statusButtons } from './statusButtons';

const LEGS = {
  start: { text: 'card.delivery_desc', button: 'card.start_delivery', testID: 'btn_order_delivery_start' },
  near: { text: 'card.courier_left_desc', button: 'card.delivery_near', testID: 'btn_delivery_near' },
  end: { text: 'card.order_delivered_desc', button: 'card.complete', testID: 'btn_delivery_complete' },
} as const;

function findLeg({ courierLeft, isNear }: OrderRecord): keyof typeof LEGS {
  if (!courierLeft) return 'start';
  return isNear ? 'end' : 'near';
}

/** The user delivers the order: one button for each leg of the way. */
export function DeliveryCurrentUserState({ orderUID, order, steps }: OrderViewProps) {
  const isCourier = useAppSelector(isUserCourier);
  const { show } = usePullUp();
  const busy = useOrderBusy(orderUID);
  const { isPickup } = order;
  const { orderLocationListenerOn, orderLocationListenerOff } = steps;

  // Another delivery may have been opened over this one.
  const isShown = useIsScreenShown();
  useEffect(() => {
    if (!isPickup && isShown) orderLocationListenerOn();
  }, [isPickup, isShown, orderLocationListenerOn]);
  useEffect(() => (isPickup ? undefined : orderLocationListenerOff), [isPickup, orderLocationListenerOff]);

  if (isPickup) return <PickupHandover orderUID={orderUID} order={order} steps={steps} />;

  const leg = findLeg(order);
  const { text, button, testID } = LEGS[leg];
  const goOn = {
    start: () => show(PullUp.UID.START_DELIVERY_CURRENT),
    near: () => void steps.take(noticeNear(order)),
    end: () => show(PullUp.UID.FINISH_DELIVERY),
  }[leg];
  return (
    <StatusBlock step="delivery" title={t('card.delivery')}>
      <View style={styles.texts}>
        <StatusText>{t(text)}</StatusText>
        <StatusText bold>{t('card.delivery_desc_paid')}</StatusText>
      </View>
      <statusButtons.Submit
        {...busy}
        centered
        width="100%"
        title={t(button)}
        onPress={goOn}
        testID={testID}
      />
      {canChangeCourier(order, isCourier) && (
        <StatusLink title={t('card.another_courier')} onPress={steps.changeCourier} />
      )}
    </StatusBlock>
  );
}

const styles = StyleSheet.create({ texts: { gap: spaces.xs } });
