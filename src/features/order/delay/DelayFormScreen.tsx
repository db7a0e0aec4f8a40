import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { saveDelayTime } from '@/store/ordersNew/orderActions';
import { getOrdersDelayStatus } from '@/store/ordersNew/selectors';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useHeaderSubmit } from '@/ui/screens/useHeaderSubmit';
import { WheelPicker } from '@/ui/pickers/WheelPicker';

import { useOrderRequest } from '../useOrderRequest';

const NOTHING_CHOSEN = { value: 0, label: t('delay.delay_time') };

const DELAYS = [
  NOTHING_CHOSEN,
  ...[15, 30, 45, 60].map((value) => ({ value, label: `${value} ${t('products.minutes')}` })),
];

/** Tells the customer that the order will be late. */
export function DelayFormScreen() {
  const send = useOrderRequest();
  const navigation = useNavigation();
  const { orderUID } = useRouteParams<'DelayForm'>();
  const { isFetching, hasError, isSuccessful } = useAppSelector(getOrdersDelayStatus);
  const [active, setActive] = useState(NOTHING_CHOSEN.value);

  const isFilled = active !== NOTHING_CHOSEN.value;
  const submit = () => {
    if (orderUID) void send(saveDelayTime(orderUID, active));
  };
  useHeaderSubmit({
    isFilled,
    isFetching,
    hasError,
    isSuccessful,
    onSubmit: submit,
    onSuccess: () => navigation.dispatch(StackActions.popToTop()),
  });

  return (
    <FormScreenLayout
      title={t('delay.time_title')}
      isFilled={isFilled}
      isFetching={isFetching}
      btnSubmitTitle={t('common.done')}
      onSubmit={submit}
      submitTestID="btn_order_delay"
      renderContent={() => (
        <WheelPicker label={t('delay.delay_time')} items={DELAYS} value={active} onChange={setActive} />
      )}
    />
  );
}
