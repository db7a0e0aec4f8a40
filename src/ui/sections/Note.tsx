import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { MaterialIconsName } from '../theme/iconNames';
import { Text } from '../texts/Text';
import { colors, radii, rem, spaces } from '../theme/theme';

const KINDS = {
  quiet: { ink: colors.quietText, ground: colors.ground },
  /** Something is to be done, or waited for. */
  warning: { ink: colors.brown, ground: colors.warningGround },
  error: { ink: colors.error, ground: colors.errorGround },
};

interface Props {
  kind?: keyof typeof KINDS;
  icon?: MaterialIconsName;
  title?: string;
  text?: string;
  /** Below the text: a link that leads on. */
  children?: ReactNode;
  layout?: StyleProp<ViewStyle>;
}

/** Something to mind, on a ground of its own. */
export const Note = ({ kind = 'quiet', icon = 'info-outline', title, text, children, layout }: Props) => (
  <View
    role={kind === 'error' ? 'alert' : undefined}
    style={[styles.note, { backgroundColor: KINDS[kind].ground }, layout]}
  >
    <MaterialIcons name={icon} size={rem(1.3)} color={KINDS[kind].ink} />
    <View style={styles.texts}>
      {!!title && <Text bold>{title}</Text>}
      {!!text && <Text kind="d2">{text}</Text>}
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    gap: spaces.s,
    padding: spaces.m,
    borderRadius: radii.field,
  },
  texts: { flex: 1, gap: spaces.xs },
});
