import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import * as scheduleActions from '@/store/schedule/scheduleActions';
import { useLoading } from '@/store/useLoading';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { Loaded } from '@/ui/states/Loaded';

import { ExclusionForm } from './ExclusionForm';

/** Adds an exception of the opening hours or changes one, once it is known which days the others take. */
export function ExclusionEditScreen() {
  const { id, mode } = useRouteParams<'SettingsScheduleExclusion'>();
  const isEdited = mode === 'edit';
  useScreenHeader({
    title: t(`settings.timetable.exception_edit.${isEdited ? 'edit_title' : 'add_title'}`),
  });
  return (
    <Screen edges={['bottom']}>
      <Loaded isKnown={false} {...useLoading(scheduleActions.fetchExclusion())}>
        <ExclusionForm id={isEdited ? id : undefined} />
      </Loaded>
    </Screen>
  );
}
