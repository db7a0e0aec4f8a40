import type { AnyChange } from '@/store/changes/defineChange';
import { writing } from '@/store/chats/chatChanges';
import { payout } from '@/store/financeNew/payout';
import { newOrder } from '@/store/merch/orderChanges';
import { orderStep } from '@/store/ordersNew/orderChanges';
import { orderPhoto } from '@/store/ordersNew/orderPhotoChange';
import { newProduct } from '@/store/products/newProduct';
import { promoCode } from '@/store/ordersNew/promoCode';
import { productVideo } from '@/store/products/productVideo';
import { exclusionForm } from '@/store/schedule/scheduleChanges';

/** The changes that are settled also after the app was ended in between. */
export const KEPT_CHANGES: AnyChange[] = [
  payout,
  promoCode,
  newOrder,
  newProduct,
  productVideo,
  orderStep,
  orderPhoto,
  exclusionForm,
  writing,
];
