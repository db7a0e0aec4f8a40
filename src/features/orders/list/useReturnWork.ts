import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { attribution } from '@/platform/attribution';
import { device } from '@/platform/device';
import { setAdjustADID, setAdjustGOOGLEADID, setAdjustIDFA } from '@/store/adjust/adjustActions';
import { getADID, getGoogleADID, getIDFA } from '@/store/adjust/selectors';
import { useAppDispatch } from '@/store/hooks';
import { getNewRegModerationStatus } from '@/store/shop/selectors';
import { shopActions } from '@/store/shop/shopActions';
import type { AppThunk } from '@/store/types';

const SHOP_IS_OPEN = 2;

/** Asks the attribution service for the ids that it didn't know so far. */
const collectMissingIds = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  if (!getADID(state)) attribution.getAdid().then((id) => dispatch(setAdjustADID(id)));
  if (device.platform === 'ios') {
    if (!getIDFA(state)) attribution.getIdfa().then((id) => dispatch(setAdjustIDFA(id)));
  } else if (!getGoogleADID(state)) {
    attribution.getGoogleAdId().then((id) => dispatch(setAdjustGOOGLEADID(id)));
  }
};

/** A new shop learns here that its steps are done and that its moderation has ended. */
const watchRegistration = (): AppThunk => (dispatch, getState) => {
  if (getNewRegModerationStatus(getState()) !== SHOP_IS_OPEN) dispatch(shopActions.fetch());
};

/** What there is to do whenever the user comes back to the list. */
export function useReturnWork() {
  const dispatch = useAppDispatch();
  const hasArrived = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasArrived.current) {
        dispatch(collectMissingIds());
        dispatch(watchRegistration());
      }
      hasArrived.current = true;
    }, [dispatch]),
  );
}
