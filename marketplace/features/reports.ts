import { ok, type Feature } from '../api';
import { push } from '../push';

/** What the app only tells and wants no answer to. The control address lists what arrived. */
const REPORTS = [
  'manager/saveNotifStatus/',
  'manager/saveGeoStatus/',
  'manager/saveLocation/',
  'manager/addAnalyticsData/',
];

export const reports: Feature = (api) => {
  REPORTS.forEach((endpoint) => api.post('main', endpoint, () => ok()));
  api.post('main', 'manager/addFcmToken/', ({ user, text }) => {
    push.register(text('fcm_token'), user.id);
    return ok();
  });
  api.open.post('main', 'misc/reportError/', ({ text }) => {
    console.log(`The app reports ${text('msg')}`);
    return ok();
  });
};
