import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { didSucceed } from '@/core/request/envelope';
import { t } from '@/core/texts/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { updateShopLandmark } from '@/store/ordersNew/qvDeliveryActions';
import { isOrderUpdating } from '@/store/ordersNew/selectors';
import { Input } from '@/ui/fields/Input';
import { PullUp } from '@/ui/windows/PullUp';
import { rem } from '@/ui/theme/theme';

import { isMeaningful } from '../isMeaningful';
import type { OrderViewProps } from '../orderView';
import { useOrderRequest } from '../useOrderRequest';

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
        const saved = await send(updateShopLandmark(value));
        if (!saved) return;
        void hide();
        const read = await dispatch(fetchOne(orderUID)).catch(() => undefined);
        // From then on the marketplace's text is shown, also one that a colleague writes later.
        if (didSucceed(saved) && didSucceed(read)) setTyped(undefined);
      }}
    >
      <PullUp.Page title={t('order.qv_delivery_only.landmark_modal_title')}>
        <Input
          multiline
          title={t('order.qv_delivery_only.landmark_modal_placeholder')}
          value={value}
          onChange={setTyped}
          layout={styles.input}
          testID="input_landmark"
        />
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  input: { minHeight: rem(8) },
});
