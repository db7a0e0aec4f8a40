import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import type { StaffMember } from '@/store/staff/reducer';
import { getNewStaffSelectorItems, getStaffFetchStatus, getStaffUpdateStatus } from '@/store/staff/selectors';
import * as staffActions from '@/store/staff/staffActions';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { useLoading } from '@/store/useLoading';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { giveToCourier } from '../orderSteps';
import type { OrderViewProps } from '../orderView';
import { NobodyYet } from './NobodyYet';
import { QvDeliveryMark } from './QvDeliveryMark';
import { StaffPickList } from './StaffPickList';

const { COURIER_FORM, ACCEPT_WITH_QV_DELIVERY } = PullUp.UID;

/** Chooses the courier: one of the shop's own, or the marketplace's. */
export function CourierFormPullUp({ order, steps }: Pick<OrderViewProps, 'order' | 'steps'>) {
  const { hide, show, isVisible } = usePullUp();
  const { hasFailed, retry } = useLoading(staffActions.fetch(), {
    when: isVisible(COURIER_FORM),
    isOnce: true,
  });
  const couriers = useAppSelector((state) => getNewStaffSelectorItems(state, 'courier'));
  const { isLoading } = useAppSelector(getStaffFetchStatus);
  const { isFetching } = useAppSelector(getStaffUpdateStatus);
  const { isAvailable, countCourierInCity = 0 } = order.qvDelivery ?? {};
  const isEmpty = !isAvailable && !couriers?.length && !isLoading && !isFetching && !hasFailed;

  const appoint = async (member: StaffMember) => {
    if (!(await steps.take(giveToCourier(order, member)))) return;
    void hide(COURIER_FORM);
    steps.resetChangeCourier();
  };
  const askMarketplace = async () => {
    await hide(COURIER_FORM);
    show(ACCEPT_WITH_QV_DELIVERY);
  };

  return (
    <PullUp.Component
      fillAll
      uid={COURIER_FORM}
      isFilled={isEmpty}
      submitTitle={t('common.got_it')}
      onSubmit={isEmpty ? (close) => void close() : undefined}
    >
      <PullUp.Page title={t('staff.assign_courier')}>
        {isAvailable && (
          <Touchable
            feedback="fade"
            onPress={() => void askMarketplace()}
            style={styles.marketplace}
            testID="btn_marketplace_courier"
          >
            <QvDeliveryMark />
            <View style={styles.texts}>
              <Text bold>{t('order.qv_delivery.order_search_courier')}</Text>
              <Text kind="d2" color={colors.quietText}>
                {t('order.qv_delivery.active_count', { count: countCourierInCity })}
              </Text>
            </View>
            <FontAwesome name="angle-right" size={rem(1.4)} color={colors.orange} />
          </Touchable>
        )}
        {hasFailed && <FailedLoad onRetry={retry} layout={styles.failed} />}
        {isEmpty ? (
          <NobodyYet title="staff.empty_couriers_title" desc="staff.empty_couriers_desc" />
        ) : (
          <StaffPickList type="courier" onChange={appoint} />
        )}
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  marketplace: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    padding: spaces.m,
    borderRadius: radii.card,
    backgroundColor: colors.warningGround,
  },
  texts: { flex: 1 },
  failed: { marginHorizontal: 0, marginBottom: 0 },
});
