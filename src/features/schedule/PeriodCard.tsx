import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { days } from '@/store/schedule/scheduleUtils';
import type { SchedulePeriod } from '@/store/schedule/types';
import { IconButton } from '@/ui/buttons/IconButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { CheckRow } from '@/ui/fields/CheckRow';
import { Card } from '@/ui/sections/Card';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';

import { RangeRows } from './RangeRows';
import { isFullDay } from './timeRanges';
import * as week from './weekPeriods';

interface Props {
  periods: SchedulePeriod[];
  at: number;
  onChange: (periods: SchedulePeriod[]) => void;
  disabled?: boolean;
}

/** Days that keep the same hours, and these hours. */
export function PeriodCard({ periods, at, onChange, disabled }: Props) {
  const period = periods[at];
  const hasDays = period.days.length > 0;
  const dayNames = days
    .filter(({ index }) => period.days.includes(index))
    .map(({ label }) => label)
    .join(', ');
  const isOpenAllDay = isFullDay(period.times);
  return (
    <Card testID={`period_${at}`}>
      <DaysPicker periods={periods} at={at} onChange={onChange} disabled={disabled} />
      {!isOpenAllDay && (
        <RangeRows
          times={period.times}
          listTimes={(range, edge) => week.listPeriodTimes(periods, at, range, edge)}
          onChoose={(range, edge, value) => onChange(week.chooseTime(periods, at, range, edge, value))}
          onRemove={(range) => onChange(week.removeRange(periods, at, range))}
          onAdd={week.findPeriodRange(periods, at) && (() => onChange(week.addRange(periods, at)))}
          disabled={disabled || !hasDays}
          testID={`time_${at}`}
        />
      )}
      <View style={styles.foot}>
        {hasDays && (
          <CheckRow
            title={t('settings.timetable.common.around_the_clock')}
            checked={isOpenAllDay}
            disabled={disabled}
            onPress={() => onChange(week.toggleFullDay(periods, at))}
            layout={styles.fullDay}
            testID={`period_${at}_full_day`}
          />
        )}
        {periods.length > 1 && (
          <IconButton
            icon="delete-outline"
            label={[t('common.delete'), dayNames].filter(Boolean).join(': ')}
            disabled={disabled}
            onPress={() => onChange(week.removePeriod(periods, at))}
            testID={`period_${at}_remove`}
          />
        )}
      </View>
    </Card>
  );
}

function DaysPicker({ periods, at, onChange, disabled }: Props) {
  return (
    <View style={styles.days}>
      {days.map(({ index, label }) => {
        const isOwn = periods[at].days.includes(index);
        const isTaken = week.isTaken(periods, at, index);
        return (
          <Touchable
            key={index}
            role="checkbox"
            aria-checked={isOwn}
            aria-label={label}
            disabled={disabled || isTaken}
            feedback="fade"
            onPress={() => onChange(week.pressDay(periods, at, index))}
            style={styles.day}
            testID={`period_${at}_day_${index}`}
          >
            <View style={[styles.disc, isOwn && styles.own, isTaken && styles.taken]}>
              <Text
                kind="d3"
                bold={isOwn}
                numberOfLines={1}
                style={styles.name}
                color={isOwn ? colors.white : isTaken ? colors.disabledText : colors.black}
              >
                {label}
              </Text>
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: spaces.s },
  fullDay: { flex: 1 },
  days: { flexDirection: 'row' },
  // Only the discs keep a distance: no touch falls between two days.
  day: { flex: 1, height: sizes.touch, justifyContent: 'center', paddingHorizontal: 1 },
  disc: {
    height: sizes.touch * 0.8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.fieldLine,
    borderRadius: sizes.touch / 2,
  },
  // Three bold letters fit the narrowest phone.
  name: { fontSize: rem(0.68) },
  own: { borderColor: colors.greenText, backgroundColor: colors.greenText },
  taken: { borderColor: colors.line, backgroundColor: colors.ground },
});
