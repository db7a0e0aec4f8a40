import type { Feature } from '../api';
import { termsChangesAgreement } from './termsChangesAgreement';
import { chats } from './chats';
import { disputes } from './disputes';
import { finance } from './finance';
import { geocoder } from './geocoder';
import { help } from './help';
import { markingCodes } from './markingCodes';
import { merch } from './merch';
import { orderContacts } from './orderContacts';
import { orderFlow } from './orderFlow';
import { orders } from './orders';
import { partnerProgramme } from './partnerProgramme';
import { productForm } from './productForm';
import { products } from './products';
import { progress } from './progress';
import { rent } from './rent';
import { registration } from './registration';
import { reports } from './reports';
import { schedule } from './schedule';
import { session } from './session';
import { settings } from './settings';
import { shop } from './shop';
import { staff } from './staff';
import { taxService } from './taxService';
import { thematicCategories } from './thematicCategories';
import { tickets } from './tickets';

export const features: Record<string, Feature> = {
  termsChangesAgreement,
  chats,
  disputes,
  finance,
  geocoder,
  help,
  markingCodes,
  merch,
  orderContacts,
  orderFlow,
  orders,
  partnerProgramme,
  productForm,
  products,
  progress,
  rent,
  registration,
  reports,
  schedule,
  session,
  settings,
  shop,
  staff,
  taxService,
  thematicCategories,
  tickets,
};
