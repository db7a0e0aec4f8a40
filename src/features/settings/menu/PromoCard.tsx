import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, radii, spaces } from '@/ui/theme/theme';

interface Props {
  title: string;
  text: string;
  picture: ReactNode;
  ground: string;
  /** In a row of cards. */
  width?: number;
  /** The card as a whole; without it only what `children` hold is pressed. */
  onPress?: () => void;
  /** Stands below the text. */
  children?: ReactNode;
  testID: string;
}

/** Something that the marketplace offers to the shop. */
export function PromoCard({ title, text, picture, ground, width, onPress, children, testID }: Props) {
  const body = (
    <>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text bold>{title}</Text>
          <Text kind="d2" color={colors.quietText}>
            {text}
          </Text>
        </View>
        <View aria-hidden>{picture}</View>
      </View>
      {children}
    </>
  );
  const look = [styles.card, { backgroundColor: ground, width }];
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
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: spaces.s,
    padding: spaces.l,
    borderRadius: radii.card,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  texts: { flex: 1, gap: spaces.xs },
});
