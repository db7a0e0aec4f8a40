import { useEffect } from 'react';

import { appStart } from '@/core/start/appStart';
import { timers } from '@/core/time/timers';
import { attribution } from '@/platform/attribution';
import { settings } from '@/platform/settings';
import { sendAdjustData, setAdjustADID } from '@/store/adjust/adjustActions';
import { getAdjustInfo } from '@/store/adjust/selectors';
import { isAuthLoggedIn } from '@/store/auth/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';

const TIMER = 'attributionIds';
const PERIOD = 15_000;

const askForId = (): AppThunk => (dispatch) => {
  attribution.getAdid().then(
    (adid) => dispatch(setAdjustADID(adid)),
    () => undefined,
  );
};

/** Tells the server by which ids the attribution service knows the device, or asks for the id that is missing. */
const check = (): AppThunk => (dispatch, getState) => {
  const { adid, idfa, googleAdid } = getAdjustInfo(getState());
  if (!adid) return dispatch(askForId());
  const ids = {
    adjust_device_id: adid,
    ...(idfa && { idfa }),
    ...(googleAdid && { google_ad_id: googleAdid }),
  };
  dispatch(sendAdjustData(ids)).catch(() => undefined);
};

/** Starts the attribution service, and reports the device's ids once a run, after the user has logged in. */
export function AttributionStarter() {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector((state) => isAuthLoggedIn(state) && !getAdjustInfo(state).isSended);

  useEffect(() => {
    attribution.start({ appToken: settings.attributionToken, isSandbox: settings.isDev });
    dispatch(askForId());
    return attribution.stop;
  }, [dispatch]);

  useEffect(() => {
    if (!isDue) return;
    timers.startInterval(TIMER, PERIOD, () => dispatch(check()));
    appStart.after(() => dispatch(check()));
    return () => timers.clear(TIMER);
  }, [dispatch, isDue]);

  return null;
}
