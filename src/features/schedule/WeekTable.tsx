import { StyleSheet, View } from 'react-native';

import { formatPeriodsToDays, getPreviewTimetableByDays } from '@/store/schedule/scheduleUtils';
import type { SchedulePeriod } from '@/store/schedule/types';
import { Text } from '@/ui/texts/Text';
import { rem, spaces } from '@/ui/theme/theme';

/** The week like the sign on the door. */
export const WeekTable = ({ periods }: { periods: SchedulePeriod[] }) => (
  <View style={styles.table}>
    {getPreviewTimetableByDays(formatPeriodsToDays(periods)).map(({ days, time }) => (
      <View key={days} style={styles.row}>
        <Text bold style={styles.days}>
          {days}
        </Text>
        <View style={styles.times}>
          {time.split(', ').map((range, index, { length }) => (
            <Text key={range}>{index < length - 1 ? `${range},` : range}</Text>
          ))}
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  table: { gap: spaces.s },
  row: { flexDirection: 'row', gap: spaces.m },
  days: { width: rem(6) },
  /** A line ends after a range, not within it. */
  times: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: spaces.xs },
});
