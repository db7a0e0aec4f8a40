import type { Feature } from '../api';
import { agreements } from './agreements';
import { geocoder } from './geocoder';
import { partnerProgramme } from './partnerProgramme';
import { reports } from './reports';
import { session } from './session';
import { settings } from './settings';
import { shop } from './shop';
import { staff } from './staff';

export const features: Record<string, Feature> = {
  agreements,
  geocoder,
  partnerProgramme,
  reports,
  session,
  settings,
  shop,
  staff,
};
