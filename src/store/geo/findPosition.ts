import { backgroundLocation } from '@/platform/location';
import type { Coords } from '@/store/geo/reducer';
import { getGeoLocation } from '@/store/geo/selectors';
import { isPermissionGeoGranted } from '@/store/permissions/selectors';
import type { AppThunk } from '@/store/types';

/** Where the device is: as it told last, or asked for now. Nothing without the permission. */
export const findPosition = (): AppThunk<Promise<Coords | undefined>> => async (_dispatch, getState) => {
  if (!isPermissionGeoGranted(getState())) return undefined;
  return getGeoLocation(getState()) ?? backgroundLocation.getCurrent();
};
