import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { CheckRow } from '@/ui/fields/CheckRow';
import { StarRating } from '@/ui/fields/StarRating';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';

const ROWS = [
  ['appearance_rating', 'reviews.appearance'],
  ['civility_rating', 'reviews.courtesy'],
  ['language_knowledge_rating', 'reviews.language'],
  ['city_knowledge_rating', 'reviews.city'],
  ['punctuality_rating', 'reviews.punctuality'],
] as const;

type Details = Record<(typeof ROWS)[number][0], number | null> & {
  /** Never this courier again, or always: one of them at most. */
  blacklist: boolean;
  whitelist: boolean;
};

/** In the order in which they are sent. */
export const NO_DETAILS: Details = {
  appearance_rating: null,
  civility_rating: null,
  language_knowledge_rating: null,
  city_knowledge_rating: null,
  punctuality_rating: null,
  blacklist: false,
  whitelist: false,
};

interface Props {
  value: Details;
  onChange: (value: Details) => void;
}

/** What was good and what wasn't, and whether the courier should come again. */
export function CourierDetails({ value, onChange }: Props) {
  const { blacklist, whitelist } = value;
  return (
    <View>
      <Text kind="h3" role="heading" style={styles.title}>
        {t('reviews.qv_courier_details')}
      </Text>
      {ROWS.map(([name, label]) => (
        <View key={name} style={styles.row}>
          <Text style={styles.label}>{t(label)}</Text>
          <StarRating
            rating={value[name] ?? 0}
            selectedStar={(star) => onChange({ ...value, [name]: star })}
            starSize={rem(1.6)}
            emptyStar="star"
            emptyStarColor={colors.unlit}
            starStyle={styles.star}
            label={t(label)}
            testID={`courier_${name}`}
          />
        </View>
      ))}
      <View style={styles.wishes}>
        <CheckRow
          checked={whitelist}
          title={t('reviews.qv_courier_only')}
          onPress={() => onChange({ ...value, whitelist: !whitelist, blacklist: false })}
          layout={styles.wish}
          testID="courier_whitelist"
        />
        <CheckRow
          checked={blacklist}
          title={t('reviews.qv_courier_exclude')}
          onPress={() => onChange({ ...value, blacklist: !blacklist, whitelist: false })}
          layout={styles.wish}
          testID="courier_blacklist"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: spaces.m },
  row: {
    minHeight: sizes.touch + spaces.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingVertical: spaces.s,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  label: { flex: 1 },
  star: { paddingHorizontal: rem(0.3) },
  wishes: { marginTop: spaces.m },
  wish: { paddingVertical: spaces.s },
});
