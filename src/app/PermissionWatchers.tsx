import { useCallback } from 'react';

import { useForegroundCheck } from '@/core/start/useForegroundCheck';
import { useAppDispatch } from '@/store/hooks';
import * as geoPermissionActions from '@/store/permissions/geoPermissionActions';
import * as notifPermissionActions from '@/store/permissions/notifPermissionActions';
import type { AppThunk } from '@/store/types';

/** A permission service that doesn't answer changes nothing. */
function usePermissionCheck(check: () => AppThunk<Promise<void>>) {
  const dispatch = useAppDispatch();
  useForegroundCheck(useCallback(() => void dispatch(check()).catch(() => undefined), [dispatch, check]));
}

export function GeoPermissionWatcher() {
  usePermissionCheck(geoPermissionActions.checkGeoStatus);
  return null;
}

export function NotifPermissionWatcher() {
  usePermissionCheck(notifPermissionActions.checkNotifStatus);
  return null;
}
