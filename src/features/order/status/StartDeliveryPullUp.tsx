import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import type { OrderProduct } from '@/store/ordersNew/orderTypes';
import { getOrderProductsAndCard } from '@/store/ordersNew/selectors';
import { PullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';

import { setOff } from '../orderSteps';
import type { OrderViewProps } from '../orderView';
import { useOrderBusy } from '../useOrderBusy';
import { IdSelectList } from './SelectList';
import { TransportChoice } from './TransportChoice';

type ProductID = OrderProduct['id'];

/** Whoever delivers ticks every item, says how they go, and sets off. */
export function StartDeliveryPullUp({
  orderUID,
  order,
  steps,
}: Pick<OrderViewProps, 'orderUID' | 'order' | 'steps'>) {
  const products = useAppSelector((state) => getOrderProductsAndCard(state, orderUID));
  const { loading } = useOrderBusy(orderUID);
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
      isFetching={loading}
      submitTitle={t('common.continue')}
      submitTestID="btn_delivery_start"
      onSubmit={async (hide) => {
        if (await steps.take(setOff(order, transport))) void hide();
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
        <TransportChoice isShown={hasAll} chosen={transport} onChoose={setTransport} />
      </PullUp.Page>
    </PullUp.Component>
  );
}
