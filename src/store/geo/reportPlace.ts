import { encodeForm } from '@/core/request/encodeForm';
import { isAuthLoggedIn, isAuthReady } from '@/store/auth/selectors';
import { positionReport } from '@/store/geo/geoRequests';
import { getGeoLocation } from '@/store/geo/selectors';
import { getOrderLocationListenerActiveID } from '@/store/ordersNew/selectors';
import { isAPIConfigFetching, isAPIConfigReady } from '@/store/setting/selectors';
import type { AppThunk, RootState } from '@/store/types';

/** While an order is followed, its own reports tell where the device is. */
export const isPlaceWanted = (state: RootState) =>
  isAuthReady(state) &&
  isAuthLoggedIn(state) &&
  isAPIConfigReady(state) &&
  !isAPIConfigFetching(state) &&
  !getOrderLocationListenerActiveID(state);

/** Tells the server where the device was last, when there is a user to tell it of. */
export const reportPlace = (): AppThunk => (dispatch, getState) => {
  const { latitude, longitude } = getGeoLocation(getState()) ?? {};
  // Zero stands for "unknown" in what some devices tell.
  if (!latitude || !longitude || !isPlaceWanted(getState())) return;
  const data = encodeForm({ lat: latitude, lng: longitude });
  dispatch(positionReport({ endpoint: 'manager/saveLocation/', data, isBackground: true })).catch(
    () => undefined,
  );
};
