import { useIsFocused } from '@react-navigation/native';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { send } from '@/store/changes/changeActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import * as scheduleActions from '@/store/schedule/scheduleActions';
import { exclusionDeletion } from '@/store/schedule/scheduleChanges';
import { getExclusionTimePeriodPreview } from '@/store/schedule/scheduleUtils';
import { getScheduleExclusions } from '@/store/schedule/selectors';
import type { ScheduleExclusion } from '@/store/schedule/types';
import { useLoading } from '@/store/useLoading';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Note } from '@/ui/sections/Note';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { describeExclusion } from './describeExclusion';
import { ExclusionDeletePullUp } from './ExclusionDeletePullUp';
import { findChange } from './exclusionRules';

/** The days on which the shop keeps other hours. */
export function ExclusionsList() {
  const { push } = useAppNavigation();
  const { show } = usePullUp();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const exclusions = useAppSelector(getScheduleExclusions);
  const { hasFailed, retry } = useLoading(scheduleActions.fetchExclusion());
  const [chosen, setChosen] = useState<ScheduleExclusion>();

  const askToDelete = (exclusion: ScheduleExclusion) => {
    setChosen(exclusion);
    show(PullUp.UID.EXCLUSION_DELETE);
  };
  return (
    <>
      <Text color={colors.quietText}>{t('settings.timetable.exceptions_tab.desc_v2')}</Text>
      <Note kind="warning" text={t('settings.timetable.exceptions_tab.warning_banner')} />
      <Button
        kind="outlined"
        icon={<MaterialIcons name="add" size={rem(1.2)} color={colors.greenText} />}
        title={t('settings.timetable.exceptions_tab.add_btn')}
        onPress={() => push('SettingsScheduleExclusion')}
        testID="btn_exclusion_add"
      />
      {hasFailed && <FailedLoad onRetry={retry} layout={styles.failed} />}
      {exclusions.map((exclusion, index) => {
        const change = findChange(exclusions, index);
        return (
          <ExclusionCard
            key={exclusion.is_today ? `${exclusion.id}_today` : exclusion.id}
            exclusion={exclusion}
            change={change}
            onPress={() => {
              if (change === 'deletion') askToDelete(exclusion);
              else
                push(
                  'SettingsScheduleExclusion',
                  exclusion.id ? { id: exclusion.id, mode: 'edit' } : undefined,
                );
            }}
          />
        );
      })}
      {/* The editor of an exception lies over this screen with the same sheet. */}
      {isFocused && (
        <ExclusionDeletePullUp
          desc={chosen ? describeExclusion(chosen) : ''}
          onSubmit={() => chosen && void dispatch(send(exclusionDeletion, chosen.id))}
        />
      )}
    </>
  );
}

interface CardProps {
  exclusion: ScheduleExclusion;
  /** What a press is for; none on the day itself. */
  change: ReturnType<typeof findChange>;
  onPress: () => void;
}

function ExclusionCard({ exclusion, change, onPress }: CardProps) {
  const { id, name, date_from: from, date_to: to, time, is_today } = exclusion;
  const isToday = !!is_today;
  const color = isToday ? colors.quietText : undefined;
  const period = getExclusionTimePeriodPreview({ from, to }, time, isToday);
  return (
    <Touchable
      aria-label={`${name}. ${period}`}
      disabled={!change}
      feedback="fade"
      onPress={onPress}
      style={[styles.card, isToday && styles.held]}
      testID={`exclusion_${id}${isToday ? '_today' : ''}`}
    >
      <View style={styles.texts}>
        <Text bold numberOfLines={2} color={color}>
          {name}
        </Text>
        <Text kind="d2" color={color}>
          {period}
        </Text>
        {isToday && (
          <Text kind="d3" color={colors.quietText}>
            {t('settings.timetable.exceptions_tab.card.changing_text')}
          </Text>
        )}
      </View>
      {change && (
        <MaterialIcons
          name={change === 'deletion' ? 'delete-outline' : 'edit'}
          size={rem(1.2)}
          color={change === 'deletion' ? colors.error : colors.mildGray}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  failed: { marginHorizontal: 0, marginBottom: 0 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    padding: spaces.l,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.card,
  },
  held: { backgroundColor: colors.ground },
  texts: { flex: 1, gap: spaces.xs },
});
