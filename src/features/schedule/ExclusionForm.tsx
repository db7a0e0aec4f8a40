import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { send as sendNow, tellEnding } from '@/store/changes/changeActions';
import { lookAgain } from '@/store/changes/lookAgain';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { exclusionDeletion, exclusionForm } from '@/store/schedule/scheduleChanges';
import { getScheduleExclusionItem, getScheduleExclusions } from '@/store/schedule/selectors';
import type { ScheduleExclusion, TimeRange } from '@/store/schedule/types';
import { useForm } from '@/store/unfinished/useForm';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input';
import { RadioList } from '@/ui/fields/RadioList';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';
import { UnsureChange } from '@/ui/states/UnsureChange';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { describeExclusion } from './describeExclusion';
import { ExclusionDatesInput } from './ExclusionDatesInput';
import { ExclusionDeletePullUp } from './ExclusionDeletePullUp';
import { isExclusionComplete, listOthers } from './exclusionRules';
import { FooterButtons } from './FooterButtons';
import { RangeRows } from './RangeRows';
import { findNewRange, FULL_DAY, isFullDay, listTimes, moveEdge, USUAL_HOURS } from './timeRanges';

const MODE = { DAY_OFF: 0, FULL_DAY: 1, HOURS: 2 } as const;

const HOURS_OF: Record<number, TimeRange[]> = {
  [MODE.DAY_OFF]: [],
  [MODE.FULL_DAY]: [FULL_DAY],
  [MODE.HOURS]: [USUAL_HOURS],
};

const getDaysMode = (times: TimeRange[]) => {
  if (times.length === 0) return MODE.DAY_OFF;
  return isFullDay(times) ? MODE.FULL_DAY : MODE.HOURS;
};

/** What a way means for orders shows once it is chosen. */
const MODES = [
  {
    value: MODE.DAY_OFF,
    title: t('settings.timetable.exception_edit.day_off_radio_btn'),
    desc: t('settings.timetable.exception_edit.day_off_radio_desc'),
  },
  { value: MODE.FULL_DAY, title: t('settings.timetable.exception_edit.24h_radio_btn'), desc: undefined },
  {
    value: MODE.HOURS,
    title: t('settings.timetable.exception_edit.hours_radio_btn'),
    desc: t('settings.timetable.exception_edit.hours_radio_desc'),
  },
];

/** Days on which the shop keeps other hours, or none. Without an id it is a new exception. */
export function ExclusionForm({ id }: { id?: ScheduleExclusion['id'] }) {
  const { goBack } = useAppNavigation();
  const { show } = usePullUp();
  const dispatch = useAppDispatch();
  // One that a colleague deletes meanwhile stays on the screen.
  const [stored] = useState(useAppSelector((state) => getScheduleExclusionItem(state, id)));
  const others = listOthers(useAppSelector(getScheduleExclusions), id);
  const {
    values: { reason, days, times },
    change,
    forget,
    isTouched: isDirty,
    isSaving,
    isUnsure,
    save,
  } = useForm(exclusionForm, stored?.id, {
    isOpen: useNavigation().isFocused,
    onEnd: (ending) => (ending.status === 'done' ? pass(goBack) : tellEnding(ending)),
  });
  const isFilled = isDirty && isExclusionComplete(reason, days);
  const pass = useLeaveGuard(isDirty && !isSaving, {
    onSave: isFilled ? () => void save() : undefined,
    onDrop: forget,
  });
  const giveUp = () => {
    if (!isSaving) forget();
    pass(goBack);
  };
  const remove = ({ id: removed }: ScheduleExclusion) => {
    // The list brings it back if the server refuses.
    void dispatch(sendNow(exclusionDeletion, removed));
    giveUp();
  };

  const daysMode = getDaysMode(times);
  const newRange = findNewRange(times);
  return (
    <>
      <KeyboardAwareScrollView>
        <View style={styles.content}>
          {isUnsure && <UnsureChange onRetry={lookAgain} />}
          <Input
            title={t('settings.timetable.exception_edit.reason_input.placeholder')}
            value={reason}
            onChange={(text) => change({ reason: text })}
            editable={!isSaving}
            testID="input_exclusion_reason"
          />
          <ExclusionDatesInput
            value={days}
            onChange={(chosen) => change({ days: chosen })}
            others={others}
            disabled={isSaving}
          />
          <Text kind="h3" role="heading">
            {t('settings.timetable.exception_edit.regime_subtitle')}
          </Text>
          <RadioList
            items={MODES.map(({ desc, ...item }) => (item.value === daysMode ? { ...item, desc } : item))}
            value={daysMode}
            // A finger on what is chosen already must not cost the hours that were set.
            onPress={(chosen) => !isSaving && chosen !== daysMode && change({ times: HOURS_OF[chosen] })}
            itemTestID="radio_exclusion_mode"
          />
          {daysMode === MODE.HOURS && (
            <RangeRows
              times={times}
              listTimes={(range, edge) => listTimes(times, range, edge)}
              onChoose={(range, edge, value) => change({ times: moveEdge(times, range, edge, value) })}
              onRemove={(range) => change({ times: times.filter((_, index) => index !== range) })}
              onAdd={newRange && (() => change({ times: [...times, newRange] }))}
              disabled={isSaving}
              testID="time_exclusion"
            />
          )}
          {stored && (
            <Button
              kind="text"
              look={{ text: colors.error }}
              title={t('settings.timetable.exception_edit.delete_btn')}
              disabled={isSaving}
              onPress={() => show(PullUp.UID.EXCLUSION_DELETE)}
              layout={styles.remove}
              testID="btn_exclusion_remove"
            />
          )}
        </View>
      </KeyboardAwareScrollView>
      <FooterButtons isFilled={isFilled} isSaving={isSaving} onCancel={giveUp} onSave={() => void save()} />
      {stored && <ExclusionDeletePullUp desc={describeExclusion(stored)} onSubmit={() => remove(stored)} />}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: spaces.l, padding: spaces.l },
  remove: { alignSelf: 'flex-start' },
});
