import { t } from '@/core/texts/i18n';
import { StepHeader } from '@/features/registration/StepHeader';
import { Screen } from '@/ui/screens/Screen';

import { WeekEditor } from './WeekEditor';

/** The step of a registration in which the shop gets its opening hours. */
export const RegistrationScheduleScreen = () => (
  <Screen>
    <StepHeader showBack title={t('settings.timetable.title')} />
    <WeekEditor isInUse={false} />
  </Screen>
);
