import { COURIER_ROW_HEIGHT, CourierOrderRow } from './courier/CourierOrderRow';
import { CourierOrdersHeader } from './courier/CourierOrdersHeader';
import { OrdersListContainer } from './list/OrdersListContainer';

/** The orders that the shop has given to the courier. */
export function CourierOrdersListScreen() {
  return (
    <OrdersListContainer
      RowComponent={CourierOrderRow}
      HeaderComponent={CourierOrdersHeader}
      rowHeight={COURIER_ROW_HEIGHT}
    />
  );
}
