import type { Feature } from '../api';
import { agreements } from './agreements';
import { chats } from './chats';
import { geocoder } from './geocoder';
import { help } from './help';
import { orderContacts } from './orderContacts';
import { orderFlow } from './orderFlow';
import { partnerProgramme } from './partnerProgramme';
import { productForm } from './productForm';
import { products } from './products';
import { rent } from './rent';
import { reports } from './reports';
import { session } from './session';
import { settings } from './settings';
import { shop } from './shop';
import { staff } from './staff';
import { thematicCategories } from './thematicCategories';
import { tickets } from './tickets';

export const features: Record<string, Feature> = {
  agreements,
  chats,
  geocoder,
  help,
  orderContacts,
  orderFlow,
  partnerProgramme,
  productForm,
  products,
  rent,
  reports,
  session,
  settings,
  shop,
  staff,
  thematicCategories,
  tickets,
};
