import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { dayjs, type Dayjs } from '@/core/time/dayjs';
import { t } from '@/core/texts/i18n';

import { Text } from '../texts/Text';
import { colors, rem, sizes, spaces } from '../theme/theme';
import { Touchable } from '../buttons/Touchable';

interface Props {
  /** The chosen days, as "YYYY-MM-DD". */
  from?: string;
  to?: string;
  /** The earliest day that can be chosen. */
  minDate?: string;
  isDayDisabled?: (day: string) => boolean;
  /** First the first day alone, then both. */
  onChange: (from: string, to?: string) => void;
}

const DAY = 'YYYY-MM-DD';
const WEEK = ['mo', 'tu', 'we', 'th', 'fr', 'sa', 'su'] as const;

/** The days of a month in weeks from Monday, with gaps before the first one. */
function daysOf(month: Dayjs): (Dayjs | undefined)[] {
  const gaps = (month.day() + 6) % 7;
  return [
    ...Array.from({ length: gaps }, () => undefined),
    ...Array.from({ length: month.daysInMonth() }, (_, index) => month.date(index + 1)),
  ];
}

/** A month on which the first and the last day of a range are chosen. */
export function DayRangeCalendar({ from, to, minDate = '', isDayDisabled, onChange }: Props) {
  const [month, setMonth] = useState(() => dayjs(from || minDate || undefined).startOf('month'));
  const title = month.format('MMMM YYYY');
  const canGoBack = month.format(DAY) > minDate;

  const choose = (day: string) => {
    if (from && !to && day >= from) onChange(from, day);
    else onChange(day);
  };

  const renderDay = (date: Dayjs) => {
    const day = date.format(DAY);
    const isDisabled = day < minDate || !!isDayDisabled?.(day);
    const isEdge = day === from || day === to;
    const isWithin = !!from && !!to && from !== to && day >= from && day <= to;
    return (
      <View
        style={[
          styles.fill,
          isWithin && styles.range,
          day === from && styles.first,
          day === to && styles.last,
        ]}
      >
        <Touchable
          aria-label={date.format('D MMMM YYYY')}
          aria-selected={isEdge || isWithin}
          disabled={isDisabled}
          feedback="fade"
          onPress={() => choose(day)}
          style={[styles.day, isEdge && styles.edge]}
          testID={`day_${day}`}
        >
          <Text bold={isEdge} color={isEdge ? colors.white : isDisabled ? colors.disabledText : colors.black}>
            {date.date()}
          </Text>
        </Touchable>
      </View>
    );
  };

  return (
    <View>
      <View style={styles.header}>
        <Touchable
          aria-label={month.subtract(1, 'month').format('MMMM YYYY')}
          disabled={!canGoBack}
          feedback="fade"
          onPress={() => setMonth(month.subtract(1, 'month'))}
          style={styles.arrow}
          testID="btn_month_before"
        >
          <FontAwesome name="angle-left" size={rem(1.6)} color={canGoBack ? colors.black : colors.gray} />
        </Touchable>
        <Text bold centered aria-live="polite" style={styles.title}>
          {title.charAt(0).toUpperCase() + title.slice(1)}
        </Text>
        <Touchable
          aria-label={month.add(1, 'month').format('MMMM YYYY')}
          feedback="fade"
          onPress={() => setMonth(month.add(1, 'month'))}
          style={styles.arrow}
          testID="btn_month_after"
        >
          <FontAwesome name="angle-right" size={rem(1.6)} color={colors.black} />
        </Touchable>
      </View>
      <View style={styles.days}>
        {WEEK.map((key) => (
          <View key={key} style={styles.cell}>
            <Text kind="d3" centered color={colors.quietText}>
              {t(`week.${key}`)}
            </Text>
          </View>
        ))}
        {daysOf(month).map((date, index) => (
          <View key={index} style={[styles.cell, styles.dayCell]}>
            {date && renderDay(date)}
          </View>
        ))}
      </View>
    </View>
  );
}

const ROUND = sizes.touch / 2;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  arrow: { width: sizes.touch, height: sizes.touch, alignItems: 'center', justifyContent: 'center' },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: `${100 / 7}%`, paddingVertical: spaces.xs },
  dayCell: { height: sizes.touch + 2 * 2, paddingVertical: 2 },
  fill: { flex: 1, alignItems: 'center' },
  range: { backgroundColor: colors.chosenGround },
  first: { borderTopLeftRadius: ROUND, borderBottomLeftRadius: ROUND },
  last: { borderTopRightRadius: ROUND, borderBottomRightRadius: ROUND },
  day: {
    width: '100%',
    maxWidth: sizes.touch,
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND,
  },
  edge: { backgroundColor: colors.green },
});
