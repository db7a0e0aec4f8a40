import { attribution } from '@/platform/attribution';
import { device } from '@/platform/device';
import { setAdjustADID, setAdjustGOOGLEADID, setAdjustIDFA } from '@/store/adjust/adjustActions';
import type { AppThunk } from '@/store/types';

/** Asks the attribution service for the ids of this device. */
export const collectAdvertisingIds = (): AppThunk => (dispatch) => {
  attribution.getAdid().then((adid) => dispatch(setAdjustADID(adid)));
  if (device.platform === 'ios') attribution.getIdfa().then((idfa) => dispatch(setAdjustIDFA(idfa)));
  else attribution.getGoogleAdId().then((id) => dispatch(setAdjustGOOGLEADID(id)));
};
