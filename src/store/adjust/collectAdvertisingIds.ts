import { attribution } from '@/platform/attribution';
import { device } from '@/platform/device';
import { setAdjustADID, setAdjustGOOGLEADID, setAdjustIDFA } from '@/store/adjust/adjustActions';
import { getADID, getGoogleADID, getIDFA } from '@/store/adjust/selectors';
import type { AppThunk } from '@/store/types';

/** Asks the attribution service for those ids of this device that it didn't know so far. */
export const collectAdvertisingIds = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  if (!getADID(state)) attribution.getAdid().then((id) => dispatch(setAdjustADID(id)));
  if (device.platform === 'ios') {
    if (!getIDFA(state)) attribution.getIdfa().then((id) => dispatch(setAdjustIDFA(id)));
  } else if (!getGoogleADID(state)) {
    attribution.getGoogleAdId().then((id) => dispatch(setAdjustGOOGLEADID(id)));
  }
};
