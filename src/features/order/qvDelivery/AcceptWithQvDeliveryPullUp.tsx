import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { readSum } from '@/core/texts/readSum';
import { useAppSelector } from '@/store/hooks';
import { getOrderTimeType } from '@/store/ordersNew/deliverySelectors';
import { courierSearch, isOrderChanging } from '@/store/ordersNew/orderChanges';
import { DELIVERY_TIME_TYPES, QV_DELIVERY_MOBILITY_TYPE } from '@/store/ordersNew/orderConstants';
import { acceptWithQvDelivery, deliveryByQvCourier } from '@/store/ordersNew/qvDeliveryActions';
import { getUserCurrency } from '@/store/userNew/selectors';
import { Button } from '@/ui/buttons/Button';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { AmountInput } from '@/ui/fields/Input/AmountInput';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { RadioList } from '@/ui/fields/RadioList';
import { currencyName } from '@/ui/texts/currencyName';
import { Text } from '@/ui/texts/Text';
import { colors, hairline, spaces } from '@/ui/theme/theme';

import { isHandedOver } from '../photoRules';
import type { OrderViewProps } from '../orderView';
import { useChange } from '@/ui/time/useChange';
import { useOrderChange } from '../useOrderChange';
import { CourierTimePicker, findInterval } from './CourierTimePicker';
import { isFeeValid } from './isFeeValid';
import { Segments } from '@/ui/fields/Segments';

const { ACCEPT_WITH_QV_DELIVERY } = PullUp.UID;
const { FOOT, CAR } = QV_DELIVERY_MOBILITY_TYPE;

const PAYMENT = { CASH: 1, CARD: 2 };

/** Orders the marketplace's courier: from where, when, and for how much. */
export function AcceptWithQvDeliveryPullUp({ orderUID, order, steps }: OrderViewProps) {
  const { hide, isVisible } = usePullUp();
  const { isBusy, send } = useOrderChange(courierSearch, orderUID);
  const isUpdating = useAppSelector((state) => isOrderChanging(state, orderUID.id)) || isBusy;
  const timeType = useAppSelector((state) => getOrderTimeType(state, orderUID));
  const currency = useAppSelector(getUserCurrency);
  const [chosenAddress, setAddress] = useState<number | string>();
  const [chosenTime, setTime] = useState<string>();
  const [typedFee, onChangeSumRefund] = useState<string>();
  const [paymentType, onChangePaymentType] = useState(PAYMENT.CARD);
  const [deliveryType, onChangeDeliveryType] = useState<number>(FOOT);

  // What the user left alone follows the order.
  const { shopAddresses = [], deliveryIntervals, sum } = order.qvDelivery ?? {};
  const addressID = chosenAddress ?? shopAddresses[0]?.id;
  const minimum = Number(sum?.refund) || 0;
  const sumRefund = typedFee ?? String(sum?.refund ?? '');
  const isRefundValid = typedFee === undefined || isFeeValid(typedFee, minimum);

  const isHandover = isHandedOver(order);
  const isAtOnce = isHandover && timeType === DELIVERY_TIME_TYPES.FASTEST;
  const interval = isAtOnce ? {} : findInterval(deliveryIntervals, chosenTime);
  const isFilled = addressID !== undefined && isRefundValid && Boolean(interval);

  const submit = async () => {
    if (addressID === undefined || !isRefundValid || !interval) return;
    const ask = isHandover ? deliveryByQvCourier : acceptWithQvDelivery;
    const fee = readSum(sumRefund) ?? sumRefund;
    const request = ask(orderUID, addressID, fee, paymentType, deliveryType, interval);
    const ending = await send({ orderUID, request });
    if (ending?.status === 'done') steps.resetChangeCourier();
  };

  useChange(order.isUsingQvDelivery && !isUpdating, (was) => {
    if (!was && isVisible(ACCEPT_WITH_QV_DELIVERY)) void hide(ACCEPT_WITH_QV_DELIVERY);
  });

  const sign = currencyName(currency);
  return (
    <PullUp.Component
      fillAll
      uid={ACCEPT_WITH_QV_DELIVERY}
      renderBtns={() => (
        <View style={styles.foot}>
          {/* Here and not below its field: on a low screen that would be out of sight. */}
          {!isRefundValid && (
            <Text kind="d2" role="alert" color={colors.error}>
              {t('order.qv_delivery.refund_error', { value: minimum, currency: sign })}
            </Text>
          )}
          <View style={styles.buttons}>
            <Button
              kind="quiet"
              title={t('common.later')}
              width="38%"
              onPress={() => void hide(ACCEPT_WITH_QV_DELIVERY)}
              testID="btn_courier_later"
            />
            <ButtonKit.Submit
              title={t('order.qv_delivery.modal_submit_btn')}
              disabled={!isFilled}
              disabledColor={colors.disabledGround}
              loading={isUpdating}
              onPress={() => void submit()}
              layout={styles.submit}
              testID="btn_courier_find"
            />
          </View>
        </View>
      )}
    >
      <PullUp.Page title={t('order.qv_delivery.modal_title')} layout={styles.parts}>
        <RadioList
          items={shopAddresses.map(({ id, address }) => ({ value: id, title: address }))}
          value={addressID}
          onPress={setAddress}
          itemTestID="courier_address"
        />
        <CourierTimePicker intervals={deliveryIntervals} chosen={chosenTime} onChange={setTime} />
        <View style={styles.part}>
          <Text kind="h2">{t('order.qv_delivery.modal_payment_title')}</Text>
          <Segments
            label={t('order.qv_delivery.modal_payment_title')}
            items={[
              { value: PAYMENT.CARD, title: t('order.qv_delivery.payment_card') },
              { value: PAYMENT.CASH, title: t('order.qv_delivery.payment_cash') },
            ]}
            value={paymentType}
            onChange={onChangePaymentType}
            testID="courier_payment"
          />
        </View>
        <AmountInput
          title={t('order.qv_delivery.refund_title', { currency: sign })}
          value={sumRefund}
          onChange={onChangeSumRefund}
          hasError={!isRefundValid}
          testID="courier_fee"
        />
        <View style={styles.part}>
          <Text kind="h2">{t('order.qv_delivery.modal_delivery_title')}</Text>
          <Text kind="d2" color={colors.quietText}>
            {t('order.qv_delivery.courier_delivery_desc')}
          </Text>
          <Segments
            label={t('order.qv_delivery.modal_delivery_title')}
            items={[
              { value: FOOT, title: t('order.qv_delivery.foot_courier') },
              { value: CAR, title: t('order.qv_delivery.car_courier') },
            ]}
            value={deliveryType}
            onChange={onChangeDeliveryType}
            testID="courier_kind"
          />
        </View>
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  parts: { gap: spaces.l },
  part: { gap: spaces.s },
  buttons: { flexDirection: 'row', gap: spaces.m },
  foot: {
    gap: spaces.s,
    paddingHorizontal: spaces.l,
    paddingVertical: spaces.m,
    borderTopWidth: hairline,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  submit: { flex: 1 },
});
