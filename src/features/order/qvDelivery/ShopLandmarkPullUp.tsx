import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { updateShopLandmark } from '@/store/ordersNew/qvDeliveryActions';
import { isOrderUpdating } from '@/store/ordersNew/selectors';
import { Input } from '@/ui/Input';
import { PullUp } from '@/ui/PullUp';
import { Text } from '@/ui/Text';
import { rem, spaces } from '@/ui/theme';

import type { OrderViewProps } from '../orderView';
import { useOrderRequest } from '../useOrderRequest';
import { isMeaningful } from './isMeaningful';

/** How couriers find the shop. It is the shop's, not one order's. */
export function ShopLandmarkPullUp({
  orderUID,
  order: { qvDelivery },
}: Pick<OrderViewProps, 'orderUID' | 'order'>) {
  const dispatch = useAppDispatch();
  const send = useOrderRequest();
  const isUpdating = useAppSelector(isOrderUpdating);
  const [typed, setTyped] = useState<string>();
  if (!qvDelivery) return null;

  const value = typed ?? qvDelivery.shopLandmark ?? '';
  return (
    <PullUp.Component
      fillAll
      uid={PullUp.UID.QV_DELIVERY_ONLY_REFERENCE_POINT}
      isFilled={isMeaningful(value)}
      isFetching={isUpdating}
      submitTitle={t('common.save')}
      submitTestID="btn_landmark_save"
      onSubmit={async (hide) => {
        if (!(await send(updateShopLandmark(value)))) return;
        dispatch(fetchOne(orderUID)).catch(() => undefined);
        void hide();
      }}
    >
      <View style={styles.page}>
        <Text kind="h3">{t('order.qv_delivery_only.landmark_modal_title')}</Text>
        <Input
          multiline
          title={t('order.qv_delivery_only.landmark_modal_placeholder')}
          value={value}
          onChange={setTyped}
          layout={styles.input}
          testID="input_landmark"
        />
      </View>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: spaces.l, gap: spaces.m },
  input: { minHeight: rem(8) },
});
