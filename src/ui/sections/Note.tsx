import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { MaterialIconsName } from '../theme/iconNames';
import { Text } from '../texts/Text';
import { colors, radii, rem, spaces } from '../theme/theme';

interface Props {
  icon?: MaterialIconsName;
  title?: string;
  text: string;
  layout?: StyleProp<ViewStyle>;
}

/** Something to mind, on a quiet ground. */
export const Note = ({ icon = 'info-outline', title, text, layout }: Props) => (
  <View style={[styles.note, layout]}>
    <MaterialIcons name={icon} size={rem(1.3)} color={colors.quietText} />
    <View style={styles.texts}>
      {!!title && <Text bold>{title}</Text>}
      <Text kind="d2">{text}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    gap: spaces.s,
    padding: spaces.m,
    borderRadius: radii.field,
    backgroundColor: colors.ground,
  },
  texts: { flex: 1, gap: spaces.xs },
});
