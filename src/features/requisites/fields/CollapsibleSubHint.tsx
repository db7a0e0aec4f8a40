import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

/** A long hint: its first line, and all of it on a tap. */
export function CollapsibleSubHint({ text }: { text: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Touchable
      aria-expanded={isOpen}
      feedback="fade"
      height={rem(1.2)}
      onPress={() => setOpen(!isOpen)}
      style={[styles.row, isOpen && styles.open]}
    >
      <Text
        kind="d2"
        color={colors.quietText}
        numberOfLines={isOpen ? undefined : 1}
        style={!isOpen && styles.line}
      >
        {isOpen ? text : text.split('\n')[0]}
      </Text>
      <View style={styles.toggle}>
        <Text kind="d2" color={colors.greenText}>
          {t(isOpen ? 'common.hide' : 'common.details')}
        </Text>
        <FontAwesome name={isOpen ? 'angle-up' : 'angle-down'} size={rem(1)} color={colors.greenText} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    marginTop: spaces.xs,
    paddingHorizontal: spaces.m,
  },
  open: { flexDirection: 'column', alignItems: 'flex-start', gap: spaces.xs },
  line: { flex: 1 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
});
