import { VORLY_SKIP_ORDERS_BANNER } from '@/core/store/actionTypes';

/** Closes the accounting system's banner of the orders list for good. */
export const skipOrdersBanner = () => ({ type: VORLY_SKIP_ORDERS_BANNER });
