import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

interface Props {
  disabled?: boolean;
  onAdd: () => void;
}

/** In place of the large picture of a product that has none. */
export const EmptyStage = ({ disabled, onAdd }: Props) => (
  <View style={styles.box}>
    <MaterialIcons name="add-a-photo" size={rem(2.6)} color={colors.green} />
    <Text kind="d2" centered color={colors.quietText}>
      {t('product_fields.emptyPhotosTitle')}
    </Text>
    <Button
      title={t('product_fields.emptyPhotosBtn')}
      disabled={disabled}
      onPress={onAdd}
      testID="btn_photo_add_first"
    />
  </View>
);

const styles = StyleSheet.create({
  box: {
    aspectRatio: 1.3,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.m,
    padding: spaces.l,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.green,
    borderRadius: radii.card,
    backgroundColor: colors.ground,
  },
});
