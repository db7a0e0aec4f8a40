import { describeOrder } from '../../../marketplace/orderDesk';
import { orders } from '../../../marketplace/state/orders';
import { DEMO_SHOP } from '../../../marketplace/state/shops';

/** The answer of a shop with many orders: the demo shop's own, over and over. */
export function answerManyOrders(count: number) {
  const own = orders.filter(({ shopId }) => shopId === DEMO_SHOP);
  const items = Array.from({ length: count }, (_, index) => ({
    ...describeOrder(own[index % own.length]),
    id: index + 1,
  }));
  return { status: 1, result: { items, pages: 1, total: {} } };
}
