import {
  PERMISSIONS_NOTIF_HIDE_BANNER,
  PERMISSIONS_NOTIF_REQUEST,
  PERMISSIONS_NOTIF_SKIP,
  PERMISSIONS_NOTIF_UPDATE,
} from '@/core/store/actionTypes';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { EVENTS } from '@/store/attributionEvents';
import { notifReport } from '@/store/permissions/permissionRequests';
import { reportPermission, trackPermissionAnswer } from '@/store/permissions/reportPermission';
import { getPermissionNotifReportedStatus } from '@/store/permissions/selectors';
import type { AppThunk } from '@/store/types';

/** As the server numbers them. */
export const REPORTED = { granted: 2, other: 1 };

const reportNotifStatus = (status: number) =>
  reportPermission(notifReport, 'manager/saveNotifStatus/', getPermissionNotifReportedStatus, status);

/** Asks the device. */
export const readNotifStatus = (): AppThunk<Promise<PermissionStatus>> => async (dispatch) => {
  const status = await permissions.check('notifications');
  dispatch({ type: PERMISSIONS_NOTIF_UPDATE, payload: { status } });
  return status;
};

/** Asks the device, and tells the server. */
export const checkNotifStatus = (): AppThunk<Promise<void>> => async (dispatch) => {
  const status = await dispatch(readNotifStatus());
  dispatch(reportNotifStatus(status === 'granted' ? REPORTED.granted : REPORTED.other));
};

/** Shows the system's question, or its settings once it no longer asks. */
export const askNotifStatus =
  (isRequestable: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!isRequestable) {
      links.openSettings();
      dispatch({ type: PERMISSIONS_NOTIF_REQUEST, payload: { skipped: true } });
      return;
    }
    const status = await permissions.request('notifications');
    trackPermissionAnswer(EVENTS.notificationsAnswer, getState(), status === 'granted');
    dispatch({ type: PERMISSIONS_NOTIF_REQUEST, payload: { status } });
  };

export const skipNotifAsking = () => ({ type: PERMISSIONS_NOTIF_SKIP });

export const hideNotifBanner = () => ({ type: PERMISSIONS_NOTIF_HIDE_BANNER });
