import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/texts/i18n';
import { getGeoLocation } from '@/store/geo/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import * as geoPermissionActions from '@/store/permissions/geoPermissionActions';
import { isPermissionGeoGranted, isPermissionGeoRequestable } from '@/store/permissions/selectors';
import { Text } from '@/ui/texts/Text';
import { colors, hairline, rem, spaces, textScale } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';
import { useTimer } from '@/ui/time/useTimer';

const MINUTE = 60 * 1000;
const FRESH = 5 * MINUTE;

/** Whether a position has come lately. The clock is looked at once a minute. */
function useFreshPosition(): boolean {
  const place = useAppSelector(getGeoLocation);
  const timer = useTimer('check');
  const [lastCheck, setLastCheck] = useState(Date.now);
  useEffect(() => timer.startInterval(MINUTE, () => setLastCheck(Date.now())), [timer]);
  return !!place?.latitude && !!place.longitude && Number(place.time) > lastCheck - FRESH;
}

/** Tells the courier at the bottom of the screen whether the device's position is fresh. */
export function GpsIndicator() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const isFresh = useFreshPosition();
  const isGranted = useAppSelector(isPermissionGeoGranted);
  const isRequestable = useAppSelector(isPermissionGeoRequestable);

  const isActive = isFresh && isGranted;
  const text = isGranted ? (isFresh ? 'gps_active_text' : 'gps_timeout_text') : 'gps_text';
  return (
    <Touchable
      disabled={isGranted}
      role={isGranted ? 'status' : 'button'}
      feedback="fade"
      onPress={() => void dispatch(geoPermissionActions.askGeoStatus(isRequestable))}
      style={[styles.bar, { minHeight: HEIGHT + bottom, paddingBottom: bottom + spaces.xs }]}
      testID="order_gps"
    >
      <View style={[styles.dot, isActive && styles.activeDot]} />
      <View style={styles.texts}>
        <Text bold numberOfLines={1}>
          {t(isActive ? 'common.gps_active' : 'common.gps')}
        </Text>
        <Text kind="d3" color={colors.quietText} numberOfLines={Math.ceil(2 * textScale)}>
          {t(`common.${text}`)}
        </Text>
      </View>
    </Touchable>
  );
}

const HEIGHT = 71;
const DOT = rem(0.6);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingTop: spaces.xs,
    paddingHorizontal: spaces.l,
    borderTopWidth: hairline,
    borderColor: colors.gray,
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: colors.unlit },
  activeDot: { backgroundColor: colors.green },
});
