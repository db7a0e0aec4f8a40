import { StyleSheet } from 'react-native';

import { Text } from '@/ui/texts/Text';
import { rem, spaces } from '@/ui/theme/theme';

export interface ChipLook {
  /** The colour of the ground as text: dark enough to read in the sun. */
  ink: string;
  ground: string;
}

export const CHIP_LOOKS = {
  waiting: { ink: '#a34d00', ground: '#FFFBE6' },
  bad: { ink: '#c23333', ground: '#FFF1F0' },
  good: { ink: '#12685f', ground: '#D7F2EF' },
  moving: { ink: '#2a66b8', ground: '#eef4fc' },
} satisfies Record<string, ChipLook>;

/** A state in a word. */
export const Chip = ({ look, children }: { look: ChipLook; children: string }) => (
  <Text kind="d2" color={look.ink} style={[styles.chip, { backgroundColor: look.ground }]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  chip: {
    flexShrink: 0,
    maxWidth: '60%',
    paddingHorizontal: spaces.s,
    paddingVertical: spaces.xs,
    borderRadius: rem(0.4),
    overflow: 'hidden',
  },
});
