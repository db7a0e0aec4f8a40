import type { RootState } from '@/store/types';

export const getOrderSmsDelay = (state: RootState, orderID: number) => state.ordersSmsDelay[orderID] ?? 0;
