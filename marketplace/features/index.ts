import type { Feature } from '../api';
import { agreements } from './agreements';
import { chats } from './chats';
import { geocoder } from './geocoder';
import { help } from './help';
import { orderContacts } from './orderContacts';
import { orderFlow } from './orderFlow';
import { partnerProgramme } from './partnerProgramme';
import { reports } from './reports';
import { session } from './session';
import { settings } from './settings';
import { shop } from './shop';
import { staff } from './staff';
import { tickets } from './tickets';

export const features: Record<string, Feature> = {
  agreements,
  chats,
  geocoder,
  help,
  orderContacts,
  orderFlow,
  partnerProgramme,
  reports,
  session,
  settings,
  shop,
  staff,
  tickets,
};
