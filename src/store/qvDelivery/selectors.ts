import type { RootState } from '@/store/types';

export const isShopOnQVDelivery = (state: RootState) => state.qvDelivery.isOnlyQVDelivery;
