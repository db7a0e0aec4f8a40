import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

interface Props {
  isOpen: boolean;
  onPress: () => void;
}

/** Opens the fields that help customers to find the product. */
export const ExtendedSection = ({ isOpen, onPress }: Props) => (
  <Touchable
    aria-expanded={isOpen}
    aria-label={t('product_fields.additionalTitle')}
    feedback="fade"
    onPress={onPress}
    style={styles.box}
    testID="btn_product_extended"
  >
    <View style={styles.title}>
      <FontAwesome name="exclamation-triangle" size={rem(1)} color={colors.yellow} />
      <Text bold style={styles.text}>
        {t('product_fields.additionalTitle')}
      </Text>
      <FontAwesome name={isOpen ? 'angle-up' : 'angle-down'} size={rem(1.3)} color={colors.black} />
    </View>
    <Text kind="d2" color={colors.quietText}>
      {t('product_fields.additionalDesc')}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  box: {
    gap: spaces.xs,
    marginBottom: spaces.xl,
    padding: spaces.l,
    borderRadius: radii.card,
    backgroundColor: colors.ground,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  text: { flex: 1 },
});
