import { describeOrder } from '../../../marketplace/orderDesk';
import { orders } from '../../../marketplace/state/orders';

/** The answer of a shop with many orders: the demo shop's own, over and over. */
export function answerManyOrders(count: number) {
  const items = Array.from({ length: count }, (_, index) => ({
    ...describeOrder(orders[index % orders.length]),
    id: index + 1,
  }));
  return { status: 1, result: { items, pages: 1, total: {} } };
}
