import { useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { hasMaps } from '@/platform/maps/hasMaps';
import type { MapControl } from '@/platform/maps/types';
import type { CdekDepartment, MerchAddressHint, MerchCdekOffice } from '@/store/merch/types';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { RadioMark } from '@/ui/fields/CheckMark';
import { RadioList } from '@/ui/fields/RadioList';
import { MapView } from '@/ui/map/MapView';
import { Screen } from '@/ui/screens/Screen';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { OfficeFacts } from './OfficeFacts';

interface Props {
  offices: MerchCdekOffice[];
  /** The address around which they lie. */
  place: MerchAddressHint;
  onPick: (office: CdekDepartment) => void;
}

const TOWN = 13;
const STREETS = 15;
const PICKED_SCALE = 1.5;

/** The pick-up offices around an address, as a list and on a map where there is one. */
export function OfficePicker({ offices, place, onPick }: Props) {
  const map = useRef<MapControl>(null);
  const [pickedCode, setPickedCode] = useState<string>();
  const [isAsking, setAsking] = useState(false);
  const picked = offices.find(({ department_code }) => department_code === pickedCode);

  const markers = useMemo(
    () =>
      offices.flatMap(({ department_code: id, department_street_short: title, lat, lng }) =>
        lat === undefined || lng === undefined
          ? []
          : [{ id, title, latitude: lat, longitude: lng, scale: id === pickedCode ? PICKED_SCALE : 1 }],
      ),
    [offices, pickedCode],
  );
  const pick = (code: string) => {
    setPickedCode(code);
    const marker = markers.find(({ id }) => id === code);
    if (marker)
      map.current?.moveTo({ latitude: marker.latitude, longitude: marker.longitude, zoom: STREETS });
  };
  const [first] = markers;
  return (
    <Screen edges={EDGES}>
      {hasMaps && (
        <MapView
          ref={map}
          provider="yandex"
          initialCamera={{
            latitude: place.geo_lat ?? first?.latitude ?? 0,
            longitude: place.geo_lon ?? first?.longitude ?? 0,
            zoom: TOWN,
          }}
          markers={markers}
          markerImage={require('@/ui/map/officeMarker.png')}
          onMarkerPress={pick}
        />
      )}
      <View style={[styles.panel, hasMaps ? styles.belowMap : styles.wholePage]}>
        <View style={styles.head}>
          <Text kind="h3" role="heading" style={styles.title}>
            {t('profile.order_merch.offices_map.offices_text')}
          </Text>
          {isAsking && (
            <IconButton
              icon="close"
              label={t('common.close')}
              color={colors.black}
              onPress={() => {
                setAsking(false);
                setPickedCode(undefined);
              }}
              testID="btn_office_close"
            />
          )}
        </View>
        {isAsking && picked ? (
          <>
            <View style={styles.picked}>
              <RadioMark checked />
              <OfficeFacts office={describe(picked)} />
            </View>
            <Button
              title={t('common.next')}
              onPress={() => onPick(describe(picked))}
              testID="btn_office_next"
            />
          </>
        ) : (
          <>
            <ScrollView style={styles.list}>
              <RadioList
                value={pickedCode}
                onPress={pick}
                items={offices.map(({ department_code: value, department_street_short: title }) => ({
                  value,
                  title,
                }))}
                itemTestID="radio_office"
              />
            </ScrollView>
            <Button
              title={t('profile.order_merch.offices_map.select_btn')}
              disabled={!picked}
              disabledColor={colors.disabledGround}
              onPress={() => setAsking(true)}
              testID="btn_office_select"
            />
          </>
        )}
      </View>
    </Screen>
  );
}

const describe = (office: MerchCdekOffice): CdekDepartment => ({
  department_code: office.department_code,
  department_street: office.department_street_full,
  department_schedule: office.department_schedule,
});

/** The header keeps clear of the top. */
const EDGES = ['bottom'] as const;

const styles = StyleSheet.create({
  panel: { gap: spaces.m, padding: spaces.l },
  belowMap: { maxHeight: rem(20) },
  wholePage: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  list: { flexShrink: 1 },
  picked: { flexDirection: 'row', gap: spaces.s },
});
