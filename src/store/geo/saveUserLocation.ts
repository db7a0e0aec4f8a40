import { GEO_LOCATION_COORDS } from '@/core/store/actionTypes';
import { positionReport } from '@/store/geo/geoRequests';
import { encodeForm } from '@/core/request/encodeForm';
import { isAuthLoggedIn, isAuthReady } from '@/store/auth/selectors';
import type { Coords } from '@/store/geo/reducer';
import { getOrderLocationListenerActiveID } from '@/store/ordersNew/selectors';
import { isAPIConfigFetching, isAPIConfigReady } from '@/store/setting/selectors';
import type { AppThunk, RootState } from '@/store/types';

/** While an order is followed, its own reports tell where the device is. */
const canReport = (state: RootState) =>
  isAuthReady(state) &&
  isAuthLoggedIn(state) &&
  isAPIConfigReady(state) &&
  !isAPIConfigFetching(state) &&
  !getOrderLocationListenerActiveID(state);

const report = ({ latitude, longitude }: Coords) =>
  positionReport({
    endpoint: 'manager/saveLocation/',
    data: encodeForm({ lat: latitude, lng: longitude }),
  });

/** Keeps where the device is, and tells the server when there is a user to tell it of. */
export const saveUserLocation =
  (position: Coords): AppThunk =>
  (dispatch, getState) => {
    dispatch({ type: GEO_LOCATION_COORDS, payload: { location: position } });
    // Zero stands for "unknown" in what some devices tell.
    if (!position.latitude || !position.longitude || !canReport(getState())) return;
    dispatch(report(position)).catch(() => undefined);
  };
