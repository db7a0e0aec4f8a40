import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

interface Props {
  icon?: ReactNode;
  title?: string;
  text: string;
}

/** A dark strip at the lower edge of the large picture. */
export const StageNote = ({ icon, title, text }: Props) => (
  <View style={styles.strip}>
    {icon}
    <View style={styles.texts}>
      {!!title && (
        <Text kind="d2" bold color={colors.white}>
          {title}
        </Text>
      )}
      <Text kind="d3" color={colors.white}>
        {text}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    padding: spaces.m,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
    // What lies below is pressed.
    pointerEvents: 'none',
  },
  texts: { flex: 1 },
});
