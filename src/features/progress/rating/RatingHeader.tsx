import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { getProgressRatingInfo } from '@/store/progress/selectors';
import type { Mark } from '@/store/progress/types';
import { BarRow } from '@/ui/charts/BarRow';
import { Chips } from '@/ui/fields/Chips';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { showFigure } from '../showFigure';
import { showRating } from '../showRating';

const MARKS: Mark[] = [5, 4, 3, 2, 1];

interface Props {
  /** Whose reviews are shown; 0 for all. */
  mark: Mark | 0;
  onChoose: (mark: Mark | 0) => void;
}

/** The shop's rating beside its city's, and how many reviews of each mark there are. */
export function RatingHeader({ mark, onChoose }: Props) {
  const { rating, ratingForCity, reviewList, reviewRatings } = useAppSelector(getProgressRatingInfo);
  const { count } = reviewRatings;
  // A shop has none before its third review.
  const shown = showRating(rating || undefined);
  const countOf = (value: Mark) => reviewRatings[value] ?? 0;
  const star = (color: string) => <FontAwesome name="star" size={rem(0.8)} color={color} />;
  return (
    <View>
      <View style={styles.block}>
        <View style={styles.rating} testID="rating">
          {shown ? (
            <Text bold style={styles.large}>
              {shown}
            </Text>
          ) : (
            <FontAwesome name="minus" size={rem(2)} color={colors.black} />
          )}
          <FontAwesome name="star" size={rem(2)} color={colors.green} />
        </View>
        <Text color={colors.quietText}>
          {shown
            ? t('progress.rating.rating_city', { rating: showFigure(ratingForCity) })
            : t('progress.rating.rating_feedback')}
        </Text>
      </View>
      {reviewList[0].length > 0 && (
        <>
          <View style={[styles.block, styles.marks]}>
            {count !== undefined && <Text bold>{t('progress.rating.all_reviews', { rating: count })}</Text>}
            {MARKS.map((value) => (
              <BarRow
                key={value}
                name={`${value} / 5`}
                label={
                  <>
                    <Text kind="d2">{value}</Text>
                    {star(colors.quietIcon)}
                  </>
                }
                count={countOf(value)}
                total={count ?? 0}
              />
            ))}
          </View>
          <Chips
            wraps
            items={[
              {
                value: 0 as Mark | 0,
                title: t('progress.rating.filter_all'),
                count,
              },
              ...MARKS.map((value) => ({
                value,
                title: `${value}`,
                count: countOf(value),
                renderIcon: (isActive: boolean) => star(isActive ? colors.white : colors.quietIcon),
              })),
            ]}
            value={mark}
            onPress={onChoose}
            activeColor={colors.greenText}
            testID="rating_mark"
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    paddingHorizontal: spaces.l,
    paddingBottom: spaces.l,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  marks: { paddingTop: spaces.l },
  rating: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, minHeight: rem(3.2) },
  large: { fontSize: rem(2.6), lineHeight: rem(3.2) },
});
