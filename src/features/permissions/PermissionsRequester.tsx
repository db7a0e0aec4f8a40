import { useEffect } from 'react';

import { t } from '@/core/texts/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import * as notifPermissionActions from '@/store/permissions/notifPermissionActions';
import { isPermissionNotifRequestable } from '@/store/permissions/selectors';
import { isUserCourier } from '@/store/role/selectors';
import type { AppThunk } from '@/store/types';
import { NotificationBell } from '@/ui/pictures/NotificationBell';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { chooseSheet } from './chooseSheet';
import { GeoPermissionPullUp } from './GeoPermissionPullUp';
import { PermissionPullUp } from './PermissionPullUp';

const { PERMISSIONS_NOTIF_REQUEST } = PullUp.UID;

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
