import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import type { FontAwesomeName } from '@/ui/theme/iconNames';
import { colors, rem, sizes } from '@/ui/theme/theme';

interface Props {
  name: string;
  onEdit: () => void;
  onRemove: () => void;
}

export const ThematicCategoryRow = ({ name, onEdit, onRemove }: Props) => (
  <View style={styles.row}>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <IconButton icon="pencil" label={`${t('common.edit')}: ${name}`} onPress={onEdit} />
    <IconButton icon="trash-o" label={`${t('common.delete')}: ${name}`} onPress={onRemove} />
  </View>
);

interface IconButtonProps {
  icon: FontAwesomeName;
  label: string;
  onPress: () => void;
}

const IconButton = ({ icon, label, onPress }: IconButtonProps) => (
  <Touchable aria-label={label} feedback="fade" onPress={onPress} style={styles.button}>
    <FontAwesome name={icon} size={rem(1.1)} color={colors.quietText} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: rem(3),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  name: { flex: 1 },
  button: { width: sizes.touch, height: sizes.touch, alignItems: 'center', justifyContent: 'center' },
});
