import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { getPeriodByValues, type TimeVariant } from '@/store/schedule/scheduleUtils';
import type { TimeRange } from '@/store/schedule/types';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { TimePicker } from './TimePicker';
import type { Edge } from './timeRanges';

interface Props {
  times: TimeRange[];
  listTimes: (range: number, edge: Edge) => TimeVariant[];
  onChoose: (range: number, edge: Edge, value: number) => void;
  onRemove: (range: number) => void;
  /** Absent when no further range fits. */
  onAdd?: () => void;
  disabled?: boolean;
  testID: string;
}

/** The hours of a day, from and to, one line a range. */
export function RangeRows({ times, listTimes, onChoose, onRemove, onAdd, disabled, testID }: Props) {
  const renderPicker = (range: number, edge: Edge, value: number) => (
    <TimePicker
      label={t(
        edge === 'from'
          ? 'settings.timetable.setup.time_select_from'
          : 'settings.timetable.setup.time_select_to',
      )}
      selected={value}
      getTimeVariants={() => listTimes(range, edge)}
      onPress={(chosen) => onChoose(range, edge, chosen)}
      disabled={disabled}
      testID={`${testID}_${range}_${edge}`}
    />
  );
  return (
    <View style={styles.rows}>
      {times.map(({ from, to }, index) => (
        <View key={index} style={styles.row}>
          {renderPicker(index, 'from', from)}
          <Text>–</Text>
          {renderPicker(index, 'to', to)}
          <View style={styles.end}>
            {times.length > 1 && (
              <IconButton
                icon="close"
                label={`${t('common.delete')}: ${getPeriodByValues(from, to)}`}
                disabled={disabled}
                onPress={() => onRemove(index)}
                testID={`${testID}_${index}_remove`}
              />
            )}
          </View>
        </View>
      ))}
      {onAdd && (
        <Button
          kind="text"
          isAligned
          icon={<MaterialIcons name="add" size={rem(1.2)} color={colors.greenText} />}
          title={t('settings.timetable.setup.add_time_btn')}
          disabled={disabled}
          onPress={onAdd}
          layout={styles.add}
          testID={`${testID}_add`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: spaces.s },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  end: { width: rem(1.4), alignItems: 'flex-end' },
  add: { alignSelf: 'flex-start' },
});
