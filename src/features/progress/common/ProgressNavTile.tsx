import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { showRating } from '../showRating';

interface Props {
  title: string;
  text?: string;
  /** Draws the tile that leads to the rating, with the rating on it. */
  rating?: number | null;
  onPress: () => void;
  testID?: string;
}

/** Leads to a page of the section. */
export function ProgressNavTile({ title, text, rating, onPress, testID }: Props) {
  const isRating = rating !== undefined;
  const mark = showRating(rating);
  return (
    <Touchable
      aria-label={[title, text, isRating && mark].filter(Boolean).join(', ')}
      onPress={onPress}
      style={[styles.tile, isRating && styles.blue]}
      testID={testID}
    >
      <View style={styles.texts}>
        <Text bold color={isRating ? colors.white : undefined}>
          {title}
        </Text>
        {isRating && (
          <View style={styles.rating}>
            {mark ? (
              <Text kind="h1" color={colors.white}>
                {mark}
              </Text>
            ) : (
              <FontAwesome name="minus" size={rem(1.3)} color={colors.white} />
            )}
            <FontAwesome name="star" size={rem(1.3)} color={colors.white} />
          </View>
        )}
        {!!text && (
          <Text kind="d2" color={colors.quietText}>
            {text}
          </Text>
        )}
      </View>
      <FontAwesome name="angle-right" size={rem(1.4)} color={isRating ? colors.white : colors.disabled} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    minHeight: rem(3.6),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingHorizontal: spaces.l,
    paddingVertical: spaces.m,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.card,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  blue: { backgroundColor: '#5495ED', borderColor: '#5495ED' },
  texts: { flex: 1, gap: spaces.xs },
  rating: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
});
