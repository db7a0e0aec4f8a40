import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MaterialIconsName } from '../theme/iconNames';
import { Text } from '../texts/Text';
import { colors, rem, spaces } from '../theme/theme';

interface Props {
  icon: MaterialIconsName;
  title: string;
  /** At the end of the title's line. */
  action?: ReactNode;
  children?: ReactNode;
}

/** A titled piece of information. The pictures at the edge let the eye find it without reading. */
export const InfoRow = ({ icon, title, action, children }: Props) => (
  <View style={styles.row}>
    <MaterialIcons name={icon} size={rem(1.3)} color={colors.green} />
    <View style={styles.column}>
      <View style={styles.header}>
        <Text bold style={styles.title}>
          {title}
        </Text>
        {action}
      </View>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spaces.m },
  column: { flex: 1, gap: spaces.xs },
  // A button in it is higher than the line and lies over what is below; the title leaves the touches to that.
  header: { pointerEvents: 'box-none', zIndex: 2, flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  title: { pointerEvents: 'none', flex: 1 },
});
