import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { getTimeStringByValue, type TimeVariant } from '@/store/schedule/scheduleUtils';
import { Button } from '@/ui/buttons/Button';
import { SelectField } from '@/ui/fields/SelectField';
import { WheelPicker } from '@/ui/pickers/WheelPicker';
import { spaces } from '@/ui/theme/theme';
import { BottomCard } from '@/ui/windows/BottomCard';

interface Props {
  /** What the time is: the start or the end. */
  label: string;
  /** Minutes from the start of the day. */
  selected: number;
  /** Worked out when the field is opened. */
  getTimeVariants: () => TimeVariant[];
  onPress: (value: number) => void;
  disabled?: boolean;
  testID?: string;
}

/** A time of the opening hours, turned on a wheel of those that fit. */
export function TimePicker({ label, selected, getTimeVariants, onPress, disabled, testID }: Props) {
  /** The time on the wheel while it is open. */
  const [turned, setTurned] = useState<number>();
  return (
    <View style={styles.field}>
      <SelectField
        label={label}
        text={getTimeStringByValue(selected)}
        isOpen={turned !== undefined}
        onPress={() => setTurned(selected)}
        disabled={disabled}
        layout={styles.box}
        testID={testID}
      />
      {turned !== undefined && (
        <BottomCard label={label} onClosed={() => setTurned(undefined)}>
          {(close) => (
            <View style={styles.card}>
              <WheelPicker
                isLive
                title={label}
                items={getTimeVariants()}
                value={turned}
                onChange={setTurned}
                placeholder={getTimeStringByValue(selected)}
                testID="wheel_schedule_time"
              />
              <Button
                title={t('common.done')}
                onPress={() => {
                  if (turned !== selected) onPress(turned);
                  close();
                }}
                testID="btn_schedule_time_done"
              />
            </View>
          )}
        </BottomCard>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1 },
  box: { minHeight: 44, paddingHorizontal: spaces.m },
  card: { padding: spaces.l, gap: spaces.l },
});
