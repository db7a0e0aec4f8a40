import { combineReducers } from '@/core/store/combineReducers';
import {
  AUTH_CHECK,
  AUTH_LOGIN,
  ORDERS_AVAILABLE_INTERVALS_RESET,
  ORDERS_CLIENT_REVIEW_SUBMIT,
  ORDERS_FETCH_ALL,
  ORDERS_FETCH_ONE,
  ORDERS_FILTER_DAY,
  ORDERS_FILTER_IMPORTANT,
  ORDERS_FILTER_STATUS,
  ORDERS_SEARCH,
  ORDER_LOCATION_OFF,
  ORDER_LOCATION_ON,
} from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  fulfilled,
  pending,
  type HandlerTable,
  on,
  onAsked,
  onDone,
  onFailed,
} from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import { ofBranch } from '@/core/store/slice';
import { layEntries } from '@/core/answers/lay';
import { items } from '@/store/ordersNew/itemsReducer';
import { ORDER_ANSWERS } from '@/store/ordersNew/orderAnswers';
import { IMPORTANT_DAY, NOT_COUNTED, WRONG_CDEK_KEY } from '@/store/ordersNew/orderConstants';
import { getExtracted } from '@/store/ordersNew/orderExtractMiddleware';
import {
  changedCode,
  courierArrival,
  courierPlace,
  customerPhone,
  deliveryDetails,
  deliveryIntervals,
  nearNotice,
  newCode,
  orderDetails,
  ordersPage,
  photoUpload,
  priceOffer,
  promo,
  receiverPhone,
  refusal,
  refusePenalty,
  reviewAnswer,
  selfDelivery,
  shopLandmark,
  skippedPhoto,
  statusChange,
  type AvailableIntervals,
  type CourierPlace,
  type OrdersCounters,
  type RefusePenalty,
} from '@/store/ordersNew/orderRequests';
import type {
  OrderUID,
  ExtractedOrders,
  LooseOrderUID,
  OrderAddress,
  OrderReview,
  OrderTime,
} from '@/store/ordersNew/orderTypes';

/** What the orders list shows. */
export interface OrdersFilter {
  /** 0 all, 1 new, 2 accepted, 3 assembled, 4 delivery, 5 completed. */
  status: number;
  /** -1 important, 0 all, 1 today, 2 tomorrow. */
  day: number;
  /** A sub-filter of the important orders; empty on the other days. */
  important: string;
  search: string;
}

const NO_FILTER: OrdersFilter = { status: 0, day: 1, important: '', search: '' };

const filter = createReducer<OrdersFilter>(NO_FILTER, {
  [ORDERS_SEARCH]: (_state, { payload }) => ({ ...NO_FILTER, day: 0, search: payload as string }),
  [ORDERS_FILTER_STATUS]: (state, { payload }) => ({ ...state, status: payload as number }),
  [ORDERS_FILTER_DAY]: (state, { payload }) => {
    const day = payload as number;
    const isAcross = day !== state.day && (day === IMPORTANT_DAY || state.day === IMPORTANT_DAY);
    if (!isAcross) return { ...state, day };
    return { ...NO_FILTER, day, important: day === IMPORTANT_DAY ? 'important' : '' };
  },
  [ORDERS_FILTER_IMPORTANT]: (state, { payload }) => ({ ...state, important: payload as string }),
});

/** The id stands on the action itself. */
const nameFollowed = (action: AppAction) => (action as AppAction & { orderID?: number }).orderID;

/** The training order is read without naming it. */
const nameRead = ({ orderUID }: { orderUID?: LooseOrderUID }) => String(orderUID?.id);

const withoutOne = (ids: string[], id: string) => {
  const at = ids.indexOf(id);
  return ids.filter((_, index) => index !== at);
};

type PerOrder<T> = Record<number, T>;

/** Keeps what every answer says of its orders beside what is known of the others. */
const takeEntries = <T extends object>(key: 'time' | 'address' | 'reviews'): HandlerTable<PerOrder<T>> =>
  fulfilled(
    [ORDERS_FETCH_ALL, ORDERS_CLIENT_REVIEW_SUBMIT, ...Object.keys(ORDER_ANSWERS)],
    (state: PerOrder<T>, action) =>
      layEntries(
        state,
        (getExtracted(action) as Record<keyof ExtractedOrders, PerOrder<T>> | undefined)?.[key],
      ),
  );

const NO_INTERVALS: AvailableIntervals = { date: '', dates: [], intervals: [] };

/** Puts what an answer says of one order beside what is known of the others. */
const putOfOrder = <T>(state: PerOrder<T>, { id }: OrderUID, value: T): PerOrder<T> =>
  id ? { ...state, [id]: value } : state;

/** Everything known of the shop's orders. The sub-slices whose order ids are keys hold integers. */
const reducer = combineReducers({
  /** Whether the shop's key for the postal service was accepted at the last status change. */
  cdekToken: createReducer<{ isValid: boolean }>(
    { isValid: true },
    onAsked(statusChange, () => ({ isValid: true })),
    onFailed(statusChange, (state, error) =>
      Number(error?.code) === WRONG_CDEK_KEY ? { isValid: false } : state,
    ),
  ),
  address: combineReducers({
    items: createReducer<PerOrder<OrderAddress>>({}, takeEntries('address')),
  }),
  /** Also while a session is being opened: the list follows at once. */
  fetchStatus: createFetchingReducer([ordersPage, AUTH_CHECK, AUTH_LOGIN]),
  fetchOneStatus: createFetchingReducer(orderDetails),
  fetchReceiverPhone: createFetchingReducer(receiverPhone),
  fetchCustomerPhone: createFetchingReducer(customerPhone),
  filter,
  /** Where the marketplace's courier is, by order. */
  qvCourierLocation: combineReducers({
    fetchStatus: createFetchingReducer(courierPlace),
    data: createReducer<PerOrder<CourierPlace>>(
      {},
      on(courierPlace, (state, { comment, url }, { orderUID }) =>
        putOfOrder(state, orderUID, { comment, url }),
      ),
    ),
  }),
  items,
  listCounters: createReducer<OrdersCounters>(
    NOT_COUNTED,
    // An answer without counts leaves them unknown, which isn't none.
    on(ordersPage, (state, { total = {} }) => (Object.keys(total).length ? { ...state, ...total } : state)),
  ),
  locationListener: combineReducers({
    /** The order whose positions are reported. */
    activeOrderID: createReducer<number | null>(null, {
      [ORDER_LOCATION_ON]: (_state, action) => nameFollowed(action) || null,
      [ORDER_LOCATION_OFF]: (state, action) => (state === (nameFollowed(action) ?? state) ? null : state),
    }),
  }),
  /** What the server offers for a new delivery time. */
  orderIntervals: combineReducers({
    fetchStatus: createFetchingReducer(deliveryIntervals),
    details: createReducer<AvailableIntervals>(
      NO_INTERVALS,
      on(deliveryIntervals, (_state, found, { date = '' }) => ({ ...found, date })),
      { [ORDERS_AVAILABLE_INTERVALS_RESET]: () => NO_INTERVALS },
    ),
  }),
  pages: createReducer<number>(
    1,
    onAsked(ordersPage, (state, { page, isRenewal }) => (page === 1 && !isRenewal ? 1 : state)),
    on(ordersPage, (_state, { pages }) => pages || 1),
  ),
  promo: combineReducers({
    fetchStatus: createSubmitReducer(promo),
    errorText: createReducer<string>(
      '',
      onAsked(promo, () => ''),
      onFailed(promo, (state, error) => error?.msg || state),
    ),
  }),
  /** The orders whose details are on their way, each as often as it was asked for. */
  reading: createReducer<string[]>(
    [],
    onAsked(orderDetails, (ids, meta) => [...ids, nameRead(meta)]),
    onDone(orderDetails, (ids, meta) => withoutOne(ids, nameRead(meta))),
    onFailed(orderDetails, (ids, _error, meta) => withoutOne(ids, nameRead(meta))),
  ),
  refuse: combineReducers({
    status: createSubmitReducer(refusal, {}, pending(ORDERS_FETCH_ONE)),
    /** By order, so that no order ever shows the penalty of another one. */
    info: createReducer<PerOrder<RefusePenalty>>(
      {},
      on(refusePenalty, (state, { penalty, link }, { orderUID }) =>
        putOfOrder(state, orderUID, { penalty, link }),
      ),
    ),
    infoFetchStatus: createFetchingReducer(refusePenalty),
  }),
  reviews: combineReducers({
    items: createReducer<PerOrder<OrderReview[]>>(
      {},
      takeEntries('reviews'),
      onDone(reviewAnswer, (state, { orderUID, reviewID, answer }) => {
        const reviews = state[orderUID.id];
        return reviews?.some(({ id }) => id === reviewID)
          ? putOfOrder(
              state,
              orderUID,
              reviews.map((review) => (review.id === reviewID ? { ...review, answer } : review)),
            )
          : state;
      }),
    ),
  }),
  time: combineReducers({
    items: createReducer<PerOrder<OrderTime>>({}, takeEntries('time')),
  }),
  /** One for every change of an order: while one runs, every button of the order waits. */
  updateStatus: createSubmitReducer([
    deliveryDetails,
    statusChange,
    nearNotice,
    skippedPhoto,
    priceOffer,
    refusal,
    photoUpload,
    shopLandmark,
    courierArrival,
    newCode,
    changedCode,
    selfDelivery,
  ]),
});

export const ordersNew = ofBranch(reducer);
