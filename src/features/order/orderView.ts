import type { OrderRecord, OrderState, OrderUID } from '@/store/ordersNew/orderTypes';

import type { Offer } from './listOffers';
import type { OrderSteps } from './useOrderSteps';

/** What every part and every sheet of the order screen is given. A part that needs less takes a `Pick` of it. */
export interface OrderViewProps {
  /** Names the order in requests and selectors. It stays the same object, and its id is a number. */
  orderUID: OrderUID;
  /** The order as the screen shows it: while another courier is chosen it counts as ready for delivery again. */
  order: OrderRecord;
  orderState?: OrderState;
  /** What the user may do to the order now. */
  offers: readonly Offer[];
  isChangingCourier: boolean;
  steps: OrderSteps;
}
