import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Text } from './Text';
import { colors, rem } from './theme';

interface Props {
  rating: number;
  /** What was rated. */
  text: string;
  /** The colour of the lit stars; white, for a coloured ground, without either. */
  green?: boolean;
  red?: boolean;
  style?: StyleProp<ViewStyle>;
  textLayout?: StyleProp<TextStyle>;
}

const STARS = [0, 1, 2, 3, 4];

/** A rating on one line: five stars and what they are for. */
export function StarsRow({ rating, text, green, red, style, textLayout }: Props) {
  const isOnWhite = green || red;
  const lit = green ? '#24b7a8' : red ? '#FF515C' : colors.white;
  const unlit = isOnWhite ? 'rgba(204, 204, 204, 0.5)' : 'rgba(255, 255, 255, 0.5)';
  return (
    <View style={[styles.row, style]}>
      <View role="img" aria-label={`${rating} / ${STARS.length}`} style={styles.stars}>
        {STARS.map((star) => (
          <FontAwesome
            key={star}
            name={green && rating <= star ? 'star-o' : 'star'}
            size={rem(0.9)}
            color={rating > star ? lit : unlit}
          />
        ))}
      </View>
      <Text
        numberOfLines={1}
        color={isOnWhite ? colors.black : colors.white}
        style={[styles.label, isOnWhite && styles.small, textLayout]}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  stars: { flexDirection: 'row', gap: rem(0.1) },
  label: { flexShrink: 1, marginLeft: rem(0.53) },
  small: { fontSize: rem(0.6), lineHeight: rem(0.9) },
});
