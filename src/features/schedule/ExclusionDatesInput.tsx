import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { dayjs } from '@/core/time/dayjs';
import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { isDateInExclusionRange } from '@/store/schedule/scheduleUtils';
import type { Days } from '@/store/schedule/scheduleChanges';
import { getExclusionShopToday } from '@/store/schedule/selectors';
import type { ScheduleExclusion } from '@/store/schedule/types';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { DayRangeCalendar } from '@/ui/pickers/DayRangeCalendar';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { findEarliestDay, keepClear } from './exclusionRules';

interface Props {
  value: Days;
  onChange: (days: Days) => void;
  /** The exceptions whose days are taken. */
  others: ScheduleExclusion[];
  disabled?: boolean;
}

const joinDays = ({ from, to }: Days, format: (day: string) => string) =>
  [from, to !== from && to].flatMap((day) => (day ? [format(day)] : [])).join(' – ');

/** The days of an exception, chosen in a calendar. */
export function ExclusionDatesInput({ value, onChange, others, disabled }: Props) {
  const { show, hideAll } = usePullUp();
  const { height } = useWindowDimensions();
  const today = useAppSelector(getExclusionShopToday);
  const [pending, setPending] = useState<Days>(value);

  const placeholder = t('settings.timetable.exception_edit.dates_input.placeholder');
  const text = joinDays(value, (day) => dayjs(day).format('DD.MM.YYYY'));

  const select = async () => {
    const { from, to = from } = pending;
    onChange({ from, to });
    await hideAll();
  };
  return (
    <>
      <Touchable
        aria-label={[placeholder, text].filter(Boolean).join(': ')}
        disabled={disabled}
        feedback="fade"
        onPress={() => {
          setPending(value);
          show(PullUp.UID.EXCLUSION_DATEPICKER);
        }}
        style={styles.field}
        testID="btn_exclusion_dates"
      >
        <MaterialIcons name="event" size={rem(1.3)} color={colors.green} />
        <Text color={text ? undefined : colors.label}>{text || placeholder}</Text>
      </Touchable>
      <PullUp.Component
        uid={PullUp.UID.EXCLUSION_DATEPICKER}
        headerIndent={Math.min(height * 0.25, Math.max(0, height - LOWEST))}
        renderBtns={() =>
          !!pending.from && (
            <View style={styles.footer}>
              <Text bold centered>
                {joinDays(pending, (day) => dayjs(day).format('D MMMM YYYY dd'))}
              </Text>
              <View style={styles.buttons}>
                <Button
                  kind="outlined"
                  title={t('date_picker.cancel_btn')}
                  onPress={() => setPending({})}
                  width="48%"
                  testID="btn_dates_reset"
                />
                <Button
                  title={t('date_picker.select_btn')}
                  onPress={() => void select()}
                  width="48%"
                  testID="btn_dates_select"
                />
              </View>
            </View>
          )
        }
      >
        <View style={styles.calendar}>
          <DayRangeCalendar
            from={pending.from}
            to={pending.to}
            minDate={findEarliestDay(today)}
            isDayDisabled={(day) => isDateInExclusionRange(day, others)}
            onChange={(from, to) => setPending(keepClear(from, to, others))}
          />
        </View>
      </PullUp.Component>
    </>
  );
}

/** A month with its buttons. */
const LOWEST = 600;

const styles = StyleSheet.create({
  field: {
    minHeight: rem(3.2),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.m,
    borderWidth: 1,
    borderColor: colors.fieldLine,
    borderRadius: radii.field,
  },
  calendar: { paddingHorizontal: spaces.l },
  footer: { gap: spaces.m, padding: spaces.l, borderTopWidth: 1, borderColor: colors.line },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
