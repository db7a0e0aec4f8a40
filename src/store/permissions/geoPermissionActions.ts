import {
  PERMISSIONS_GEO_REQUEST,
  PERMISSIONS_GEO_SKIP,
  PERMISSIONS_GEO_UPDATE,
} from '@/core/store/actionTypes';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { EVENTS } from '@/store/attributionEvents';
import { geoReport } from '@/store/permissions/permissionRequests';
import { reportPermission, trackPermissionAnswer } from '@/store/permissions/reportPermission';
import { getPermissionGeoReportedStatus } from '@/store/permissions/selectors';
import type { AppThunk } from '@/store/types';

const REPORTED = { granted: 1, other: 0 };

const reportGeoStatus = (status: number) =>
  reportPermission(geoReport, 'manager/saveGeoStatus/', getPermissionGeoReportedStatus, status);

/** On iOS the place while the app is in use will do when "always" is ruled out. */
async function orInUse(status: PermissionStatus): Promise<PermissionStatus> {
  if (device.platform !== 'ios' || status !== 'blocked') return status;
  return (await permissions.check('locationInUse')) === 'granted' ? 'granted' : status;
}

/** Asks the device. */
export const readGeoStatus = (): AppThunk<Promise<PermissionStatus>> => async (dispatch) => {
  const status = await orInUse(await permissions.check('locationAlways'));
  dispatch({ type: PERMISSIONS_GEO_UPDATE, payload: { status } });
  return status;
};

/** Asks the device, and tells the server. */
export const checkGeoStatus = (): AppThunk<Promise<void>> => async (dispatch) => {
  const status = await dispatch(readGeoStatus());
  dispatch(reportGeoStatus(status === 'granted' ? REPORTED.granted : REPORTED.other));
};

/** Shows the system's question, or its settings once it no longer asks. */
export const askGeoStatus =
  (isRequestable: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!isRequestable) {
      links.openSettings();
      dispatch({ type: PERMISSIONS_GEO_REQUEST, payload: { skipped: true } });
      return;
    }
    const status = await orInUse(await permissions.request('locationAlways'));
    trackPermissionAnswer(EVENTS.locationAnswer, getState(), status === 'granted');
    dispatch({ type: PERMISSIONS_GEO_REQUEST, payload: { status } });
  };

export const skipGeoAsking = () => ({ type: PERMISSIONS_GEO_SKIP });
