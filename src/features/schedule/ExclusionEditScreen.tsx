import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { didSucceed } from '@/core/request/envelope';
import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import * as scheduleActions from '@/store/schedule/scheduleActions';
import type { ScheduleExclusion, TimeRange } from '@/store/schedule/scheduleUtils';
import {
  getScheduleExclusionItem,
  getScheduleExclusions,
  isScheduleExclusionsUpdating,
} from '@/store/schedule/selectors';
import { useRefusedEdits } from '@/store/useRefusedEdits';
import { useRequest } from '@/store/useRequest';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input';
import { RadioList } from '@/ui/fields/RadioList';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Screen } from '@/ui/screens/Screen';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { describeExclusion } from './describeExclusion';
import { ExclusionDatesInput, type Days } from './ExclusionDatesInput';
import { ExclusionDeletePullUp } from './ExclusionDeletePullUp';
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

interface Form {
  reason: string;
  days: Days;
  times: TimeRange[];
}

/** Days on which the shop keeps other hours, or none. */
export function ExclusionEditScreen() {
  const { id, mode } = useRouteParams<'SettingsScheduleExclusion'>();
  const isEdited = mode === 'edit';
  useScreenHeader({
    title: t(`settings.timetable.exception_edit.${isEdited ? 'edit_title' : 'add_title'}`),
  });
  const { goBack } = useAppNavigation();
  const { show } = usePullUp();
  const send = useRequest();
  const stored = useAppSelector((state) => getScheduleExclusionItem(state, id));
  const others = useAppSelector(getScheduleExclusions).filter((exclusion) => exclusion.id !== id);
  const isSaving = useAppSelector(isScheduleExclusionsUpdating);
  const { found, keep } = useRefusedEdits<Form>(`exclusion ${id}`);
  const [form, setForm] = useState<Form>(
    () =>
      found ?? {
        reason: stored?.name ?? '',
        days: { from: stored?.date_from, to: stored?.date_to },
        times: stored?.time ?? [],
      },
  );
  const [isDirty, setDirty] = useState(!!found);
  const { reason, days, times } = form;
  const isFilled = isDirty && reason.trim() !== '' && !!days.from;
  const change = (fields: Partial<Form>) => {
    setForm((current) => ({ ...current, ...fields }));
    setDirty(true);
  };
  const pass = useLeaveGuard(isDirty && !isSaving, { onSave: isFilled ? () => void save() : undefined });

  const save = async () => {
    const { from = '', to = from } = days;
    const exclusion = {
      name: reason,
      date_from: from,
      date_to: to,
      ...(times.length > 0 && { time: times }),
    };
    const request =
      isEdited && stored?.id
        ? scheduleActions.editExclusion({ ...exclusion, id: stored.id })
        : scheduleActions.addExclusion(exclusion);
    if (didSucceed(await send(request))) pass(goBack);
    else keep(form);
  };
  const remove = ({ id: removed }: ScheduleExclusion) => {
    // The list brings it back if the server refuses.
    void send(scheduleActions.deleteExclusion(removed));
    pass(goBack);
  };

  const daysMode = getDaysMode(times);
  const newRange = findNewRange(times);
  return (
    <Screen edges={['bottom']}>
      <KeyboardAwareScrollView>
        <View style={styles.content}>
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
            onPress={(chosen) => !isSaving && change({ times: HOURS_OF[chosen] })}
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
          {isEdited && stored && (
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
      <FooterButtons
        isFilled={isFilled}
        isSaving={isSaving}
        onCancel={() => pass(goBack)}
        onSave={() => void save()}
      />
      {isEdited && stored && (
        <ExclusionDeletePullUp desc={describeExclusion(stored)} onSubmit={() => remove(stored)} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: spaces.l, padding: spaces.l },
  remove: { alignSelf: 'flex-start' },
});
