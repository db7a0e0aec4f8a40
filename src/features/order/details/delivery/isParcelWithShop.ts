import { STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderStatus } from '@/store/ordersNew/orderTypes';

/** The parcel is still to be handed over, so its papers and the way to the post are needed. */
export const isParcelWithShop = (status: OrderStatus) =>
  status === STATUS.ACCEPTED || status === STATUS.PHOTO;
