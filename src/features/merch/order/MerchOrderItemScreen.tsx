import { useMemo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { openLink } from '@/core/start/openLink';
import { t } from '@/core/texts/i18n';
import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { fetchOrder } from '@/store/merch/merchActions';
import { getMerchOrderItem } from '@/store/merch/selectors';
import { useLoading } from '@/store/useLoading';
import { Button } from '@/ui/buttons/Button';
import { HeaderTitleWithCopy } from '@/ui/screens/HeaderTitleWithCopy';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { BottomBar } from '@/ui/sections/BottomBar';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { FailedScreen } from '@/ui/states/FailedScreen';
import { colors, spaces } from '@/ui/theme/theme';

import { PriceButton } from '../parts/PriceButton';
import { sumItems } from '../parts/sumItems';
import { OrderFoot } from './OrderFoot';
import { OrderSections } from './OrderSections';
import { OrderStatus } from './OrderStatus';
import { RelatedOrder } from './RelatedOrder';
import { usePayment } from './usePayment';

/** A merch order: where it is now, what is in it, and what can still be done about it. */
export function MerchOrderItemScreen() {
  const { id } = useRouteParams<'MerchOrderItem'>();
  const order = useAppSelector((state) => getMerchOrderItem(state, id));
  const { isLoading, retry } = useLoading(fetchOrder(id!));
  const payment = usePayment(id, order);
  const title = t('profile.order_merch.order.order_title', { order: id ?? '' });
  useScreenHeader({ title: useMemo(() => <HeaderTitleWithCopy title={title} />, [title]) });

  if (!order) {
    return (
      <Screen edges={EDGES} style={isLoading && styles.loading}>
        {isLoading ? <DotsLoader /> : <FailedScreen onRetry={() => void retry()} />}
      </Screen>
    );
  }
  const sum = sumItems(order.items);
  return (
    <Screen edges={EDGES}>
      <ScrollView contentContainerStyle={styles.content}>
        <OrderStatus order={order} />
        <OrderSections order={order} sum={sum} />
        <RelatedOrder order={order} />
        <OrderFoot order={order} />
      </ScrollView>
      {!payment.isPaid && (
        <BottomBar style={styles.foot}>
          <PayButton sum={sum} url={payment.redirectUrl} />
        </BottomBar>
      )}
    </Screen>
  );
}

const PayButton = ({ sum, url }: { sum: number; url: string }) =>
  url ? (
    <PriceButton
      title={t('profile.order_merch.order.pay_btn')}
      sum={sum}
      onPress={() => void openLink(url)}
      testID="btn_merch_pay"
    />
  ) : (
    <Button
      disabled
      title={t('profile.order_merch.order.waiting_btn')}
      disabledColor={colors.disabledGround}
      testID="btn_merch_pay"
    />
  );

/** The header keeps clear of the top. */
const EDGES = ['bottom'] as const;

const styles = StyleSheet.create({
  loading: { alignItems: 'center', justifyContent: 'center' },
  content: { gap: spaces.l, padding: spaces.l, paddingTop: spaces.s },
  foot: { flexDirection: 'column' },
});
