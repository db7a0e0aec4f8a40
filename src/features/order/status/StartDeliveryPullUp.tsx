import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import type { OrderProduct } from '@/store/ordersNew/orderTypes';
import { getOrderProductsAndCard, getOrderUpdateStatus } from '@/store/ordersNew/selectors';
import { isUserCourier } from '@/store/role/selectors';
import { Button } from '@/ui/buttons/Button';
import { PullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import type { OrderViewProps } from '../orderView';
import { IdSelectList } from './SelectList';

const TRANSPORTS = [
  { title: 'delivery.car', courier: 11, shop: 21 },
  { title: 'delivery.transport', courier: 12, shop: 22 },
  { title: 'delivery.bicycle', courier: 13, shop: 24 },
  { title: 'delivery.walk', courier: 10, shop: 20 },
] as const;

type ProductID = OrderProduct['id'];

/** Whoever delivers ticks every item, says how they go, and sets off. */
export function StartDeliveryPullUp({ orderUID, steps }: Pick<OrderViewProps, 'orderUID' | 'steps'>) {
  const products = useAppSelector((state) => getOrderProductsAndCard(state, orderUID));
  const { isFetching } = useAppSelector(getOrderUpdateStatus);
  const role = useAppSelector(isUserCourier) ? 'courier' : 'shop';
  const [selected, setSelected] = useState<ProductID[]>([]);
  const [transport, setTransport] = useState(0);

  // Two lines of one product share an id and are ticked together.
  const hasAll = products.every(({ id }) => selected.includes(id));
  const toggle = ({ id }: OrderProduct) =>
    setSelected(selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id]);

  return (
    <PullUp.Component
      uid={PullUp.UID.START_DELIVERY_CURRENT}
      isFilled={hasAll && transport > 0}
      isFetching={isFetching}
      submitTitle={t('common.continue')}
      submitTestID="btn_delivery_start"
      onSubmit={async (hide) => {
        if (await steps.startDelivery(transport)) void hide();
      }}
    >
      <PullUp.Page title={t('delivery.start_current_title')}>
        <Text>{t('delivery.start_current_check_products')}</Text>
        <IdSelectList
          data={products}
          selected={selected}
          onPress={toggle}
          renderItem={({ name, message }) => (
            <Text numberOfLines={2} ellipsizeMode="tail">
              {name || message || t('order.card')}
            </Text>
          )}
          testID="delivery_products"
        />
        {hasAll && (
          <>
            <Text kind="h3" style={styles.transportTitle}>
              {t('delivery.choose_transport')}
            </Text>
            <Text kind="d2" color={colors.mildGray}>
              {t('delivery.choose_transport_desc')}
            </Text>
            <View style={styles.transports}>
              {TRANSPORTS.map(({ title, [role]: code }) => (
                <TransportButton
                  key={code}
                  code={code}
                  title={t(title)}
                  isSelected={code === transport}
                  onPress={() => setTransport(code)}
                />
              ))}
            </View>
          </>
        )}
      </PullUp.Page>
    </PullUp.Component>
  );
}

interface TransportProps {
  code: number;
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

const TransportButton = ({ code, title, isSelected, onPress }: TransportProps) => (
  <Button
    kind={isSelected ? 'main' : 'quiet'}
    height={TRANSPORT_HEIGHT}
    title={title}
    titleLayout={[styles.transportText, isSelected && styles.transportChosen]}
    layout={styles.transport}
    onPress={onPress}
    testID={`delivery_type_${code}`}
  />
);

const TRANSPORT_HEIGHT = rem(2.3333);

const styles = StyleSheet.create({
  transportTitle: { marginTop: spaces.l },
  transports: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.m, marginTop: spaces.s },
  transport: { flexGrow: 1, width: rem(8.8), borderRadius: TRANSPORT_HEIGHT / 2 },
  transportText: { fontSize: rem(0.9), fontWeight: 'normal' },
  transportChosen: { fontWeight: 'bold' },
});
