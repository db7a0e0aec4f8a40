import { useCallback, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Circle, Path } from 'react-native-svg';

import { t } from '@/core/texts/i18n';
import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchQvCourierLocation } from '@/store/ordersNew/qvDeliveryActions';
import { getQvCourierLocation, isQvCourierLocationFetching } from '@/store/ordersNew/selectors';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { palette } from '@/ui/pictures/palette';
import { Scene } from '@/ui/pictures/Scene';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { Text } from '@/ui/texts/Text';
import { radii, rem, spaces } from '@/ui/theme/theme';

/** Where the marketplace's courier is, as a picture that the server draws. */
export function QvCourierPositionScreen() {
  const { orderUID } = useRouteParams<'QvCourierPosition'>();
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(isQvCourierLocationFetching);
  const place = useAppSelector((state) => getQvCourierLocation(state, orderUID));

  const load = useCallback(() => {
    if (orderUID) dispatch(fetchQvCourierLocation(orderUID)).catch(() => undefined);
  }, [dispatch, orderUID]);
  useEffect(load, [load]);
  useScreenHeader({ title: t('order.qv_delivery.courier_location') });

  const refresh = (
    <ButtonKit.Submit
      title={t('order.qv_delivery.courier_location_update')}
      onPress={load}
      layout={styles.refresh}
      testID="btn_courier_refresh"
    />
  );
  if (isFetching) {
    return (
      <Screen edges={['bottom']} style={styles.centered}>
        <DotsLoader />
      </Screen>
    );
  }
  if (!place) {
    return (
      <Screen edges={['bottom']}>
        <View style={[styles.fill, styles.centered]}>
          <LostCourier />
          <Text kind="h3" centered>
            {t('order.qv_delivery.courier_location_empty_title')}
          </Text>
          <Text centered>{t('order.qv_delivery.courier_location_empty_desc')}</Text>
        </View>
        {refresh}
      </Screen>
    );
  }
  return (
    <Screen edges={['bottom']}>
      <Text bold style={styles.comment}>
        {place.comment}
      </Text>
      <View style={styles.fill}>
        <Image source={{ uri: place.url }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <Text kind="d3" style={styles.badge}>
          {t('order.qv_delivery.courier_location_map')}
        </Text>
        {refresh}
      </View>
    </Screen>
  );
}

const LostCourier = () => (
  <Scene width={rem(13)}>
    <Path d="M52 74 L98 58 L142 74 L188 58 V150 L142 166 L98 150 L52 166Z" fill={palette.paper} />
    <Path d="M98 58 V150 M142 74 V166" stroke={palette.shade} strokeWidth={3} />
    <Path
      d="M66 138 Q92 118 106 128 T150 112"
      fill="none"
      stroke={palette.teal}
      strokeWidth={4}
      strokeDasharray="2 9"
      strokeLinecap="round"
    />
    <Path d="M158 122 Q132 92 132 72 A26 26 0 0 1 184 72 Q184 92 158 122Z" fill={palette.orange} />
    <Circle cx={158} cy={72} r={17} fill={palette.paper} />
    <Path
      d="M152 68 Q152 61 158 61 Q165 61 165 67 Q165 71 158 74 V77"
      fill="none"
      stroke={palette.ink}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={158} cy={83} r={2.4} fill={palette.ink} />
  </Scene>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  centered: { alignItems: 'center', justifyContent: 'center', gap: spaces.m, paddingHorizontal: spaces.l },
  comment: { paddingHorizontal: spaces.l, paddingVertical: spaces.m },
  badge: {
    position: 'absolute',
    top: spaces.m,
    right: spaces.m,
    paddingHorizontal: spaces.s,
    paddingVertical: spaces.xs,
    borderRadius: radii.button,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  refresh: { marginTop: 'auto', marginHorizontal: spaces.l, marginBottom: spaces.l },
});
