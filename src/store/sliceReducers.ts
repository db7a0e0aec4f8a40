import { slicesOf } from '@/core/store/slice';
import { adjust } from '@/store/adjust/reducer';
import { autocomplete } from '@/store/autocomplete/reducer';
import { centrifuge } from '@/store/centrifuge/reducer';
import { changes } from '@/store/changes/reducer';
import { chats } from '@/store/chats/reducer';
import { faq } from '@/store/faq/reducer';
import { financeNew } from '@/store/financeNew/reducer';
import { floristAppointBlock } from '@/store/floristAppointBlock/reducer';
import { geo } from '@/store/geo/reducer';
import { invoicing } from '@/store/invoicing/reducer';
import { late } from '@/store/late/reducer';
import { merch } from '@/store/merch/reducer';
import { navigation } from '@/store/navigation/reducer';
import { notification } from '@/store/notification/reducer';
import { opalProgram } from '@/store/opalProgram/reducer';
import { ordersLimit } from '@/store/ordersLimit/reducer';
import { ordersNew } from '@/store/ordersNew/reducer';
import { ordersSmsDelay } from '@/store/ordersSmsDelay/reducer';
import { permissions } from '@/store/permissions/reducer';
import { productPhotoHint } from '@/store/productPhotoHint/reducer';
import { products } from '@/store/products/reducer';
import { progress } from '@/store/progress/reducer';
import { qvDelivery } from '@/store/qvDelivery/reducer';
import { rateModal } from '@/store/rateModal/reducer';
import { registration } from '@/store/registration/reducer';
import { rentInitialModal } from '@/store/rentInitialModal/reducer';
import { role } from '@/store/role/reducer';
import { schedule } from '@/store/schedule/reducer';
import { setting } from '@/store/setting/reducer';
import { shop } from '@/store/shop/reducer';
import { smsConfirmation } from '@/store/smsConfirmation/reducer';
import { staff } from '@/store/staff/reducer';
import { termsChangesAgreement } from '@/store/termsChangesAgreement/reducer';
import { thematicCategories } from '@/store/thematicCategories/reducer';
import { training } from '@/store/training/reducer';
import { unfinished } from '@/store/unfinished/reducer';
import { updater } from '@/store/updater/reducer';
import { userNew } from '@/store/userNew/reducer';
import { vorly } from '@/store/vorly/reducer';
import { workplace } from '@/store/workplace/reducer';

/** Every slice but `auth` and `net`, which the store factory adds. */
export const sliceReducers = slicesOf({
  adjust,
  autocomplete,
  centrifuge,
  changes,
  chats,
  faq,
  financeNew,
  floristAppointBlock,
  geo,
  invoicing,
  late,
  merch,
  navigation,
  notification,
  opalProgram,
  ordersLimit,
  ordersNew,
  ordersSmsDelay,
  permissions,
  productPhotoHint,
  products,
  progress,
  qvDelivery,
  rateModal,
  registration,
  rentInitialModal,
  role,
  schedule,
  setting,
  shop,
  smsConfirmation,
  staff,
  termsChangesAgreement,
  thematicCategories,
  training,
  unfinished,
  updater,
  userNew,
  vorly,
  workplace,
});
