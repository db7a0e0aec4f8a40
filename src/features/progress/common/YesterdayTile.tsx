import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';

import { t } from '@/core/texts/i18n';
import { yesterdayText } from '@/core/time/time';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { fetchPrevDayStatsData } from '@/store/progress/progressActions';
import { getProgressPrevDayStatsData } from '@/store/progress/selectors';
import { useLoading } from '@/store/useLoading';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/pictures/Picture';
import { formatPrice } from '@/ui/texts/formatPrice';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { showChange } from '../yesterday/showChange';

/** Letters for which the tile has room in large type. A browser can't shrink them by itself. */
const LONG_SUM = 9;

/** Tells at once how yesterday went, and leads to all of its figures. */
export function YesterdayTile() {
  const { navigate } = useAppNavigation();
  const { main } = useAppSelector(getProgressPrevDayStatsData);
  const sum = formatPrice(main.sum, main.currency);
  const change = showChange(main.diff);
  // The page itself tells when they can't be had.
  useLoading(fetchPrevDayStatsData());
  return (
    <Touchable
      onPress={() => navigate('ProgressPrevDayStats')}
      style={styles.tile}
      testID="progress_yesterday"
    >
      <Picture width={rem(2.4)} box={[40, 32]}>
        <Path
          d="M5 27v-7M15 27V14M25 27v-9M35 27V5"
          stroke={colors.white}
          strokeWidth={6}
          strokeLinecap="round"
        />
      </Picture>
      <View>
        {!!sum && (
          <Text
            bold
            kind={sum.length > LONG_SUM ? 'd2' : 'h3'}
            color={colors.white}
            numberOfLines={1}
            adjustsFontSizeToFit
          >
            {sum}
          </Text>
        )}
        {!!change && (
          <Text kind="d3" bold color={colors.white} style={styles.change}>
            {`${change}%`}
          </Text>
        )}
        <Text kind="d3" bold color={colors.white}>
          {t('progress.stats_for_date', { date: main.day || yesterdayText() })}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: rem(9),
    height: rem(9.5),
    justifyContent: 'space-between',
    padding: spaces.m,
    borderRadius: radii.card,
    backgroundColor: colors.greenText,
    overflow: 'hidden',
  },
  change: { marginBottom: spaces.xs },
});
