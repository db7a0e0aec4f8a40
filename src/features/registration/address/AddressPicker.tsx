import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { didSucceed, getResult } from '@/core/request/envelope';
import { isSamePlace } from '@/platform/maps/isSamePlace';
import type { MapControl, MapPoint } from '@/platform/maps/types';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import { findPosition } from '@/store/geo/findPosition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getSettingsMapProvider } from '@/store/setting/selectors';
import {
  getShopAddressAutocompleteAddressFull,
  getShopAddressAutocompleteAddressValue,
  getShopCountry,
  isShopAddressAutocompleteFetching,
} from '@/store/shop/selectors';
import * as shopAddressActions from '@/store/shop/shopAddressActions';
import { useRequest } from '@/store/useRequest';
import { Button } from '@/ui/buttons/Button';
import { HeaderBackButton } from '@/ui/buttons/HeaderBackButton';
import { MapView } from '@/ui/map/MapView';
import { SafeAreaContainer } from '@/ui/screens/SafeAreaContainer';
import { Spinner } from '@/ui/states/Spinner';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { useDebounce } from '@/ui/time/useDebounce';
import { useIsOpen } from '@/ui/screens/useIsOpen';
import { useBackButton } from '@/ui/screens/useBackButton';

import { middleOf } from './middleOf';

interface Props {
  onBack: () => void;
  /** Told whether the address is one to deliver from. */
  onSaved: (isValid: boolean) => void;
}

const NEAR = 15;
const FAR = 6;
const MOVING_PAUSE = 500;

function placeOf({ location, coordinates }: GeocoderAddress): MapPoint | undefined {
  const { lat, lng } = location ?? coordinates ?? {};
  const [latitude, longitude] = [Number(lat) || 0, Number(lng) || 0];
  return latitude || longitude ? { latitude, longitude } : undefined;
}

/** A map that moves under a pin; what lies below the pin gets its address as soon as the map rests. */
export function AddressPicker({ onBack, onSaved }: Props) {
  const dispatch = useAppDispatch();
  const isOpen = useIsOpen();
  const send = useRequest({ isOpen });
  const provider = useAppSelector(getSettingsMapProvider);
  const { id: country } = useAppSelector(getShopCountry);
  const address = useAppSelector(getShopAddressAutocompleteAddressFull);
  const text = useAppSelector(getShopAddressAutocompleteAddressValue);
  const isFetching = useAppSelector(isShopAddressAutocompleteFetching);
  const [isSaving, setSaving] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const map = useRef<MapControl>(null);
  const [start] = useState(() => placeOf(address));
  /** The place of which the record has the address. */
  const known = useRef(start);
  const hasMoved = useRef(false);

  const ask = ({ latitude: lat, longitude: lng }: MapPoint) =>
    shopAddressActions.fetchShopAutocompleteAddressByCoords({ lat, lng });
  const lookUp = useDebounce(async (place: MapPoint) => {
    const answer = await dispatch(ask(place)).catch(() => undefined);
    if (answer?.isOutdated) return;
    // A failure is told when the address is to be saved.
    setFailed(!didSucceed(answer));
    if (didSucceed(answer)) known.current = place;
  }, MOVING_PAUSE);

  const showDevice = useEffectEvent(async () => {
    const position = await dispatch(findPosition()).catch(() => undefined);
    // Whoever has moved the map by now looks elsewhere.
    if (!position || hasMoved.current || !isOpen()) return;
    map.current?.moveTo({ latitude: position.latitude, longitude: position.longitude, zoom: NEAR });
  });
  useEffect(() => {
    if (!start) void showDevice();
  }, [start]);

  const leave = () => {
    lookUp.cancel();
    onBack();
  };
  // The map stays open below other screens and tabs.
  useBackButton(leave, useIsFocused());

  const save = async () => {
    lookUp.cancel();
    setSaving(true);
    // What lies below the pin now: the map may still glide, and its last address may be that of another place.
    const place = await map.current?.getCamera();
    if (!place || (known.current && isSamePlace(place, known.current))) {
      onSaved(!!address.is_valid);
      return;
    }
    const answer = await send(ask(place));
    setSaving(false);
    if (didSucceed(answer)) onSaved(!!getResult<GeocoderAddress>({ payload: answer?.value })?.is_valid);
  };

  return (
    <>
      <MapView
        ref={map}
        hasPin
        showsUser
        provider={provider}
        initialCamera={{ ...(start ?? middleOf(country)), zoom: start ? NEAR : FAR }}
        onRegionChangeComplete={(place) => {
          hasMoved.current = true;
          lookUp(place);
        }}
      />
      <SafeAreaContainer edge="bottom" layout={styles.card} safeAreaColor={colors.white}>
        <HeaderBackButton onPress={leave} style={styles.back} testID="btn_map_back" />
        {!!text && (
          <View>
            <View style={styles.title}>
              <Text kind="h3">{t('reg.map.shop_addres_title')}</Text>
              {isFetching && <Spinner />}
            </View>
            <Text numberOfLines={2} color={isFetching ? colors.quietText : undefined} testID="map_address">
              {text}
            </Text>
          </View>
        )}
        <Button
          size="LG"
          title={t('common.save')}
          disabled={!text && !isFetching && !hasFailed}
          disabledColor={colors.disabledGround}
          loading={isSaving || (!text && isFetching)}
          onPress={() => void save()}
          testID="btn_map_save"
        />
      </SafeAreaContainer>
    </>
  );
}

const BACK = rem(3);

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  card: { gap: spaces.m, padding: spaces.l },
  back: {
    position: 'absolute',
    top: -BACK - spaces.m,
    left: spaces.l,
    width: BACK,
    height: BACK,
    borderRadius: BACK / 2,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(20, 60, 60, 0.25)',
  },
});
