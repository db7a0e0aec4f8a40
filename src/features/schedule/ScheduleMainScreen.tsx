import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { useAppSelector } from '@/store/hooks';
import * as scheduleActions from '@/store/schedule/scheduleActions';
import { getSchedulePeriods, isScheduleAppliedTomorrow } from '@/store/schedule/selectors';
import { isShopBanned } from '@/store/shop/selectors';
import { shopClosing } from '@/store/shop/shopClosing';
import { useLoading } from '@/store/useLoading';
import { Button } from '@/ui/buttons/Button';
import { Segments } from '@/ui/fields/Segments';
import { ToggleSwitch } from '@/ui/fields/ToggleSwitch';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { Card } from '@/ui/sections/Card';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { FailedScreen } from '@/ui/states/FailedScreen';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { describeOpening } from './describeOpening';
import { ExclusionsList } from './ExclusionsList';
import { StateBadge } from './StateBadge';
import { hasDays } from './weekPeriods';
import { WeekTable } from './WeekTable';

const TABS = [
  { value: 'week', title: t('settings.timetable.title') },
  { value: 'exceptions', title: t('settings.timetable.exceptions_tab.title') },
] as const;

/** When the shop is open: whether it is just now, its week, and the days that differ. */
export function ScheduleMainScreen() {
  useScreenHeader({ title: t('settings.timetable.title') });
  const periods = useAppSelector(getSchedulePeriods);
  const { isLoading, hasFailed, retry } = useLoading(scheduleActions.fetch());
  const [tab, setTab] = useState<(typeof TABS)[number]['value']>('week');

  if (periods.length === 0 && isLoading) {
    return (
      <View style={styles.loading}>
        <DotsLoader />
      </View>
    );
  }
  if (periods.length === 0 && hasFailed) return <FailedScreen onRetry={retry} />;
  return (
    <Screen edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <OpenBanner />
        <Segments
          items={TABS}
          value={tab}
          onChange={setTab}
          label={t('settings.timetable.title')}
          testID="tab_schedule"
        />
        {tab === 'week' ? <TimetablePreview /> : <ExclusionsList />}
      </ScrollView>
    </Screen>
  );
}

/** Hides the shop for a while, where the shop itself decides that. */
function OpenBanner() {
  const { mark: wish, send } = useSending(shopClosing, { onEnd: tellEnding });
  const opening = useAppSelector(describeOpening);
  const isBanned = useAppSelector(isShopBanned);
  if (opening === 'locked') return null;
  const isHidden = wish ?? opening === 'hidden';
  const title = t('settings.timetable.open_banner.title_toggle');
  return (
    <Card
      title={title}
      aside={
        <ToggleSwitch
          label={title}
          checked={!isHidden}
          // One that the marketplace alone has hidden shows as open, and can only be opened.
          onPress={(isOpen) => send(!isOpen && !(opening === 'open' && isBanned))}
          testID="switch_schedule_open"
        />
      }
    >
      <Text kind="d2" color={colors.quietText}>
        {t(`settings.timetable.open_banner.${isHidden ? 'hidden_text' : 'open_text'}`)}
      </Text>
    </Card>
  );
}

function TimetablePreview() {
  const { push } = useAppNavigation();
  const periods = useAppSelector(getSchedulePeriods);
  const isTomorrows = useAppSelector(isScheduleAppliedTomorrow);
  return (
    <>
      <Text color={colors.quietText}>{t('settings.timetable.common.desc')}</Text>
      {isTomorrows && <StateBadge />}
      <WeekTable periods={periods} />
      {!hasDays(periods) && (
        <Text kind="d2" color={colors.error}>
          {t('settings.timetable.setup.banner_closed_desc')}
        </Text>
      )}
      <Button
        kind="outlined"
        title={t('settings.timetable.edit_btn')}
        onPress={() => push('SettingsScheduleTable')}
        testID="btn_schedule_edit"
      />
    </>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: colors.white },
  content: { gap: spaces.l, padding: spaces.l },
});
