import { useAppSelector } from '@/store/hooks';
import { isOrderFetching, isOrderUpdating } from '@/store/ordersNew/selectors';

/** How the buttons that move an order on behave: `<Submit {...useOrderBusy()} />`. */
export const useOrderBusy = () => ({
  disabled: useAppSelector(isOrderFetching),
  loading: useAppSelector(isOrderUpdating),
});
