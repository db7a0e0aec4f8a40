import { PERMISSIONS_GEO_REPORT, PERMISSIONS_NOTIF_REPORT } from '@/core/store/actionTypes';
import { anything } from '@/core/answers/readers';
import { defineRequest, telling } from '@/core/request/defineRequest';

interface Report {
  status: number;
}

export const geoReport = defineRequest(PERMISSIONS_GEO_REPORT, anything, { meta: telling<Report>() });
export const notifReport = defineRequest(PERMISSIONS_NOTIF_REPORT, anything, { meta: telling<Report>() });
