import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { didSucceed } from '@/core/request/envelope';
import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import * as scheduleActions from '@/store/schedule/scheduleActions';
import type { SchedulePeriod } from '@/store/schedule/scheduleUtils';
import {
  getSchedulePeriods,
  isScheduleAppliedMidnight,
  isScheduleAppliedTomorrow,
  isScheduleUpdating,
} from '@/store/schedule/selectors';
import { getShopAddressCity } from '@/store/shop/selectors';
import { useLoading } from '@/store/useLoading';
import { useRefusedEdits } from '@/store/useRefusedEdits';
import { useRequest } from '@/store/useRequest';
import { Button } from '@/ui/buttons/Button';
import { LocationPin } from '@/ui/pictures/LocationPin';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';
import { Card } from '@/ui/sections/Card';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailedScreen } from '@/ui/states/FailedScreen';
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

/** The opening hours of the week. What is edited stays here until the server has taken it. */
export function WeekEditor({ isInUse }: Props) {
  const { replace, goBack } = useAppNavigation();
  const send = useRequest();
  const stored = useAppSelector(getSchedulePeriods);
  const isSaving = useAppSelector(isScheduleUpdating);
  const hasCity = useAppSelector((state) => !!getShopAddressCity(state));
  const { isLoading, hasFailed, retry } = useLoading(scheduleActions.fetch());
  const { found, keep } = useRefusedEdits<SchedulePeriod[]>('week');
  const [edited, setEdited] = useState(found);
  const periods = edited ?? stored;
  const isDirty = !!edited;
  const pass = useLeaveGuard(isDirty && !isSaving, { onSave: () => void save() });

  const save = async () => {
    const answer = await send(scheduleActions.update(periods));
    if (didSucceed(answer)) pass(goBack);
    else keep(periods);
  };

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
  if (!isDirty && stored.length === 0) {
    if (isLoading) {
      return (
        <View style={styles.loading}>
          <DotsLoader />
        </View>
      );
    }
    if (hasFailed) return <FailedScreen onRetry={retry} />;
  }
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Text color={colors.quietText}>{t('settings.timetable.common.desc')}</Text>
        {isInUse && <ChangeState isDirty={isDirty} />}
        {periods.map((_, index) => (
          <PeriodCard key={index} periods={periods} at={index} onChange={setEdited} disabled={isSaving} />
        ))}
        {week.canAddPeriod(periods) && (
          <Button
            kind="outlined"
            icon={<MaterialIcons name="add" size={rem(1.2)} color={colors.greenText} />}
            title={t('settings.timetable.setup.add_days_btn')}
            disabled={isSaving}
            onPress={() => setEdited(week.addPeriod(periods))}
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
      {isDirty && (
        <FooterButtons isSaving={isSaving} onCancel={() => setEdited(undefined)} onSave={() => void save()} />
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
  loading: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  content: { gap: spaces.l, padding: spaces.l },
  state: { gap: spaces.s },
  preview: { backgroundColor: colors.ground },
});
