import { QV_DELIVERY_STATUS, STATE } from '@/store/ordersNew/orderConstants';
import type { OrderState, QvDeliveryInfo } from '@/store/ordersNew/orderTypes';

export interface MoneyFacts {
  isUserFlorist: boolean;
  isUserCourier: boolean;
  isOrderInWork: boolean;
  state?: OrderState;
  isCDEKOrder: boolean;
  isPickup: boolean;
  /** The order is the one to learn on. */
  isFakeOrder: boolean;
  appSettingCluster?: string;
  qvDelivery?: Pick<QvDeliveryInfo, 'orderStatus'>;
}

type MoneyRowName = 'promo' | 'invoice' | 'details' | 'reject';

const PROMO_CLUSTER = 'ru';
const OVER: (OrderState | undefined)[] = [STATE.READY, STATE.COMPLETED];

const TESTS: Record<MoneyRowName, (facts: MoneyFacts) => boolean> = {
  promo: ({ appSettingCluster, isUserFlorist, isUserCourier, isOrderInWork, state }) =>
    appSettingCluster === PROMO_CLUSTER &&
    !isUserFlorist &&
    !isUserCourier &&
    (isOrderInWork || OVER.includes(state)),
  invoice: ({ isUserCourier, isOrderInWork, state, isFakeOrder }) =>
    !isUserCourier && isOrderInWork && state !== STATE.DELIVERY_CURRENT_USER && !isFakeOrder,
  details: ({ isUserCourier }) => !isUserCourier,
  reject: ({ isOrderInWork, state, isCDEKOrder, isPickup, qvDelivery, ...facts }) =>
    !facts.isUserFlorist &&
    !facts.isUserCourier &&
    // The server doesn't know it.
    !facts.isFakeOrder &&
    (isOrderInWork || state === STATE.NEW_DEFAULT) &&
    !(isCDEKOrder && state === STATE.DELIVERY_OTHER_USER) &&
    !(isPickup && isOrderInWork) &&
    // The marketplace's courier is on the way.
    !((qvDelivery?.orderStatus ?? NaN) > QV_DELIVERY_STATUS.ACCEPTED),
};

/** The ways to the money of an order that its state and the user's role leave open. */
export const listMoneyRows = (facts: MoneyFacts): MoneyRowName[] =>
  (Object.keys(TESTS) as MoneyRowName[]).filter((name) => TESTS[name](facts));
