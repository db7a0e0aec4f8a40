import type { OrderRecord } from '@/store/ordersNew/orderTypes';

/** What the list hands to the row of one order. */
export interface OrderRowProps {
  order: OrderRecord;
  testID: string;
  onPress: (order: OrderRecord) => void;
}
