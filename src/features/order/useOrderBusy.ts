import { useContext } from 'react';

import { getOpenChange } from '@/store/changes/selectors';
import { useAppSelector } from '@/store/hooks';
import { isOrderChanging, orderStep } from '@/store/ordersNew/orderChanges';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

import { OrderLoading } from './OrderLoading';

/** How the buttons that move an order on behave: `<Submit {...useOrderBusy(orderUID)} />`. */
export const useOrderBusy = ({ id }: OrderUID) => ({
  disabled: useContext(OrderLoading),
  loading: useAppSelector((state) => isOrderChanging(state, id) || !!getOpenChange(state, orderStep, id)),
});
