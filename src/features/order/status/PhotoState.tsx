import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { dialogs } from '@/platform/dialogs';
import { getAuthID } from '@/store/auth/selectors';
import { useAppSelector } from '@/store/hooks';
import {
  shouldOrderAddressBeConfirmed,
  shouldOrderTimeBeConfirmed,
} from '@/store/ordersNew/deliverySelectors';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { deliver, offerPickup } from '../orderSteps';
import type { OrderViewProps } from '../orderView';
import { useChange } from '@/ui/time/useChange';
import { useOrderBusy } from '../useOrderBusy';
import { findBlocker } from './findBlocker';
import { isLeftToMarketplace } from './isLeftToMarketplace';
import { PHOTO_BLOCKERS, PhotoBlockerPullUp, type PhotoBlocker } from './PhotoBlockerPullUp';
import { PickupCode } from './PickupCode';
import { QvCourierComing } from './QvCourierComing';
import { statusButtons } from './statusButtons';
import { StatusBlock, StatusText } from './StatusBlock';

/** The order is assembled: choose how it leaves. */
export function PhotoState(view: OrderViewProps) {
  const { orderUID, order } = view;
  const { check, skip } = useBlocker(view);
  useCourierNotFoundAlert(order);

  return (
    <>
      <StatusBlock step="photo" title={t('card.photo_before')}>
        {isLeftToMarketplace(order) && !order.isCDEKOrder ? (
          <QvCourierComing orderUID={orderUID} order={order} />
        ) : (
          <>
            <StatusText>{t(getDescription(order))}</StatusText>
            {order.isPickup && <PickupCode code={order.pickupCode} />}
            <Departure {...view} check={check} />
          </>
        )}
      </StatusBlock>
      {(Object.keys(PHOTO_BLOCKERS) as PhotoBlocker[]).map((uid) => (
        <PhotoBlockerPullUp key={uid} uid={uid} onSubmit={skip} />
      ))}
    </>
  );
}

function getDescription({ isCDEKOrder, isPickup, photoBeforeDeliveryWasSkipped }: OrderRecord) {
  if (isCDEKOrder) return 'order.cdek.status_ready_desc';
  if (isPickup) return 'orders.customer_self_delivery.prepair_for_delivery';
  return photoBeforeDeliveryWasSkipped ? 'card.photo_before_desc_skipped' : 'card.photo_before_desc';
}

/** Time and address are asked for before the order goes out; a user who skips that is not asked again. */
function useBlocker({ orderUID }: OrderViewProps) {
  const { show } = usePullUp();
  const [isSkipped, setSkipped] = useState(false);
  const needsTime = useAppSelector((state) => shouldOrderTimeBeConfirmed(state, orderUID));
  const needsAddress = useAppSelector((state) => shouldOrderAddressBeConfirmed(state, orderUID));
  return {
    skip: () => setSkipped(true),
    /** Whether the order may go; else a sheet says what is missing. */
    check() {
      const blocker = isSkipped ? undefined : findBlocker(needsTime, needsAddress);
      if (blocker) show(blocker);
      return !blocker;
    },
  };
}

interface DepartureProps extends OrderViewProps {
  check: () => boolean;
}

/** The ways out of the shop. */
function Departure({ orderUID, order, offers, isChangingCourier, steps, check }: DepartureProps) {
  const { show } = usePullUp();
  const userID = Number(useAppSelector(getAuthID));
  const busy = useOrderBusy(orderUID);
  const isWaiting = busy.disabled || busy.loading;

  const startCurrent = async () => {
    if (!order.isCDEKOrder && !check()) return;
    const step = deliver(order, isChangingCourier ? userID : undefined);
    if (await steps.take(step)) steps.resetChangeCourier();
  };
  const startCourier = () => {
    if (check()) show(PullUp.UID.COURIER_FORM);
  };

  if (offers.includes('offerPickup')) {
    return (
      <Way
        {...busy}
        title="orders.customer_self_delivery.ready_for_pickup_status"
        onPress={() => void steps.take(offerPickup(order))}
      />
    );
  }
  if (!offers.includes('deliver')) return null;
  if (!offers.includes('giveToCourier')) {
    const title = order.isCDEKOrder ? 'order.cdek.status_ready_btn' : 'card.go_to_delivery';
    return <Way {...busy} title={title} onPress={startCurrent} />;
  }
  return (
    <>
      <Way {...busy} title="order.qv_delivery.order_search_courier" onPress={startCourier} />
      <View style={styles.row}>
        <statusButtons.Cancel
          centered
          disabled={isWaiting}
          title={t('card.delivered')}
          onPress={() => show(PullUp.UID.FINISH_DELIVERY)}
        />
        <statusButtons.Cancel
          centered
          disabled={isWaiting}
          title={t('card.deliver_myself_btn')}
          onPress={startCurrent}
          testID="btn_order_delivery_myself"
        />
      </View>
    </>
  );
}

interface WayProps extends ReturnType<typeof useOrderBusy> {
  title: TextKey;
  onPress: () => void;
}

const Way = ({ title, ...rest }: WayProps) => (
  <statusButtons.Submit {...rest} centered width="100%" title={t(title)} testID="btn_order_delivery" />
);

/** Told whenever the screen finds it so, and when it happens meanwhile. */
function useCourierNotFoundAlert({ qvDelivery }: OrderRecord) {
  const isNotFound = Boolean(qvDelivery?.modalStatus?.rejected);
  const tell = () => {
    if (!isNotFound) return;
    dialogs.alert(
      t('order.qv_delivery.courier_not_found_modal_title'),
      t('order.qv_delivery.courier_not_found_modal_desc'),
      [{ text: t('order.qv_delivery.choose_another_delivery') }],
    );
  };
  const tellAtFirst = useEffectEvent(tell);
  useEffect(() => tellAtFirst(), []);
  useChange(isNotFound, tell);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
