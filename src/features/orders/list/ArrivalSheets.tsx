import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getPermissionGeoSkipped,
  getPermissionNotifSkipped,
  isPermissionGeoGranted,
  isPermissionNotifGranted,
} from '@/store/permissions/selectors';
import { isQVDeliveryNoticeDue } from '@/store/qvDelivery/selectors';
import { isUserCourier } from '@/store/role/selectors';
import { getShopModeration, shouldShowModerCongrModal } from '@/store/shop/selectors';
import type { AppThunk, RootState } from '@/store/types';
import { getUserName } from '@/store/userNew/selectors';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

const { MODER_CONGR, QV_DELIVERY_MANDATORY, USER_NAME } = PullUp.UID;

/** Whoever has no name yet is asked for one, but never while a permission is still to be asked for. */
const isNameWanted = (state: RootState) =>
  getShopModeration(state).wasModerationFetched &&
  !getUserName(state) &&
  (getPermissionGeoSkipped(state) || isPermissionGeoGranted(state)) &&
  (getPermissionNotifSkipped(state) || isPermissionNotifGranted(state));

const readIsNameWanted = (): AppThunk<boolean> => (_dispatch, getState) => isNameWanted(getState());

/** What the shop has to be told before anything is asked of its user. */
const findNews = (state: RootState) => {
  if (shouldShowModerCongrModal(state)) return MODER_CONGR;
  return isQVDeliveryNoticeDue(state) && !isUserCourier(state) ? QV_DELIVERY_MANDATORY : undefined;
};

/** Opens what has to be said when the list opens or changes meanwhile, one sheet after the other. */
export function ArrivalSheets() {
  const dispatch = useAppDispatch();
  const { show } = usePullUp();
  const news = useAppSelector(findNews);
  const hasArrived = useRef(false);

  const greet = useEffectEvent((sheet: typeof news) => {
    if (sheet) show(sheet);
    else if (!hasArrived.current && dispatch(readIsNameWanted())) show(USER_NAME);
    // After the notice there is still the name to be asked for.
    if (sheet !== QV_DELIVERY_MANDATORY) hasArrived.current = true;
  });
  useEffect(() => greet(news), [news]);

  return null;
}
