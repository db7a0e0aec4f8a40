import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { dayjs } from '@/core/time/dayjs';
import { t } from '@/core/texts/i18n';
import { parseTimeToHoursAndMin, twoDigits } from '@/core/time/time';

import { BottomCard } from '../windows/BottomCard';
import { Button } from '../buttons/Button';
import { SelectField, type SelectFieldProps } from '../fields/SelectField';
import { Text } from '../texts/Text';
import { rem, spaces } from '../theme/theme';
import { WheelPicker } from './WheelPicker';

interface Props extends Pick<SelectFieldProps, 'title' | 'hasError' | 'disabled' | 'layout' | 'testID'> {
  /** Minutes after midnight; none and 0 are an empty field. */
  value?: number;
  onChange: (minutes: number) => void;
  /** The step of the minutes. */
  minuteInterval?: number;
}

const wheel = (count: number, step: number) =>
  Array.from({ length: Math.ceil(count / step) }, (_, index) => ({
    value: index * step,
    label: twoDigits(index * step),
  }));

const HOURS = wheel(24, 1);

/** A field for a time of day, turned on two wheels. */
export function TimeOfDayPicker({ value, onChange, minuteInterval = 1, ...field }: Props) {
  /** The time on the wheels while they are open. */
  const [turned, setTurned] = useState<{ hours: number; minutes: number }>();

  const open = () => {
    const { hours, minutes } = value
      ? parseTimeToHoursAndMin(value)
      : { hours: dayjs().hour(), minutes: dayjs().minute() };
    setTurned({ hours, minutes: minutes - (minutes % minuteInterval) });
  };
  const { hours, minutes } = parseTimeToHoursAndMin(value ?? 0);

  return (
    <>
      <SelectField
        {...field}
        text={value ? `${twoDigits(hours)}:${twoDigits(minutes)}` : undefined}
        isOpen={!!turned}
        onPress={open}
      />
      {turned && (
        <BottomCard label={field.title} onClosed={() => setTurned(undefined)}>
          {(close) => (
            <View style={styles.card}>
              <View style={styles.wheels}>
                <WheelPicker
                  label={t('common.hours')}
                  items={HOURS}
                  value={turned.hours}
                  onChange={(chosen) => setTurned((now) => now && { ...now, hours: chosen })}
                  layout={styles.wheel}
                  testID="wheel_hours"
                />
                <Text kind="h3">:</Text>
                <WheelPicker
                  label={t('common.minutes_full')}
                  items={wheel(60, minuteInterval)}
                  value={turned.minutes}
                  onChange={(chosen) => setTurned((now) => now && { ...now, minutes: chosen })}
                  layout={styles.wheel}
                  testID="wheel_minutes"
                />
              </View>
              <View style={styles.buttons}>
                <Button kind="outlined" title={t('common.canceled')} width="48%" onPress={() => close()} />
                <Button
                  title={t('common.save')}
                  width="48%"
                  onPress={() => close(() => onChange(turned.hours * 60 + turned.minutes))}
                  testID="btn_time_save"
                />
              </View>
            </View>
          )}
        </BottomCard>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: spaces.l, gap: spaces.l },
  wheels: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spaces.m },
  wheel: { width: rem(7) },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
