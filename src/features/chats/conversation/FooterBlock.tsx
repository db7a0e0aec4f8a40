import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/texts/Text';
import type { MaterialIconsName } from '@/ui/theme/iconNames';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

/** Stands below a conversation in place of the field. */
export const FooterBlock = ({ children }: { children: ReactNode }) => (
  <View style={styles.block}>{children}</View>
);

interface NoteProps {
  icon: MaterialIconsName;
  title: string;
  children: ReactNode;
}

export const FooterNote = ({ icon, title, children }: NoteProps) => (
  <View style={styles.note}>
    <MaterialIcons name={icon} size={rem(1.5)} color={colors.greenText} />
    <View style={styles.texts}>
      <Text bold>{title}</Text>
      <Text kind="d2" color={colors.quietText}>
        {children}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: {
    gap: spaces.m,
    padding: spaces.l,
    borderTopWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  note: {
    flexDirection: 'row',
    gap: spaces.m,
    padding: spaces.m,
    borderRadius: radii.card,
    backgroundColor: colors.ground,
  },
  texts: { flex: 1, gap: spaces.xs },
});
