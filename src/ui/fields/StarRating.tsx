import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { onKeys } from '../gestures/onKeys';
import { colors, rem } from '../theme/theme';
import { Touchable } from '../buttons/Touchable';

interface Props {
  rating: number;
  maxStars?: number;
  /** Receives the place of the pressed star, from 1. */
  selectedStar?: (star: number) => void;
  starSize?: number;
  /** The icon of an unfilled star; an outline when there is none. */
  emptyStar?: 'star';
  fullStarColor?: string;
  emptyStarColor?: string;
  /** Only shows the rating. */
  disabled?: boolean;
  starStyle?: StyleProp<ViewStyle>;
  /** The name that a screen reader speaks. */
  label?: string;
  testID?: string;
}

export function StarRating(props: Props) {
  const { rating, maxStars = 5, selectedStar, starSize = rem(2.5), emptyStar = 'star-o', label } = props;
  const { fullStarColor = colors.green, emptyStarColor = colors.gray, starStyle, testID } = props;
  const isShown = props.disabled || !selectedStar;
  const stars = Array.from({ length: maxStars }, (_, index) => index + 1);
  const nameOf = (star: number) => `${star} / ${maxStars}`;

  const draw = (star: number) => (
    <FontAwesome
      name={star <= rating ? 'star' : emptyStar}
      size={starSize}
      color={star <= rating ? fullStarColor : emptyStarColor}
    />
  );
  if (isShown) {
    return (
      <View
        role="img"
        aria-label={[label, nameOf(rating)].filter(Boolean).join(': ')}
        style={styles.row}
        testID={testID}
      >
        {stars.map((star) => (
          <View key={star} aria-hidden style={starStyle}>
            {draw(star)}
          </View>
        ))}
      </View>
    );
  }
  const step = (by: number) => () => selectedStar(Math.min(maxStars, Math.max(1, rating + by)));
  return (
    <View
      role="radiogroup"
      aria-label={label}
      style={styles.row}
      testID={testID}
      {...onKeys({ ArrowRight: step(1), ArrowLeft: step(-1) })}
    >
      {stars.map((star) => (
        <Touchable
          key={star}
          role="radio"
          aria-checked={star === rating}
          aria-label={nameOf(star)}
          feedback="fade"
          height={starSize}
          onPress={() => selectedStar(star)}
          style={[styles.star, starStyle]}
          testID={testID && `${testID}_${star}`}
        >
          {draw(star)}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  star: { paddingHorizontal: rem(0.2) },
});
