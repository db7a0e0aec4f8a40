import { getAuthID } from '@/store/auth/selectors';
import { FAKE_ORDER_TYPE, STATE } from '@/store/ordersNew/orderConstants';
import type { OrderRecord, OrderState } from '@/store/ordersNew/orderTypes';
import { isInWork, stateOf } from '@/store/ordersNew/selectors';
import { isUserCourier, isUserFlorist, isUserShopOfficer } from '@/store/role/selectors';
import { getAppSettingCluster } from '@/store/setting/selectors';
import type { StaffMember } from '@/store/staff/reducer';
import { getStaffItem } from '@/store/staff/selectors';
import type { RootState } from '@/store/types';
import { canUserSkipStatuses } from '@/store/userNew/selectors';

import { canEnterDelivery } from './deliveryRules';
import { listMoneyRows } from './money/listMoneyRows';
import { isShopLate } from './notices/isShopLate';
import { canSkipPhoto, needsPhoto } from './photoRules';
import { canManageStaff, describePlaces, isFinished } from './staff/staffRules';
import { describeOtherDelivery } from './status/describeOtherDelivery';
import { isLeftToMarketplace } from './status/isLeftToMarketplace';

/** What the user of an order's screen may do to the order. */
export type Offer =
  | 'accept'
  | 'photograph'
  | 'assemble'
  | 'decideDelivery'
  | 'offerPickup'
  | 'deliver'
  | 'giveToCourier'
  | 'giveToFlorist'
  | 'askMarketplace'
  | 'stopSearch'
  | 'setOff'
  | 'noticeNear'
  | 'complete'
  | 'changeDelivery'
  | 'invoice'
  | 'promo'
  | 'reject'
  /** The time of the delivery has passed: the order is done, or it gets another one. */
  | 'settleLate';

export interface OfferFacts {
  /** As the screen shows it: while another courier is chosen it counts as ready for delivery again. */
  order: OrderRecord;
  courier?: StaffMember;
  isChangingCourier?: boolean;
  userID: number;
  isUserCourier: boolean;
  isUserFlorist: boolean;
  isUserShopOfficer: boolean;
  canSkipStatuses: boolean;
  cluster?: string;
}

type Offers = (Offer | false | undefined)[];

/** The marketplace has found nobody, and the shop hasn't said yet who delivers. */
const isShopAsked = ({ qvDelivery, isByShopDeliveryFlow, isDeliveryByShop }: OrderRecord) =>
  Boolean(qvDelivery && isByShopDeliveryFlow && !isDeliveryByShop);

/** What the block of each state offers. */
const BLOCKS: Partial<Record<OrderState, (facts: OfferFacts) => Offers>> = {
  [STATE.NEW_DEFAULT]: () => ['accept', 'reject'],
  [STATE.ACCEPTED]({ order, isUserCourier: isCourier, canSkipStatuses }) {
    if (isShopAsked(order)) return ['decideDelivery'];
    if (isCourier) return [];
    return [needsPhoto(order) && 'photograph', canSkipPhoto(order, canSkipStatuses) && 'assemble'];
  },
  [STATE.PHOTO]({ order, isUserCourier: isCourier, isChangingCourier }) {
    const photo = !isCourier && !!order.photoBeforeDelivery && 'photograph';
    if (isLeftToMarketplace(order) && !order.isCDEKOrder)
      return [photo, isShopAsked(order) && 'decideDelivery'];
    if (isCourier) return [];
    if (order.isPickup && !order.isCDEKOrder) return [photo, 'offerPickup'];
    if (order.isCDEKOrder || (order.courierID && !isChangingCourier)) return [photo, 'deliver'];
    return [photo, 'giveToCourier', 'complete', 'deliver'];
  },
  [STATE.DELIVERY_CURRENT_USER]({ order: { isPickup, courierLeft, isNear } }) {
    if (isPickup) return ['complete'];
    if (!courierLeft) return ['setOff'];
    return [isNear ? 'complete' : 'noticeNear'];
  },
  [STATE.DELIVERY_OTHER_USER](facts) {
    if (facts.order.isPickup) return ['complete'];
    const { content, canComplete, links } = describeOtherDelivery(facts);
    return [
      content === 'proposal' && 'decideDelivery',
      (canComplete || links.includes('completeOnOwn')) && 'complete',
      links.includes('stopSearch') && 'stopSearch',
    ];
  },
};

const OPEN_PLACES = ['open', 'changeable'];

/** What the section of the order's people offers. */
function listStaffOffers({ order, courier, userID, isUserShopOfficer: isOfficer }: OfferFacts): Offers {
  if (!canManageStaff(order, isOfficer)) return [];
  const places = describePlaces(order, { isCourierKnown: Boolean(courier), userID });
  return [
    OPEN_PLACES.includes(places.courier) && 'giveToCourier',
    OPEN_PLACES.includes(places.florist) && 'giveToFlorist',
  ];
}

/** What the user may do now. A sheet of the screen stays as long as what it is for. */
export function listOffers(facts: OfferFacts): Offer[] {
  const { order, isUserCourier: isCourier, userID } = facts;
  const state = stateOf(order, userID);
  const money = listMoneyRows({
    ...facts,
    state,
    isOrderInWork: isInWork(order),
    isCDEKOrder: order.isCDEKOrder,
    isPickup: order.isPickup,
    isFakeOrder: order.uid.type === FAKE_ORDER_TYPE,
    appSettingCluster: facts.cluster,
    qvDelivery: order.qvDelivery,
  });
  const offers: Offers = [
    ...((state && BLOCKS[state]?.(facts)) ?? []),
    ...listStaffOffers(facts),
    ...money.filter((name) => name !== 'details'),
    canEnterDelivery(order, isCourier) && 'changeDelivery',
    !isCourier && !isFinished(order) && order.qvDelivery?.isAvailable && 'askMarketplace',
    !isCourier && !isFinished(order) && isShopLate(order) && 'settleLate',
  ];
  return [...new Set(offers.filter((offer) => !!offer))] as Offer[];
}

/** The order's own facts, and those of whoever looks at it. */
export const readOfferFacts = (
  state: RootState,
  order: OrderRecord,
  isChangingCourier = false,
): OfferFacts => ({
  order,
  courier: getStaffItem(state, order.courierID),
  isChangingCourier,
  userID: getAuthID(state),
  isUserCourier: isUserCourier(state),
  isUserFlorist: isUserFlorist(state),
  isUserShopOfficer: isUserShopOfficer(state),
  canSkipStatuses: canUserSkipStatuses(state),
  cluster: getAppSettingCluster(state),
});
