import type { Feature } from '../api';
import { reports } from './reports';
import { session } from './session';
import { settings } from './settings';
import { shop } from './shop';
import { staff } from './staff';

export const features: Record<string, Feature> = {
  reports,
  session,
  settings,
  shop,
  staff,
};
