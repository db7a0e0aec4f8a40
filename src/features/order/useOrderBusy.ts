import { getOpenChange } from '@/store/changes/selectors';
import { useAppSelector } from '@/store/hooks';
import { orderStep } from '@/store/ordersNew/orderChanges';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { isOrderFetching, isOrderUpdating } from '@/store/ordersNew/selectors';

/** How the buttons that move an order on behave: `<Submit {...useOrderBusy(orderUID)} />`. */
export const useOrderBusy = ({ id }: OrderUID) => ({
  disabled: useAppSelector(isOrderFetching),
  loading: useAppSelector((state) => isOrderUpdating(state) || !!getOpenChange(state, orderStep, id)),
});
