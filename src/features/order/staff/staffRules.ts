import { lacksMarkingCodes } from '@/store/ordersNew/lacksMarkingCodes';
import { STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord, OrderStatus } from '@/store/ordersNew/orderTypes';
import { isCarriedBy } from '@/store/ordersNew/selectors';

import { isReadyToLeave } from '../photoRules';

const FINISHED: OrderStatus[] = [STATUS.COMPLETED, STATUS.READY];

export const isFinished = ({ inAppStatus }: Pick<OrderRecord, 'inAppStatus'>) =>
  FINISHED.includes(inAppStatus);

/** Whether the user says who works on the order. The post brings parcels, and nobody works on a new order yet. */
export const canManageStaff = (
  { inAppStatus, isCDEKOrder }: Pick<OrderRecord, 'inAppStatus' | 'isCDEKOrder'>,
  isUserShopOfficer: boolean,
) => isUserShopOfficer && inAppStatus !== STATUS.NEW && !isCDEKOrder;

/** Whether the user may give an order that is under way to another courier. */
export const canChangeCourier = (
  { isDeliveryByShop }: Pick<OrderRecord, 'isDeliveryByShop'>,
  isUserCourier: boolean,
) => !isUserCourier && !isDeliveryByShop;

/** Whether a courier would take the order away at once, though marking codes are missing. */
export const needsCodesFirst = (
  order: Pick<OrderRecord, 'inAppStatus' | 'requiredPrevPhoto' | 'isCDEKOrder' | 'mainProducts'>,
) => isReadyToLeave(order) && lacksMarkingCodes(order.mainProducts);

type StaffFacts = Pick<
  OrderRecord,
  | 'inAppStatus'
  | 'courierID'
  | 'floristID'
  | 'isDeliveryByShop'
  | 'isUsingQvDelivery'
  | 'isSelfDelivered'
  | 'isUltraViolence'
  | 'isPickup'
>;

/** Nobody to show; named for good; another one may take over; somebody is to be named. */
type Place = 'none' | 'settled' | 'changeable' | 'open';

const describePlace = (hasPerson: boolean, isOver: boolean): Place => {
  if (hasPerson) return isOver ? 'settled' : 'changeable';
  return isOver ? 'none' : 'open';
};

/** How the places of the shop's own courier and florist stand. */
export function describePlaces(
  order: StaffFacts,
  { isCourierKnown, userID }: { isCourierKnown: boolean; userID: number },
): { courier: Place; florist: Place } {
  if (order.isDeliveryByShop) return { courier: 'none', florist: 'none' };
  const isOver = isFinished(order);
  const isCourierElsewhere =
    order.isUsingQvDelivery ||
    order.isSelfDelivered ||
    order.isUltraViolence ||
    // The block of the state offers the choice.
    order.inAppStatus === STATUS.PHOTO ||
    order.isPickup ||
    isCarriedBy(order, userID);
  return {
    courier: isCourierElsewhere ? 'none' : describePlace(isCourierKnown, isOver),
    florist: describePlace(Boolean(order.floristID), isOver),
  };
}
