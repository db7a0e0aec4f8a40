import { CARD_HEIGHT } from './card/OrderCard';
import { OrderCardContainer } from './card/OrderCardContainer';
import { OrdersListHeader } from './header/OrdersListHeader';
import { OrdersListContainer } from './list/OrdersListContainer';

/** The shop's orders. */
export function OrdersListScreen() {
  return (
    <OrdersListContainer
      RowComponent={OrderCardContainer}
      HeaderComponent={OrdersListHeader}
      rowHeight={CARD_HEIGHT}
    />
  );
}
