import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { getUserName, getUserPhoto } from '@/store/userNew/selectors';
import { Photo } from '@/ui/photos/Photo';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

/** The title, and the courier's way to the own profile. */
export function CourierOrdersHeader() {
  const { navigate } = useAppNavigation();
  const name = useAppSelector(getUserName);
  const photo = useAppSelector(getUserPhoto);
  return (
    <View testID="orders_header" style={styles.row}>
      <Text kind="h1" role="heading" numberOfLines={1} style={styles.title}>
        {t('navigation.orders')}
      </Text>
      <Touchable
        testID="btn_courier_profile"
        aria-label={name || t('navigation.profile')}
        feedback="fade"
        onPress={() => navigate('SettingsProfile')}
        style={styles.person}
      >
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {photo ? (
          <Photo uri={photo} style={styles.photo} />
        ) : (
          <View style={[styles.photo, styles.nobody]}>
            <FontAwesome name="user" size={18} color={colors.white} />
          </View>
        )}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: rem(3.6),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaces.s,
    paddingHorizontal: rem(1),
    backgroundColor: colors.white,
  },
  title: { flexShrink: 0 },
  person: {
    flexShrink: 1,
    minHeight: sizes.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
  },
  name: { flexShrink: 1, maxWidth: rem(8) },
  photo: { width: 30, height: 30, borderRadius: 15 },
  nobody: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.gray },
});
