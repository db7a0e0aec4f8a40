import { GEO_LOCATION_COORDS } from '@/core/store/actionTypes';
import type { Coords } from '@/store/geo/reducer';
import { reportPlace } from '@/store/geo/reportPlace';
import type { AppThunk } from '@/store/types';

/** Keeps where the device is, and tells the server. */
export const saveUserLocation =
  (position: Coords): AppThunk =>
  (dispatch) => {
    dispatch({ type: GEO_LOCATION_COORDS, payload: { location: position } });
    dispatch(reportPlace());
  };
