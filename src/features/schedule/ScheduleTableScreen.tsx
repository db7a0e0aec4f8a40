import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { isShopRegistered } from '@/store/shop/isShopRegistered';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';

import { WeekEditor } from './WeekEditor';

export function ScheduleTableScreen() {
  useScreenHeader({ title: t('settings.timetable.setup.title') });
  const isInUse = useAppSelector((state) => isShopRegistered(state).length === 0);
  return (
    <Screen edges={['bottom']}>
      <WeekEditor isInUse={isInUse} />
    </Screen>
  );
}
