import { createSelector } from 'reselect';

import { NOT_COUNTED, SERVER_STATUS, STATE, STATUS } from '@/store/ordersNew/orderConstants';
import type {
  LooseOrderUID,
  OrderProduct,
  OrderRecord,
  OrderState,
  OrderStatus,
  OrderUID,
} from '@/store/ordersNew/orderTypes';
import type { RootState } from '@/store/types';
import { getWorkplace } from '@/store/workplace/selectors';

export const getOrders = (state: RootState) => state.ordersNew.items;

// Every row of the list looks its order up, so the list is searched once for all of them.
const getOrdersByID = createSelector(
  getOrders,
  (orders) => new Map(orders.map((order) => [order.id, order])),
);

export const getOrder = (state: RootState, orderUID?: LooseOrderUID | null): OrderRecord | undefined =>
  getOrdersByID(state).get(parseInt(String(orderUID?.id), 10));

const STATE_BY_STATUS: Partial<Record<OrderStatus, OrderState>> = {
  [STATUS.NEW]: STATE.NEW_DEFAULT,
  [STATUS.ACCEPTED]: STATE.ACCEPTED,
  [STATUS.PHOTO]: STATE.PHOTO,
  [STATUS.COMPLETED]: STATE.COMPLETED,
  [STATUS.READY]: STATE.READY,
  [STATUS.MISSED_TRANSFER]: STATE.MISSED_TRANSFER,
  [STATUS.MISSED_REFUSE]: STATE.MISSED_REFUSE,
};

/** Whether the order was given to this very person. */
export const isCarriedBy = ({ courierID }: Pick<OrderRecord, 'courierID'>, userID: unknown): boolean =>
  Boolean(courierID) && Number(courierID) === Number(userID);

/** What the order's screen shows to a user. */
export function stateOf(order: OrderRecord, userID: unknown): OrderState | undefined {
  if (order.inAppStatus !== STATUS.DELIVERY_COURIER) return STATE_BY_STATUS[order.inAppStatus];
  return isCarriedBy(order, userID) ? STATE.DELIVERY_CURRENT_USER : STATE.DELIVERY_OTHER_USER;
}

const IN_WORK: OrderStatus[] = [STATUS.ACCEPTED, STATUS.PHOTO, STATUS.DELIVERY_COURIER, STATUS.DELIVERY_SELF];

/** The shop has taken the order, and it isn't delivered yet. */
export const isInWork = (order?: Pick<OrderRecord, 'inAppStatus'>) =>
  Boolean(order && IN_WORK.includes(order.inAppStatus));

/** The order isn't the shop's any more: cancelled, given to another one, or refused. */
export const isGone = ({
  isMissed,
  shopClientRefused,
}: Pick<OrderRecord, 'isMissed' | 'shopClientRefused'>) => isMissed || shopClientRefused;

type OrderSelector<T> = (state: RootState, orderUID?: LooseOrderUID | null) => T;

/** Reads a field of an order; nothing, or what stands for it, when the order isn't loaded. */
function ofOrder<Field extends keyof OrderRecord>(
  field: Field,
): OrderSelector<OrderRecord[Field] | undefined>;
function ofOrder<Field extends keyof OrderRecord>(
  field: Field,
  missing: NonNullable<OrderRecord[Field]>,
): OrderSelector<NonNullable<OrderRecord[Field]>>;
function ofOrder(field: keyof OrderRecord, missing?: unknown): OrderSelector<unknown> {
  return (state, orderUID) => getOrder(state, orderUID)?.[field] ?? missing;
}

export const isOrderInWork: OrderSelector<boolean> = (state, orderUID) => isInWork(getOrder(state, orderUID));
export const isOrderNew: OrderSelector<boolean> = (state, orderUID) =>
  getOrder(state, orderUID)?.inAppStatus === STATUS.NEW;
export const isOrderPickup = ofOrder('isPickup');
export const isOrderCDEK = ofOrder('isCDEKOrder');
/** The order may only go with the marketplace's own courier. */
export const isQVDeliveryOnly = ofOrder('isUltraViolence');
export const getOrderQVDeliveryInfo = ofOrder('qvDelivery');
export const getOrderPickupCode = ofOrder('pickupCode');
export const getOrderMinutesToDelivery = ofOrder('minutesToDelivery', 0);
export const getOrderCustomerComment = ofOrder('customerComment', '');
export const getOrderShopComment = ofOrder('shopComment', '');
export const getOrderAmountDetailing = ofOrder('detailing');
export const getOrderDetailingTitle = ofOrder('detailingTitle');

const NO_PRODUCTS: OrderProduct[] = [];

// These keep one memo for each order, as many rows ask at once.
export const getOrderProductsAndCard = createSelector(
  ofOrder('mainProducts', NO_PRODUCTS),
  ofOrder('additionalProducts', NO_PRODUCTS),
  ofOrder('postcards', NO_PRODUCTS),
  (products, additions, postcards) => [...products, ...additions, ...postcards],
);
export const getOrderFormulaDetails = createSelector(
  getOrder,
  (order) =>
    order && {
      sum: order.sum,
      sumIncome: order.sumIncome,
      sumFormula: order.sumFormula,
      transferType: order.transferType,
      paytype: order.paytype,
    },
);

/** By what lists and counts tell the orders apart: the same until one comes, goes or moves on. */
export const getOrdersStand = createSelector(
  [getOrders, (state: RootState) => state.ordersNew.time.items, (state) => state.ordersNew.address.items],
  (orders, times, addresses) =>
    orders
      .map(({ id, inAppStatus, isUsingQvDelivery, hasUserReview }) =>
        [
          ...[id, inAppStatus, isUsingQvDelivery, hasUserReview],
          ...[times[id]?.type, times[id]?.from, addresses[id]?.address],
        ].join(),
      )
      .join(),
);

const someOrder = (test: (order: OrderRecord) => unknown) =>
  createSelector(getOrders, (orders) => orders.some((order) => Boolean(test(order))));

export const hasActiveOrders = someOrder(({ status }) => Number(status) !== SERVER_STATUS.DONE);
export const hasOrdersNextMorning = someOrder(
  (order) => isInWork(order) && order.isDeliveryTomorrow && order.isDeliveryInMorning,
);
export const hasOrdersNextNight = someOrder(
  (order) => isInWork(order) && order.isDeliveryTomorrow && order.isDeliveryInNight,
);

export const getOrdersFilterStatus = (state: RootState) => state.ordersNew.filter.status;
export const getOrdersFilterDay = (state: RootState) => state.ordersNew.filter.day;
export const getOrdersFilterImportant = (state: RootState) => state.ordersNew.filter.important;
export const getOrdersFilterSearch = (state: RootState) => state.ordersNew.filter.search;
export const getOrdersListCounters = (state: RootState) => state.ordersNew.listCounters;
/** Before the first answer nobody knows how many there are, and that isn't none. */
export const areOrdersCounted = (state: RootState) => getOrdersListCounters(state) !== NOT_COUNTED;
export const getOrderPaginationPagesCount = (state: RootState) => state.ordersNew.pages;

export const isOrdersFetching = (state: RootState) => state.ordersNew.fetchStatus.isLoading;
export const isOrderFetching = (state: RootState) => state.ordersNew.fetchOneStatus.isLoading;
export const isOrderUpdating = (state: RootState) => state.ordersNew.updateStatus.isFetching;
/** Whether any order is being read or changed. */
export const areOrdersUnderWay = (state: RootState) =>
  state.ordersNew.reading.length > 0 ||
  Object.values(state.changes).some(
    ({ workplace, mark }) =>
      workplace === getWorkplace(state) && !!(mark as { orderUID?: OrderUID } | undefined)?.orderUID,
  );
export const getOrderUpdateStatus = (state: RootState) => state.ordersNew.updateStatus;
export const getOrderPromoSubmitStatus = (state: RootState) => state.ordersNew.promo.fetchStatus.isFetching;
export const getOrderPromoSubmitError = (state: RootState) => state.ordersNew.promo.errorText;
export const getOrdersRefuseStatus = (state: RootState) => state.ordersNew.refuse.status;
/** Nothing until the server has said what refusing this very order costs. */
export const getOrderRefusePenaltyInfo = (state: RootState, orderUID?: LooseOrderUID | null) =>
  state.ordersNew.refuse.info[Number(orderUID?.id)];
export const getOrderRefusePenaltyFetchInfo = (state: RootState) =>
  state.ordersNew.refuse.infoFetchStatus.isLoading;
export const isOrderPhoneCustomerFetching = (state: RootState) =>
  state.ordersNew.fetchCustomerPhone.isLoading;
export const isOrderPhoneReceiverFetching = (state: RootState) =>
  state.ordersNew.fetchReceiverPhone.isLoading;
export const getOrderLocationListenerActiveID = (state: RootState) =>
  state.ordersNew.locationListener.activeOrderID;
export const getQvCourierLocation = (state: RootState, orderUID?: LooseOrderUID | null) => {
  const place = state.ordersNew.qvCourierLocation.data[Number(orderUID?.id)];
  return place?.comment && place.url ? place : null;
};
export const isQvCourierLocationFetching = (state: RootState) =>
  state.ordersNew.qvCourierLocation.fetchStatus.isLoading;
export const isOrderCdekTokenValid = (state: RootState) => state.ordersNew.cdekToken.isValid;
export const getOrderCurrentDateOfHints = (state: RootState) => state.ordersNew.orderIntervals.details.date;
export const getOrderDateHints = (state: RootState) => state.ordersNew.orderIntervals.details.dates;
export const getOrderDateIntervalHints = (state: RootState) =>
  state.ordersNew.orderIntervals.details.intervals;
export const getOrderDateIntervalHintsFetchStatus = (state: RootState) =>
  state.ordersNew.orderIntervals.fetchStatus.isLoading;
