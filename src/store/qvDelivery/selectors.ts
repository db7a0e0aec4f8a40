import type { RootState } from '@/store/types';

export const isShopOnQVDelivery = (state: RootState) => state.qvDelivery.isOnlyQVDelivery;

/** The shop hasn't been told yet on this device that its orders go with the marketplace's couriers. */
export const isQVDeliveryNoticeDue = (state: RootState) =>
  isShopOnQVDelivery(state) && !state.qvDelivery.isForcedModalShowed;
