import { keep } from '../keep';
import { createDemoOrders } from './demoOrders';
import type { Order } from './Order';

export const orders = keep((): Order[] => createDemoOrders());

/** Orders have the same numbers in every country. */
export const findOrderOf = (shopId: number, id: number) =>
  orders.find((order) => order.shopId === shopId && order.fields.id === id);
