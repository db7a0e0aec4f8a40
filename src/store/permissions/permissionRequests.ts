import { PERMISSIONS_GEO_REPORT, PERMISSIONS_NOTIF_REPORT } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';

interface Report {
  status: number;
}

export const geoReport = defineRequest<unknown, Report>(PERMISSIONS_GEO_REPORT);
export const notifReport = defineRequest<unknown, Report>(PERMISSIONS_NOTIF_REPORT);
