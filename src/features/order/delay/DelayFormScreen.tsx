import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { askUntilAnswered } from '@/store/askUntilAnswered';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { delayMessage, isDelaySettled } from '@/store/ordersNew/orderChanges';
import { getOrder } from '@/store/ordersNew/selectors';
import { isUserCourier } from '@/store/role/selectors';
import { useRenewal } from '@/store/useRenewal';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useHeaderSubmit } from '@/ui/screens/useHeaderSubmit';
import { useIsOpen } from '@/ui/screens/useIsOpen';
import { WheelPicker } from '@/ui/pickers/WheelPicker';

import { canReportDelay } from '../deliveryRules';

const NOTHING_CHOSEN = { value: 0, label: t('delay.delay_time') };

const DELAYS = [
  NOTHING_CHOSEN,
  ...[15, 30, 45, 60].map((value) => ({ value, label: `${value} ${t('products.minutes')}` })),
];

/** Tells the customer that the order will be late. */
export function DelayFormScreen() {
  const navigation = useNavigation();
  const { orderUID } = useRouteParams<'DelayForm'>();
  const [isSent, setSent] = useState(false);
  const { isBusy, send } = useSending(delayMessage, {
    about: orderUID?.id,
    isOpen: useIsOpen(),
    onEnd(ending) {
      if (ending.status === 'done') setSent(true);
      // Otherwise the order says that the customer was told, or that it is over.
      else if (!isSettled) tellEnding(ending);
    },
  });
  const [active, setActive] = useState(NOTHING_CHOSEN.value);

  // A colleague may tell the customer first, or complete the order.
  const dispatch = useAppDispatch();
  useRenewal(() => {
    if (orderUID) void dispatch(askUntilAnswered(`order ${orderUID.id}`, fetchOne(orderUID)));
  }, false);
  const isOver = useAppSelector((state) => {
    const order = getOrder(state, orderUID);
    return !!order && !canReportDelay(order, isUserCourier(state));
  });
  const isSettled = useAppSelector((state) => isDelaySettled(getOrder(state, orderUID)));
  const isFocused = useIsFocused();

  const isFilled = active !== NOTHING_CHOSEN.value;
  const submit = () => {
    if (orderUID) void send({ orderUID, minutes: active });
  };
  useHeaderSubmit({
    isFilled,
    isDirty: isFilled && !isSent && !isOver,
    isFetching: isBusy,
    // Whoever has gone on to another order stays there.
    isSuccessful: isFocused && !isBusy && (isSent || isOver),
    onSubmit: submit,
    onSuccess: () => navigation.dispatch(isSent ? StackActions.popToTop() : StackActions.pop()),
  });

  return (
    <FormScreenLayout
      title={t('delay.time_title')}
      isFilled={isFilled}
      isFetching={isBusy}
      btnSubmitTitle={t('common.done')}
      onSubmit={submit}
      submitTestID="btn_order_delay"
      renderContent={() => (
        <WheelPicker
          label={t('delay.delay_time')}
          items={DELAYS}
          value={active}
          onChange={setActive}
          testID="wheel_order_delay"
        />
      )}
    />
  );
}
