import { useEffect } from 'react';

import { t } from '@/core/texts/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import * as notifPermissionActions from '@/store/permissions/notifPermissionActions';
import {
  isPermissionGeoGranted,
  isPermissionNotifRequestable,
  isPermissionNotifRequestableByTime,
} from '@/store/permissions/selectors';
import { isUserCourier } from '@/store/role/selectors';
import { getShopModeration } from '@/store/shop/selectors';
import type { AppThunk, RootState } from '@/store/types';
import { NotificationBell } from '@/ui/pictures/NotificationBell';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { GeoPermissionPullUp } from './GeoPermissionPullUp';
import { PermissionPullUp } from './PermissionPullUp';

const { PERMISSIONS_GEO_REQUEST, PERMISSIONS_NOTIF_REQUEST } = PullUp.UID;

/** A courier is followed on the map first of all; a shop under moderation has no orders to hear of yet. */
function chooseSheet(state: RootState) {
  if (isUserCourier(state) && !isPermissionGeoGranted(state)) return PERMISSIONS_GEO_REQUEST;
  const isReady = isUserCourier(state) || getShopModeration(state).wasModerationFetched;
  return isReady && isPermissionNotifRequestableByTime(state) ? PERMISSIONS_NOTIF_REQUEST : undefined;
}

const readSheet = (): AppThunk<string | undefined> => (_dispatch, getState) => chooseSheet(getState());

/** Offers the permission that the user lacks most, once when the orders list opens. */
export function PermissionsRequester() {
  const dispatch = useAppDispatch();
  const { show } = usePullUp();
  const isCourier = useAppSelector(isUserCourier);

  useEffect(() => {
    const sheet = dispatch(readSheet());
    if (sheet) show(sheet);
  }, [dispatch, show]);

  const reader = isCourier ? '_courier' : '';
  return (
    <>
      <PermissionPullUp
        uid={PERMISSIONS_NOTIF_REQUEST}
        picture={<NotificationBell />}
        title={t(`permission_modals.notif_title${reader}`)}
        text={t(`permission_modals.notif_desc${reader}`)}
        isRequestable={useAppSelector(isPermissionNotifRequestable)}
        skip={notifPermissionActions.skipNotifAsking}
        ask={notifPermissionActions.askNotifStatus}
      />
      <GeoPermissionPullUp />
    </>
  );
}
