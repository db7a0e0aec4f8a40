import { useIsFocused } from '@react-navigation/native';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { useLoading } from '@/store/useLoading';
import { useEffect, useMemo, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { openOrders } from '@/store/ordersNew/openOrders';
import { STATE, STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord, OrderUID } from '@/store/ordersNew/orderTypes';
import { getOrder, isGone, stateOf } from '@/store/ordersNew/selectors';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { FailedScreen } from '@/ui/states/FailedScreen';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Screen } from '@/ui/screens/Screen';
import { useIsOpen } from '@/ui/screens/useIsOpen';
import { rem, spaces, textScale } from '@/ui/theme/theme';

import { OrderDetailsSection } from './details/OrderDetailsSection';
import { GpsIndicator } from './notices/GpsIndicator';
import { listOffers, readOfferFacts } from './listOffers';
import { OrderGoneOverlay } from './notices/OrderGoneOverlay';
import { OpenOrder } from './OpenOrder';
import { OrderHints } from './OrderHints';
import { OrderLoading } from './OrderLoading';
import { OrderSheets } from './OrderSheets';
import type { OrderViewProps } from './orderView';
import { OrderStatusProgress } from './status/OrderStatusProgress';
import { OrderStatusSection } from './status/OrderStatusSection';
import { useOrderNotices } from './useOrderNotices';
import { useOrderSteps } from './useOrderSteps';

interface Props {
  orderUID: OrderUID;
}

/** One order. The screen mounts it anew for another one, so nothing is carried over. */
export function OrderScreenBody({ orderUID }: Props) {
  const order = useAppSelector((state) => getOrder(state, orderUID));
  const { isLoading, hasFailed, refusal, retry } = useLoading(fetchOne(orderUID), { when: useIsFocused() });
  useOrderNotices(orderUID, order);
  useEffect(() => openOrders.add(orderUID.id), [orderUID.id]);
  const isOpen = useIsOpen();
  const isHeldUp = useHeldUp(isLoading);

  if (order) {
    return (
      <OpenOrder value={isOpen}>
        <OrderLoading value={isLoading && !isHeldUp}>
          <LoadedOrder
            isLoading={isLoading}
            orderUID={orderUID}
            order={order}
            notice={hasFailed && <FailedLoad reason={refusal} onRetry={retry} layout={styles.notice} />}
          />
        </OrderLoading>
      </OpenOrder>
    );
  }
  if (hasFailed || !orderUID.id) return <FailedScreen reason={refusal} onRetry={retry} />;
  return (
    <View style={styles.loading}>
      <DotsLoader />
    </View>
  );
}

const LONGEST_WAIT = 5000;

/** Whether an answer is long in coming: nobody stands at a door for that, with buttons that can't be pressed. */
function useHeldUp(isLoading: boolean) {
  const [isHeldUp, setHeldUp] = useState(false);
  useEffect(() => {
    if (!isLoading) return undefined;
    const timer = setTimeout(() => setHeldUp(true), LONGEST_WAIT);
    return () => {
      clearTimeout(timer);
      setHeldUp(false);
    };
  }, [isLoading]);
  return isHeldUp;
}

interface LoadedProps extends Props {
  order: OrderRecord;
  isLoading: boolean;
  notice?: ReactNode;
}

function LoadedOrder({ orderUID, order, isLoading, notice }: LoadedProps) {
  const { goBack } = useAppNavigation();
  const view = useOrderView(orderUID, order);
  return (
    <>
      {isGone(order) ? (
        <OrderGoneOverlay order={order} goBack={goBack} />
      ) : (
        <Screen edges={['bottom']}>
          <KeyboardAwareScrollView contentContainerStyle={styles.column}>
            {notice}
            <OrderStatusProgress status={view.order.inAppStatus} />
            <OrderStatusSection {...view} />
            <RefreshMark isOn={isLoading} />
            <OrderHints order={view.order} />
            <OrderDetailsSection {...view} />
          </KeyboardAwareScrollView>
          {!order.isPickup && view.orderState === STATE.DELIVERY_CURRENT_USER && <GpsIndicator />}
        </Screen>
      )}
      <OrderSheets view={view} isGone={isGone(order)} />
    </>
  );
}

/** Has its place also while nothing is fetched, so that the order never jumps under a finger. */
const RefreshMark = ({ isOn }: { isOn: boolean }) => (
  <View style={styles.refresh}>{isOn && <DotsLoader />}</View>
);

/** While another courier is chosen, an order in delivery is shown as ready for it again. */
function useOrderView(orderUID: OrderUID, stored: OrderRecord): OrderViewProps {
  const [isChangingCourier, setChangingCourier] = useState(false);
  const steps = useOrderSteps(orderUID, setChangingCourier);
  const isReadyAgain = isChangingCourier && stored.inAppStatus === STATUS.DELIVERY_COURIER;
  const order = useMemo(
    () => (isReadyAgain ? { ...stored, inAppStatus: STATUS.PHOTO } : stored),
    [isReadyAgain, stored],
  );
  const facts = useAppSelector((state) => readOfferFacts(state, order, isChangingCourier), shallowEqual);
  const offers = useMemo(() => listOffers(facts), [facts]);
  return {
    orderUID,
    order,
    orderState: stateOf(order, facts.userID),
    offers,
    isChangingCourier,
    steps,
  };
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  column: { paddingHorizontal: spaces.l, paddingTop: spaces.s, paddingBottom: rem(9) * textScale },
  notice: { marginHorizontal: 0 },
  refresh: { height: rem(2), alignItems: 'center', justifyContent: 'center' },
});
