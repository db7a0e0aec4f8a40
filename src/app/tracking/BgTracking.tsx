import { useCallback, useEffect, useState } from 'react';

import { crashLog } from '@/core/start/crashLog';
import { t } from '@/core/texts/i18n';
import { useForegroundCheck } from '@/core/start/useForegroundCheck';
import { serverClock } from '@/platform/http/serverClock';
import { backgroundLocation } from '@/platform/location';
import type { TrackingSettings } from '@/platform/location/types';
import { isPlaceWanted, reportPlace } from '@/store/geo/reportPlace';
import { saveUserLocation } from '@/store/geo/saveUserLocation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { orderSendLocation } from '@/store/ordersNew/orderLocationActions';
import { getOrderLocationListenerActiveID } from '@/store/ordersNew/selectors';
import { isPermissionGeoGranted } from '@/store/permissions/selectors';

const title = t('permission_modals.geo_title');

const SECOND = 1000;

const SETTINGS = {
  usual: {
    distance: 1000,
    accuracy: 'low',
    pause: 300 * SECOND,
    notice: { title, message: t('permission_modals.geo_notice') },
  },
  delivery: {
    distance: 100,
    accuracy: 'high',
    pause: 10 * SECOND,
    notice: { title, message: t('permission_modals.geo_desc') },
  },
} satisfies Record<string, TrackingSettings>;

const RETRY = 15 * SECOND;

/** About ten metres: enough to follow a courier on a map. */
const round = (degrees: number) => Math.round(degrees * 10_000) / 10_000;

/** Follows the device from the moment that the user allows it, and more closely while they deliver an order. */
export function BgTracking() {
  const dispatch = useAppDispatch();
  const isAllowed = useAppSelector(isPermissionGeoGranted);
  const orderID = useAppSelector(getOrderLocationListenerActiveID);
  // Stays on when the permission is withdrawn: the system sends nothing then, and goes on when it is back.
  const [isOn, setIsOn] = useState(isAllowed);
  if (isAllowed && !isOn) setIsOn(true);

  useEffect(() => {
    if (!isOn) return;
    const stopListening = backgroundLocation.subscribe((position) =>
      dispatch(saveUserLocation({ ...position, time: Date.now() })),
    );
    crashLog.log('Геолокация включена');
    return () => {
      stopListening();
      backgroundLocation.stop().catch(crashLog.recordError);
    };
  }, [dispatch, isOn]);

  // The first position may come before the session is confirmed, and a device that lies still tells no other.
  const isWanted = useAppSelector(isPlaceWanted);
  useEffect(() => {
    if (isWanted) dispatch(reportPlace());
  }, [dispatch, isWanted]);

  useEffect(() => {
    if (!orderID) return;
    return backgroundLocation.subscribe(({ latitude, longitude }) => {
      const timestamp = Math.floor(serverClock.now() / 1000);
      const place = { lat: round(latitude), lng: round(longitude), timestamp };
      dispatch(orderSendLocation(place, orderID)).catch(() => undefined);
    });
  }, [dispatch, orderID]);

  const settings = orderID ? SETTINGS.delivery : SETTINGS.usual;
  const follow = useCallback(() => {
    if (isAllowed) backgroundLocation.follow(settings).catch(crashLog.recordError);
  }, [isAllowed, settings]);
  // A phone whose location was off follows nothing; it may be on when the user comes back.
  useForegroundCheck(follow);
  // The switch lies above every app: it can be turned without leaving ours.
  useEffect(() => {
    if (!orderID) return;
    const timer = setInterval(follow, RETRY);
    return () => clearInterval(timer);
  }, [follow, orderID]);

  return null;
}
