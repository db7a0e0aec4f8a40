import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import type { StaffMember } from '@/store/staff/reducer';
import { getNewStaffSelectorItems, getStaffFetchStatus } from '@/store/staff/selectors';
import * as staffActions from '@/store/staff/staffActions';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { useLoading } from '@/store/useLoading';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

import { giveToFlorist } from '../orderSteps';
import type { OrderViewProps } from '../orderView';
import { NobodyYet } from './NobodyYet';
import { StaffPickList } from './StaffPickList';

const { FLORIST_FORM } = PullUp.UID;

/** Chooses the florist. */
export function FloristFormPullUp({ order, steps }: Pick<OrderViewProps, 'order' | 'steps'>) {
  const { hide, isVisible } = usePullUp();
  const { hasFailed, retry } = useLoading(staffActions.fetch(), {
    when: isVisible(FLORIST_FORM),
    isOnce: true,
  });
  const florists = useAppSelector((state) => getNewStaffSelectorItems(state, 'florist'));
  const { isLoading } = useAppSelector(getStaffFetchStatus);
  const isEmpty = !florists?.length && !isLoading && !hasFailed;

  const appoint = async (member: StaffMember) => {
    if (await steps.take(giveToFlorist(order, member))) void hide(FLORIST_FORM);
  };

  return (
    <PullUp.Component
      fillAll
      uid={FLORIST_FORM}
      isFilled={isEmpty}
      submitTitle={t('common.got_it')}
      onSubmit={isEmpty ? (close) => void close() : undefined}
    >
      <PullUp.Page title={t('order.who_will_appoint')}>
        <Text kind="d2" color={colors.quietText}>
          {t('order.choose_florist')}
        </Text>
        {hasFailed && <FailedLoad onRetry={retry} layout={styles.failed} />}
        {isEmpty ? (
          <NobodyYet title="staff.empty_staff_title" desc="staff.empty_staff_desc" />
        ) : (
          <StaffPickList type="florist" onChange={appoint} />
        )}
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  failed: { marginHorizontal: 0, marginBottom: 0 },
});
