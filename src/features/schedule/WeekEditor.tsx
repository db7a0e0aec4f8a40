import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { isDeepEqual } from '@/core/store/isDeepEqual';
import { t } from '@/core/texts/i18n';
import { tellEnding } from '@/store/changes/changeActions';
import { lookAgain } from '@/store/changes/lookAgain';
import { useAppSelector } from '@/store/hooks';
import * as scheduleActions from '@/store/schedule/scheduleActions';
import { weekForm } from '@/store/schedule/scheduleChanges';
import { formatDaysToPeriods, formatPeriodsToDays } from '@/store/schedule/scheduleUtils';
import {
  getSchedulePeriods,
  isScheduleAppliedMidnight,
  isScheduleAppliedTomorrow,
} from '@/store/schedule/selectors';
import type { SchedulePeriod } from '@/store/schedule/types';
import { getShopAddressCity } from '@/store/shop/selectors';
import { useForm } from '@/store/unfinished/useForm';
import { useLoading } from '@/store/useLoading';
import { Button } from '@/ui/buttons/Button';
import { LocationPin } from '@/ui/pictures/LocationPin';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';
import { Card } from '@/ui/sections/Card';
import { EmptyState } from '@/ui/states/EmptyState';
import { UnsureChange } from '@/ui/states/UnsureChange';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { FooterButtons } from './FooterButtons';
import { PeriodCard } from './PeriodCard';
import { StateBadge } from './StateBadge';
import { WeekTable } from './WeekTable';
import * as week from './weekPeriods';

interface Props {
  /** A shop that works already hears when a change holds; one that registers doesn't. */
  isInUse: boolean;
}

/** The opening hours of the week, as they are now: a colleague may have changed them since they were last shown. */
export function WeekEditor({ isInUse }: Props) {
  const { replace } = useAppNavigation();
  const hasCity = useAppSelector((state) => !!getShopAddressCity(state));
  const loading = useLoading(scheduleActions.fetch());
  if (!hasCity) {
    return (
      <EmptyState
        picture={<LocationPin />}
        title={t('settings.timetable.add_address_title')}
        text={t('settings.timetable.add_address_desc')}
        button={{
          title: t('settings.timetable.add_address_btn'),
          onPress: () => replace('RegistrationMainData'),
          testID: 'btn_schedule_address',
        }}
      />
    );
  }
  return (
    <Loaded isKnown={false} {...loading}>
      <WeekForm isInUse={isInUse} />
    </Loaded>
  );
}

function WeekForm({ isInUse }: Props) {
  const { goBack } = useAppNavigation();
  const {
    values: hours,
    change,
    forget,
    isTouched: isDirty,
    isSaving,
    isUnsure,
    save,
  } = useForm(weekForm, undefined, {
    isOpen: useNavigation().isFocused,
    onEnd: (ending) => (ending.status === 'done' ? pass(goBack) : tellEnding(ending)),
  });
  const pass = useLeaveGuard(isDirty && !isSaving, { onSave: () => void save(), onDrop: forget });
  /** The cards as they were edited, of which one may have no days yet. */
  const [cards, setCards] = useState(useAppSelector(getSchedulePeriods));
  const periods = isDeepEqual(formatPeriodsToDays(cards), hours) ? cards : formatDaysToPeriods(hours);
  const edit = (edited: SchedulePeriod[]) => {
    setCards(edited);
    change(formatPeriodsToDays(edited));
  };

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        {isUnsure && <UnsureChange onRetry={lookAgain} />}
        <Text color={colors.quietText}>{t('settings.timetable.common.desc')}</Text>
        {isInUse && <ChangeState isDirty={isDirty} />}
        {periods.map((_, index) => (
          <PeriodCard key={index} periods={periods} at={index} onChange={edit} disabled={isSaving} />
        ))}
        {week.canAddPeriod(periods) && (
          <Button
            kind="outlined"
            icon={<MaterialIcons name="add" size={rem(1.2)} color={colors.greenText} />}
            title={t('settings.timetable.setup.add_days_btn')}
            disabled={isSaving}
            onPress={() => edit(week.addPeriod(periods))}
            testID="btn_schedule_add_days"
          />
        )}
        <Card
          title={t(isInUse && isDirty ? 'settings.timetable.setup.banner_title' : 'settings.timetable.title')}
          layout={styles.preview}
          testID="schedule_preview"
        >
          <WeekTable periods={periods} />
          {!week.hasDays(periods) && (
            <Text kind="d2" color={colors.error}>
              {t(
                isInUse
                  ? 'settings.timetable.setup.banner_closed_desc'
                  : 'settings.timetable.setup.banner_closed_reg_desc',
              )}
            </Text>
          )}
        </Card>
      </ScrollView>
      {(isDirty || isSaving) && (
        <FooterButtons isSaving={isSaving} onCancel={forget} onSave={() => void save()} />
      )}
    </>
  );
}

/** When the shown week holds. */
function ChangeState({ isDirty }: { isDirty: boolean }) {
  const isTomorrows = useAppSelector(isScheduleAppliedTomorrow);
  const isAtMidnight = useAppSelector(isScheduleAppliedMidnight);
  if (!isDirty && !(isTomorrows && isAtMidnight)) return null;
  return (
    <View style={styles.state}>
      <StateBadge isUnsaved={isDirty} />
      {isDirty && isAtMidnight && <Text kind="d2">{t('settings.timetable.setup.tomorrow_desc')}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: spaces.l, padding: spaces.l },
  state: { gap: spaces.s },
  preview: { backgroundColor: colors.ground },
});
