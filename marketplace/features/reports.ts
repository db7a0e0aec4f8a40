import { ok, type Feature } from '../api';

/** What the app only tells and wants no answer to. The control address lists what arrived. */
const REPORTS = [
  'manager/addFcmToken/',
  'manager/saveNotifStatus/',
  'manager/saveGeoStatus/',
  'manager/saveLocation/',
  'manager/addAnalyticsData/',
];

export const reports: Feature = (api) => {
  REPORTS.forEach((endpoint) => api.post('main', endpoint, () => ok()));
  api.open.post('main', 'misc/reportError/', ({ text }) => {
    console.log(`The app reports ${text('msg')}`);
    return ok();
  });
};
