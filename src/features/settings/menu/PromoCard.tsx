import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, screen, spaces } from '@/ui/theme/theme';

interface Props {
  title: string;
  text: string;
  picture: ReactNode;
  ground: string;
  /** The card as a whole; without it only what `children` hold is pressed. */
  onPress?: () => void;
  /** Stands below the text. */
  children?: ReactNode;
  testID: string;
}

/** Something that the marketplace offers to the shop. */
export function PromoCard({ title, text, picture, ground, onPress, children, testID }: Props) {
  const body = (
    <>
      <View style={styles.texts}>
        <Text bold>{title}</Text>
        <Text kind="d2" color={colors.quietText}>
          {text}
        </Text>
        {children}
      </View>
      <View aria-hidden>{picture}</View>
    </>
  );
  const look = [styles.card, { backgroundColor: ground }];
  return onPress ? (
    <Touchable feedback="fade" onPress={onPress} style={look} testID={testID}>
      {body}
    </Touchable>
  ) : (
    <View style={look} testID={testID}>
      {body}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    padding: spaces.l,
    borderRadius: radii.card,
    flexGrow: 1,
    // The next one looks in.
    width: screen.width - rem(4),
  },
  texts: { flex: 1, gap: spaces.xs },
});
