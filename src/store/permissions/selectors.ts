import type { RootState } from '@/store/types';

const DAY = 24 * 60 * 60;
const DAYS_BETWEEN_OFFERS = 2;

export const getPermissionNotifStatus = (state: RootState) => state.permissions.notif.status;
export const getPermissionNotifSkipped = (state: RootState) => state.permissions.notif.isSkipped;
export const getPermissionNotifReportedStatus = (state: RootState) => state.permissions.notif.reportedStatus;
export const isPermissionNotifGranted = (state: RootState) => state.permissions.notif.status === 'granted';
/** The system's own question can still be shown. */
export const isPermissionNotifRequestable = (state: RootState) => state.permissions.notif.status === 'denied';

/** Whether three full days have passed since the user was last asked. */
export function isPermissionNotifRequestableByTime(state: RootState): boolean {
  if (isPermissionNotifGranted(state)) return false;
  const { lastCheck } = state.permissions.notif;
  if (!lastCheck) return true;
  return Math.floor((Date.now() / 1000 - lastCheck) / DAY) > DAYS_BETWEEN_OFFERS;
}

export const shouldShowNotifBanner = (state: RootState) =>
  !isPermissionNotifGranted(state) && !state.permissions.notif.bannerShowed;

export const getPermissionGeoSkipped = (state: RootState) => state.permissions.geo.isSkipped;
export const getPermissionGeoReportedStatus = (state: RootState) => state.permissions.geo.reportedStatus;
export const isPermissionGeoGranted = (state: RootState) => state.permissions.geo.status === 'granted';
export const isPermissionGeoRequestable = (state: RootState) => state.permissions.geo.status === 'denied';
