import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { fetchOrderRefusePenaltyInfo } from '@/store/ordersNew/orderActions';
import { orderRefusal } from '@/store/ordersNew/orderChanges';
import { useLoading } from '@/store/useLoading';
import { Button } from '@/ui/buttons/Button';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { Input } from '@/ui/fields/Input';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { RadioList } from '@/ui/fields/RadioList';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import type { OrderViewProps } from '../orderView';
import { useOrderChange } from '../useOrderChange';
import { PenaltyBox } from './PenaltyBox';
import { isReasonGiven, REASON } from './refusalRules';

const REASONS = [
  { value: REASON.NO_FLOWERS, title: t('order.no_flowers') },
  { value: REASON.ANOTHER, title: t('order.another_reason') },
];

/** Rejects the order, and says first what that costs. */
export function RefuseFormPullUp({ orderUID, order }: Pick<OrderViewProps, 'orderUID' | 'order'>) {
  const { show, hide } = usePullUp();
  const { isBusy, send } = useOrderChange(orderRefusal, orderUID);
  // What rejecting costs depends on how far the order has come.
  const { isLoading, isLoaded } = useLoading(fetchOrderRefusePenaltyInfo(orderUID), {
    when: usePullUp().isVisible(PullUp.UID.REFUSE_FORM),
    about: order.inAppStatus,
  });
  const [active, setActive] = useState(0);
  const [reason, setReason] = useState('');
  const [comment, setComment] = useState('');
  const isFilled = isReasonGiven(active, reason);

  const submit = async () => {
    const ending = await send({ orderUID, reason: active, comment: reason, clientComment: comment });
    if (!ending || ending.status === 'notDone') return;
    await hide(PullUp.UID.REFUSE_FORM);
    if (ending.status === 'done') show(PullUp.UID.ORDER_REFUSED_BY_REASON);
  };

  return (
    <PullUp.Component
      uid={PullUp.UID.REFUSE_FORM}
      extraScrollHeight={rem(8)}
      renderBtns={() => (
        <View style={styles.buttons}>
          {!isLoading && isLoaded && <PenaltyBox orderUID={orderUID} />}
          <Button
            kind="danger"
            title={t('order.cancel_order')}
            disabledColor={colors.disabledGround}
            // What it costs has to be seen first.
            disabled={!isFilled || isLoading}
            loading={isBusy}
            onPress={() => void submit()}
            testID="btn_refuse_send"
          />
        </View>
      )}
    >
      {isLoading ? (
        <View style={styles.loading}>
          <DotsLoader />
        </View>
      ) : (
        <PullUp.Page title={t('order.sure_to_refuse')}>
          <Text>{t('order.sure_to_refuse_desc')}</Text>
          <Text bold style={styles.heading}>
            {t('order.reason_of_cancel')}
          </Text>
          <RadioList items={REASONS} value={active} onPress={setActive} itemTestID="refuse_reason" />
          <Input
            multiline
            title={t(
              active === REASON.ANOTHER ? 'order.reason_of_cancel_input_req' : 'order.reason_of_cancel_input',
            )}
            value={reason}
            onChange={setReason}
            layout={styles.area}
            testID="input_refuse_reason"
          />
          <Input
            multiline
            title={t('order.customer_comment')}
            value={comment}
            onChange={setComment}
            layout={styles.area}
            testID="input_refuse_comment"
          />
        </PullUp.Page>
      )}
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  loading: { height: rem(14), alignItems: 'center', justifyContent: 'center' },
  heading: { marginTop: spaces.s },
  area: { height: rem(8) },
  buttons: { padding: spaces.l, gap: spaces.m, borderTopWidth: 1, borderColor: colors.line },
});
