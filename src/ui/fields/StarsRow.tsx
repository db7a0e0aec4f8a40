import FontAwesome from '@expo/vector-icons/FontAwesome';
import {
  StyleSheet,
  Text as NativeText,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Text } from '../texts/Text';
import { colors, rem } from '../theme/theme';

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

const STARS = 5;

const draw = (name: 'star' | 'star-o', count: number) =>
  String.fromCharCode(Number(FontAwesome.glyphMap[name])).repeat(count);

/** A rating on one line: five stars and what they are for. */
export function StarsRow({ rating, text, green, red, style, textLayout }: Props) {
  const isOnWhite = green || red;
  const lit = green ? colors.green : red ? colors.negative : colors.white;
  const unlit = isOnWhite ? 'rgba(204, 204, 204, 0.5)' : 'rgba(255, 255, 255, 0.5)';
  const unlitStar = green ? 'star-o' : 'star';
  const count = Math.min(STARS, Math.max(0, Math.ceil(rating)));
  return (
    <View style={[styles.row, style]}>
      <View role="img" aria-label={`${rating} / ${STARS}`}>
        {/* One icon that goes on as text: long lists hold hundreds of these rows. */}
        <FontAwesome
          name={count ? 'star' : unlitStar}
          size={rem(0.9)}
          color={count ? lit : unlit}
          style={styles.stars}
        >
          {count ? draw('star', count - 1) : draw(unlitStar, STARS - 1)}
          {count > 0 && count < STARS && (
            <NativeText style={{ color: unlit }}>{draw(unlitStar, STARS - count)}</NativeText>
          )}
        </FontAwesome>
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
  stars: { letterSpacing: rem(0.1) },
  label: { flexShrink: 1, marginLeft: rem(0.53) },
  small: { fontSize: rem(0.6), lineHeight: rem(0.9) },
});
