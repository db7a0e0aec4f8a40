import { useContext } from 'react';
import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { dialogs } from '@/platform/dialogs';
import { getAuthID } from '@/store/auth/selectors';
import { useAppSelector } from '@/store/hooks';
import { isUserShopOfficer } from '@/store/role/selectors';
import { getStaffItem } from '@/store/staff/selectors';
import { Button } from '@/ui/buttons/Button';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { DetailsCard } from '../details/DetailsCard';
import { OrderLoading } from '../OrderLoading';
import type { OrderViewProps } from '../orderView';
import { QvCourierCard } from './QvCourierCard';
import { StaffAvatar } from './StaffAvatar';
import { canManageStaff, describePlaces, needsCodesFirst } from './staffRules';

/** Who works on the order. */
export function OrderStaffSection(view: OrderViewProps) {
  const { order } = view;
  const isOfficer = useAppSelector(isUserShopOfficer);
  if (!canManageStaff(order, isOfficer)) return null;
  return (
    <>
      <QvCourierCard orderUID={view.orderUID} order={order} />
      <OwnStaff {...view} />
    </>
  );
}

function OwnStaff({ orderUID, order }: OrderViewProps) {
  const { show } = usePullUp();
  const { navigate } = useAppNavigation();
  const courier = useAppSelector((state) => getStaffItem(state, order.courierID));
  const userID = useAppSelector(getAuthID);
  const isFetching = useContext(OrderLoading);
  const { floristID } = order;
  const places = describePlaces(order, { isCourierKnown: Boolean(courier), userID });
  if (places.courier === 'none' && places.florist === 'none') return null;

  const openCourierForm = () => {
    if (needsCodesFirst(order)) {
      navigate('QRScanner', { mode: 'set', orderUID });
    } else {
      show(PullUp.UID.COURIER_FORM);
    }
  };
  const openFloristForm = () => show(PullUp.UID.FLORIST_FORM);
  const reassignFlorist = () =>
    dialogs.alert(t('order.want_reappoint_florist'), undefined, [
      { text: t('common.no'), style: 'cancel' },
      { text: t('common.yes'), onPress: openFloristForm },
    ]);

  return (
    <DetailsCard>
      {courier && places.courier !== 'none' && (
        <StaffAvatar
          id={courier.id}
          // The order may just be coming back with another courier.
          onPress={places.courier === 'changeable' && !isFetching ? openCourierForm : undefined}
          testID="order_courier"
        />
      )}
      {places.courier === 'open' && (
        <AssignButton
          title="card.set_courier"
          disabled={isFetching}
          onPress={openCourierForm}
          testID="btn_set_courier"
        />
      )}
      {!!floristID && (
        <StaffAvatar
          id={floristID}
          onPress={places.florist === 'changeable' ? reassignFlorist : undefined}
          testID="order_florist"
        />
      )}
      {places.florist === 'open' && (
        <AssignButton title="card.set_florist" onPress={openFloristForm} testID="btn_set_florist" />
      )}
    </DetailsCard>
  );
}

interface AssignProps {
  title: TextKey;
  disabled?: boolean;
  onPress: () => void;
  testID: string;
}

const AssignButton = ({ title, ...rest }: AssignProps) => (
  <Button {...rest} kind="outlined" size="S" title={t(title)} />
);
