import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Input } from '@/ui/fields/Input';
import { StarRating } from '@/ui/fields/StarRating';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

interface Props {
  picture: ReactNode;
  title: string;
  /** 0 until a star is chosen. */
  rating: number;
  onRate: (rating: number) => void;
  comment: string;
  onComment: (comment: string) => void;
  /** What the comment could be about, by how good the rating is. */
  hints: { good: string; bad: string };
}

const GOOD = 4;

/** Five stars for somebody, and the words for them once a star is chosen. */
export const RatingQuestion = (props: Props) => (
  <View style={styles.question}>
    {props.picture}
    <Text kind="h3" centered role="heading">
      {props.title}
    </Text>
    <StarRating
      rating={props.rating}
      selectedStar={props.onRate}
      starSize={rem(3)}
      emptyStar="star"
      emptyStarColor={colors.unlit}
      label={props.title}
      testID="review_stars"
    />
    {props.rating > 0 && (
      <Input
        multiline
        autoGrow
        textAlignVertical="top"
        placeholder={props.rating >= GOOD ? props.hints.good : props.hints.bad}
        value={props.comment}
        onChange={props.onComment}
        layout={styles.comment}
        testID="input_client_review_comment"
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  question: { alignItems: 'center', gap: spaces.l },
  comment: { alignSelf: 'stretch', minHeight: rem(6.6) },
});
