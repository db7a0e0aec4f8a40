import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import {
  getShopAddressAutocompleteAddressFull,
  getShopAddressAutocompleteAddressValue,
  isShopAddressAutocompleteFetching,
} from '@/store/shop/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { Spinner } from '@/ui/states/Spinner';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, sizes, spaces } from '@/ui/theme/theme';

import { canDeliverFrom } from './canDeliverFrom';
import { useMyLocation } from './useMyLocation';

/** The chosen address, and the two ways to one: a screen of its own, or the device's position. */
export function AddressField() {
  const { navigate } = useAppNavigation();
  const text = useAppSelector(getShopAddressAutocompleteAddressValue);
  const isFetching = useAppSelector(isShopAddressAutocompleteFetching);
  const isUseless = !canDeliverFrom(useAppSelector(getShopAddressAutocompleteAddressFull));
  const { isLocating, locate } = useMyLocation();
  const label = t('reg.address_text');
  return (
    <>
      <Touchable
        aria-label={[label, text].filter(Boolean).join(': ')}
        feedback="fade"
        onPress={() => navigate('AddressMap')}
        style={styles.field}
        testID="btn_address"
      >
        <View style={styles.texts}>
          <Text color={colors.label} style={!!text && styles.raised}>
            {label}
          </Text>
          {!!text && <Text numberOfLines={1}>{text}</Text>}
        </View>
        {isFetching || isLocating ? (
          <Spinner />
        ) : (
          <FontAwesome name="angle-right" size={rem(1.3)} color={colors.disabled} />
        )}
      </Touchable>
      {!!text && !isFetching && isUseless && (
        <Text kind="d2" color={colors.error} testID="address_useless">
          {t('reg.addres_missing_tip')}
        </Text>
      )}
      <Touchable feedback="fade" onPress={() => void locate()} style={styles.link} testID="btn_my_location">
        <FontAwesome name="map-marker" size={rem(1.2)} color={colors.greenText} />
        <Text bold color={colors.greenText}>
          {t('reg.addres_location_btn')}
        </Text>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: rem(3.2),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.m,
    paddingVertical: rem(0.3),
    borderWidth: 1,
    borderColor: colors.fieldLine,
    borderRadius: radii.field,
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
  raised: { fontSize: rem(0.8), lineHeight: rem(1.05) },
  link: {
    minHeight: sizes.touch,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spaces.s,
  },
});
