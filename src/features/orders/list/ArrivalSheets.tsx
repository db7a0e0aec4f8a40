import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getPermissionGeoSkipped,
  getPermissionNotifSkipped,
  isPermissionGeoGranted,
  isPermissionNotifGranted,
} from '@/store/permissions/selectors';
import { getShopModeration, shouldShowModerCongrModal } from '@/store/shop/selectors';
import type { AppThunk, RootState } from '@/store/types';
import { getUserName } from '@/store/userNew/selectors';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

const { MODER_CONGR, USER_NAME } = PullUp.UID;

/** Whoever has no name yet is asked for one, but never while a permission is still to be asked for. */
const isNameWanted = (state: RootState) =>
  getShopModeration(state).wasModerationFetched &&
  !getUserName(state) &&
  (getPermissionGeoSkipped(state) || isPermissionGeoGranted(state)) &&
  (getPermissionNotifSkipped(state) || isPermissionNotifGranted(state));

const readIsNameWanted = (): AppThunk<boolean> => (_dispatch, getState) => isNameWanted(getState());

/** Opens what has to be said when the list opens, one sheet at most. */
export function ArrivalSheets() {
  const dispatch = useAppDispatch();
  const { show } = usePullUp();
  const isCongratulationDue = useAppSelector(shouldShowModerCongrModal);
  const hasArrived = useRef(false);

  const greet = useEffectEvent((isDue: boolean) => {
    if (isDue) show(MODER_CONGR);
    else if (!hasArrived.current && dispatch(readIsNameWanted())) show(USER_NAME);
    hasArrived.current = true;
  });
  useEffect(() => greet(isCongratulationDue), [isCongratulationDue]);

  return null;
}
