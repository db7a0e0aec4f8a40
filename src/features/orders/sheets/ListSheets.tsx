import { PermissionsRequester } from '@/features/permissions/PermissionsRequester';

import { DeliveryZoneCompletedPullUp } from './deliveryZone/DeliveryZoneCompletedPullUp';
import { DeliveryZoneSetupPullUp } from './deliveryZone/DeliveryZoneSetupPullUp';
import { ModerCongratulationPullUp } from './ModerCongratulationPullUp';
import { QvDeliveryMandatoryPullUp } from './QvDeliveryMandatoryPullUp';
import { UserNamePullUp } from './UserNamePullUp';

/** The sheets over the orders list, for shops and couriers alike. Each decides by itself when it shows. */
export const ListSheets = () => (
  <>
    <UserNamePullUp />
    <QvDeliveryMandatoryPullUp />
    <PermissionsRequester />
    <ModerCongratulationPullUp />
    <DeliveryZoneCompletedPullUp />
    <DeliveryZoneSetupPullUp />
  </>
);
