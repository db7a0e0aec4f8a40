import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { delayMessage } from '@/store/ordersNew/orderChanges';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useHeaderSubmit } from '@/ui/screens/useHeaderSubmit';
import { useIsOpen } from '@/ui/screens/useIsOpen';
import { WheelPicker } from '@/ui/pickers/WheelPicker';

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
    onEnd: (ending) => (ending.status === 'done' ? setSent(true) : tellEnding(ending)),
  });
  const [active, setActive] = useState(NOTHING_CHOSEN.value);

  const isFilled = active !== NOTHING_CHOSEN.value;
  const submit = () => {
    if (orderUID) void send({ orderUID, minutes: active });
  };
  useHeaderSubmit({
    isFilled,
    isFetching: isBusy,
    isSuccessful: isSent,
    onSubmit: submit,
    onSuccess: () => navigation.dispatch(StackActions.popToTop()),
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
