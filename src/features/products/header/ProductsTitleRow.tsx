import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import type { FontAwesomeName } from '@/ui/theme/iconNames';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';

interface Props {
  onSearch: () => void;
  onRent: () => void;
  /** The shop may rent items. */
  showRentNavBtn: boolean;
}

export const ProductsTitleRow = ({ onSearch, onRent, showRentNavBtn }: Props) => (
  <View style={styles.row}>
    <Text kind="h1" role="heading" numberOfLines={1} style={styles.title}>
      {t('products.title')}
    </Text>
    {showRentNavBtn && (
      <RoundButton
        icon="shopping-basket"
        label={t('progress.main_nav_rent')}
        onPress={onRent}
        testID="btn_products_rent"
      />
    )}
    <RoundButton icon="search" label={t('common.search')} onPress={onSearch} testID="btn_products_search" />
  </View>
);

interface RoundButtonProps {
  icon: FontAwesomeName;
  label: string;
  onPress: () => void;
  testID: string;
}

const RoundButton = ({ icon, label, ...rest }: RoundButtonProps) => (
  <Touchable {...rest} aria-label={label} feedback="fade" style={styles.button}>
    <FontAwesome name={icon} size={rem(1)} color={colors.black} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { minHeight: rem(3.2), flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  title: { flex: 1 },
  button: {
    width: sizes.touch,
    height: sizes.touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sizes.touch / 2,
    backgroundColor: colors.white,
  },
});
