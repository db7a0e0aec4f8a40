import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { CARD_HEIGHT } from './card/OrderCard';
import { OrderCardContainer } from './card/OrderCardContainer';
import { OrdersListHeader } from './header/OrdersListHeader';
import { OrdersListContainer } from './list/OrdersListContainer';

/** The shop's orders. */
export function OrdersListScreen() {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);
  return (
    <OrdersListContainer
      RowComponent={OrderCardContainer}
      HeaderComponent={OrdersListHeader}
      rowHeight={CARD_HEIGHT}
    />
  );
}
