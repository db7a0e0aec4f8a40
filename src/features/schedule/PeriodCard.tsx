import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { days, type SchedulePeriod } from '@/store/schedule/scheduleUtils';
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
  const isOpenAllDay = isFullDay(period.times);
  return (
    <Card testID={`period_${at}`}>
      <View style={styles.head}>
        <DaysPicker periods={periods} at={at} onChange={onChange} disabled={disabled} />
        {periods.length > 1 && (
          <IconButton
            icon="delete-outline"
            label={t('common.delete')}
            disabled={disabled}
            onPress={() => onChange(week.removePeriod(periods, at))}
            testID={`period_${at}_remove`}
          />
        )}
      </View>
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
      {hasDays && (
        <CheckRow
          title={t('settings.timetable.common.around_the_clock')}
          checked={isOpenAllDay}
          disabled={disabled}
          onPress={() => onChange(week.toggleFullDay(periods, at))}
          testID={`period_${at}_full_day`}
        />
      )}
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
            style={[styles.day, isOwn && styles.own, isTaken && styles.taken]}
            testID={`period_${at}_day_${index}`}
          >
            <Text
              kind="d3"
              bold={isOwn}
              numberOfLines={1}
              style={styles.name}
              color={isOwn ? colors.white : isTaken ? colors.disabledText : colors.black}
            >
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  days: { flex: 1, flexDirection: 'row', gap: 2 },
  day: {
    flex: 1,
    maxWidth: sizes.touch,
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
