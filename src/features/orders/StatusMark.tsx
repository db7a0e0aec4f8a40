import FontAwesome from '@expo/vector-icons/FontAwesome';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FontAwesomeName } from '@/ui/theme/iconNames';
import { asAsked, colors, rem } from '@/ui/theme/theme';

interface Props {
  icon: FontAwesomeName;
  color: string;
}

/** A disc in the colour of the status: seen from across the room before any word can be read. */
export const StatusMark = memo(function StatusMark({ icon, color }: Props) {
  return (
    <View aria-hidden style={[styles.disc, { backgroundColor: color }]}>
      <FontAwesome
        name={icon}
        size={rem(0.85) * asAsked}
        color={color === colors.white ? colors.newOrder : colors.white}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  disc: {
    width: rem(1.5),
    height: rem(1.5),
    borderRadius: rem(0.75),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
