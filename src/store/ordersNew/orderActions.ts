import {
  ORDERS_AVAILABLE_INTERVALS_RESET,
  ORDERS_FETCH_ONE,
  ORDERS_REMOVE,
  ORDERS_STATUS_SAVE,
} from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import { didSucceed, type ApiAnswer } from '@/core/request/envelope';
import {
  changedCode,
  delayNotice,
  deliveryDetails,
  missedRemoval,
  nearNotice,
  newCode,
  priceOffer,
  promo,
  refusal,
  skippedPhoto,
  statusChange,
} from '@/store/ordersNew/orderRequests';
import type { AppAction, Outcome, PromiseAction } from '@/core/store/types';
import { askUntilAnswered } from '@/store/askUntilAnswered';
import { fetchDirectly, fetchPages } from '@/store/fetchDirectly';
import { getGeoLocation } from '@/store/geo/selectors';
import { orderIDs } from '@/store/ordersNew/orderAnswers';
import { openForOrder } from '@/store/ordersNew/openForOrder';
import { openOrders } from '@/store/ordersNew/openOrders';
import { getFakeOrder } from '@/store/ordersNew/fakeOrder';
import { CDEK_STATUS, FAKE_ORDER_TYPE, SERVER_STATUS } from '@/store/ordersNew/orderConstants';
import { getApiUrl, isNew } from '@/store/ordersNew/orderExtractor';
import {
  deliveryIntervals,
  orderDetails,
  ordersPage,
  refusePenalty,
  type OrderAnswer,
  type OrdersAnswer,
} from '@/store/ordersNew/orderRequests';
import type { LooseOrderUID, OrderUID, RawOrder } from '@/store/ordersNew/orderTypes';
import { getOrder, getOrders } from '@/store/ordersNew/selectors';
import type { AppThunk, RootState } from '@/store/types';
import { hasLeft } from '@/store/workplace/selectors';

type Answered<T = unknown> = Promise<Outcome<T> | undefined>;

const withOrder = (orderUID: OrderUID, path: string, name = 'order') =>
  getApiUrl(orderUID, `${path}?${encodeForm({ [name]: orderUID.id })}`);

const reference = ({ id, type }: OrderUID) => ({ order: id, order_type: type });

/** The device's last position for a body; nothing before the first one. */
function getCoords(state: RootState) {
  const place = getGeoLocation(state);
  return place?.latitude && place.longitude ? { coords: { lat: place.latitude, lng: place.longitude } } : {};
}

const isTraining = ({ type }: LooseOrderUID) => type === FAKE_ORDER_TYPE;

/** Answers in the server's place, so that the training order takes the road of every other one. */
const answerTraining = (type: string, change: RawOrder = {}): PromiseAction<ApiAnswer<OrderAnswer>> => ({
  type,
  payload: Promise.resolve({
    data: { result: { data: { ...getFakeOrder(), ...change } }, status: 1 },
    config: {},
  }),
});

export const saveStatus = (orderUID: OrderUID, fields: Record<string, unknown>) =>
  statusChange({ endpoint: withOrder(orderUID, 'updateStatus/'), data: encodeForm(fields) });

/** Takes a new order. */
export const accept =
  (orderUID: OrderUID): AppThunk<Answered<OrderAnswer>> =>
  (dispatch, getState) =>
    isTraining(orderUID)
      ? dispatch(answerTraining(ORDERS_STATUS_SAVE, { status: SERVER_STATUS.ACCEPTED }))
      : dispatch(saveStatus(orderUID, { status: SERVER_STATUS.ACCEPTED, ...reference(orderUID) }));

/** The signed-in user delivers. */
export const deliveryCurrent =
  (orderUID: OrderUID, deliverytype = 2): AppThunk<Answered<OrderAnswer>> =>
  (dispatch, getState) =>
    isTraining(orderUID)
      ? dispatch(answerTraining(ORDERS_STATUS_SAVE, { status: SERVER_STATUS.IN_DELIVERY, deliverytype }))
      : dispatch(
          saveStatus(orderUID, { status: SERVER_STATUS.IN_DELIVERY, deliverytype, ...reference(orderUID) }),
        );

/** The customer may come for the order. */
export const deliveryPickupReady = (orderUID: OrderUID) =>
  saveStatus(orderUID, { status: SERVER_STATUS.READY_FOR_PICKUP, deliverytype: 4, ...reference(orderUID) });

/** Receipt type 0: handed to the recipient, 1: to someone else, whom the details describe. */
export const finish = (orderUID: OrderUID, receiptType: 0 | 1, details = '') =>
  saveStatus(orderUID, {
    status: SERVER_STATUS.DONE,
    receipt_type: receiptType,
    ...reference(orderUID),
    delivery_details: details || undefined,
  });

export const cdekOrderReady = (orderUID: OrderUID) =>
  saveStatus(orderUID, {
    status: SERVER_STATUS.ACCEPTED,
    ...reference(orderUID),
    real_status: CDEK_STATUS.PACKED,
  });

export const cdekOrderStartDelivery = (orderUID: OrderUID) =>
  saveStatus(orderUID, {
    status: SERVER_STATUS.IN_DELIVERY,
    ...reference(orderUID),
    real_status: CDEK_STATUS.POST_DELIVERY,
  });

/** The shop's own courier sets off. The type says how. */
export const startDelivery =
  (orderUID: OrderUID, transportType: number): AppThunk<Answered<OrderAnswer>> =>
  (dispatch, getState) => {
    const query = encodeForm({ id: orderUID.id, type: transportType });
    return dispatch(
      statusChange({
        endpoint: getApiUrl(orderUID, `courierLeft/?${query}`),
        data: encodeForm({
          ...reference(orderUID),
          type: transportType,
          courier_left: 1,
          ...getCoords(getState()),
        }),
      }),
    );
  };

/** What a list asks for; a filter stands in place of day, status and search. */
const describeList = (day = 0, status = 0, search = '', filter = ''): Record<string, string | number> =>
  filter ? { filter } : { day, status, search };

/** Asks for a page of the orders list. */
export const fetchAll =
  (page = 1, ...list: Parameters<typeof describeList>): AppThunk<Answered<OrdersAnswer>> =>
  (dispatch) => {
    const endpoint = `order/?${encodeForm({ page, ...describeList(...list) })}`;
    return dispatch(ordersPage({ endpoint, method: 'get', allowMultiple: true }, { page }));
  };

/**
 * Reads so many pages of a list anew. What is shown stays until the answer is there, and the orders that are named here
 * for as long as they are new.
 */
export const renewAll =
  (
    pages: number,
    staying: number[],
    ...list: Parameters<typeof describeList>
  ): AppThunk<Answered<OrdersAnswer>> =>
  async (dispatch, getState) => {
    const read = (page: number) =>
      fetchDirectly<OrdersAnswer>(getState(), 'order/', { page, ...describeList(...list) });
    const outcome = await dispatch(
      ordersPage.during(fetchPages(pages, read), { page: 1, isRenewal: true, staying }),
    );
    if (!didSucceed(outcome)) return outcome;
    const listed = orderIDs(outcome?.value?.data.result?.items);
    for (const { id, uid } of getOrders(getState()).filter(isNew)) {
      if (!listed.includes(id)) void dispatch(lookAfterNew(uid));
    }
    return outcome;
  };

/** Before a second look at an order that the marketplace doesn't show. */
const PAUSE = 5000;

/**
 * A new order stays although the list doesn't name it: whether it is new any more, only a look of its own tells. It is
 * another shop's when that is refused, and again later: one refusal may only mean "not now".
 */
const lookAfterNew =
  (orderUID: OrderUID): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const began = getState();
    const isStillNew = () => !hasLeft(began, getState()) && isNew(getOrder(getState(), orderUID));
    const isRefused = async () => {
      const outcome = await dispatch(askUntilAnswered(`order ${orderUID.id}`, fetchOne(orderUID)));
      return !!outcome && !didSucceed(outcome);
    };
    if (!(await isRefused())) return;
    // However soon somebody asks for another look elsewhere.
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    if (!isStillNew() || !(await isRefused())) return;
    if (isStillNew() && !openOrders.has(orderUID.id)) dispatch(remove(orderUID));
  };

/** Brings an order up to date. A forced one is new and goes to the top of the list. */
export const fetchOne =
  (orderUID: LooseOrderUID, forceOrder = false): AppThunk<Answered<OrderAnswer>> =>
  async (dispatch, getState) => {
    if (!orderUID?.id) return undefined;
    if (isTraining(orderUID)) return dispatch(answerTraining(ORDERS_FETCH_ONE));
    const type = orderUID.type ?? getOrder(getState(), orderUID)?.type ?? '';
    const endpoint = `order/details/?${encodeForm({ order: orderUID.id, order_type: type })}`;
    return dispatch(orderDetails({ endpoint, method: 'get' }, { orderUID, forceOrder }));
  };

const announced = new Set<number>();

/** Fetches an order and tells the user of it, once. Of one that a list has brought before, only while it is still new. */
export const fetchOneAndNotify =
  ({ functionName, ...orderUID }: OrderUID & { functionName: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { id } = orderUID;
    const isUnknown = !getOrder(getState(), orderUID);
    // One that was withdrawn may be offered again.
    if (isUnknown) announced.delete(id);
    if (!id || announced.has(id)) return;
    const outcome = await dispatch(askUntilAnswered(`new order ${id}`, fetchOne(orderUID, true)));
    const isDue = isUnknown ? didSucceed(outcome) : isNew(getOrder(getState(), orderUID));
    if (!isDue || announced.has(id)) return;
    announced.add(id);
    openForOrder(orderUID, `${functionName} => fetchOneAndNotify`);
  };

export const remove =
  (orderUID: OrderUID): AppThunk<AppAction> =>
  (dispatch) =>
    dispatch({
      type: ORDERS_REMOVE,
      payload: orderUID,
      news: { of: 'order', ids: () => [orderUID.id], isGone: true },
    });

/** Hides an order that went by. It leaves the list with the next fetch. */
export const removeMissed = (orderUID: OrderUID) =>
  missedRemoval(
    { endpoint: withOrder(orderUID, 'hideMissed/'), data: encodeForm({ order: orderUID.id }) },
    { orderUID },
  );

/** Leaves out the photo before delivery. */
export const skip = (orderUID: OrderUID) =>
  skippedPhoto({ endpoint: withOrder(orderUID, 'skippedStatus/'), data: encodeForm(reference(orderUID)) });

/** Reason 1: no flowers, 6: another one, which the comment describes. */
export const refuse = (orderUID: OrderUID, reason = 0, comment = '', clientComment = '') =>
  refusal({
    endpoint: withOrder(orderUID, 'reject/'),
    data: encodeForm({ ...reference(orderUID), refuse: reason, comment, comment_client: clientComment }),
  });

/** Offers a price for an order that shops compete for. */
export const bid = (orderUID: OrderUID, price: number | string = 0, currency = '') =>
  priceOffer({ endpoint: `${withOrder(orderUID, 'bid/')}&bid=1`, data: encodeForm({ price, currency }) });

export interface DeliveryDetails {
  time?: { from?: number | string; to?: number | string; valid?: boolean } | null;
  address?: string;
  /** Where the chosen suggestion is. */
  details?: {
    is_valid?: boolean;
    city_id?: number | string;
    location?: { lat: number | string; lng: number | string };
  } | null;
  addressDetails?: string;
  shopComment?: string;
  customerComment?: string;
}

/** As the marketplace names them. Time and address go out only when the user chose them anew. */
const describeDelivery = ({
  time,
  address = '',
  details,
  addressDetails,
  shopComment,
  customerComment,
}: DeliveryDetails) => ({
  ...(time?.from && time.to && time.valid && { dt_from: time.from, dt_to: time.to }),
  ...(details?.is_valid && {
    address: address.trim(),
    city_id: details.city_id,
    lat: details.location?.lat,
    lng: details.location?.lng,
  }),
  address_details: addressDetails || '',
  info: shopComment || '',
  shop_additional_info: customerComment || '',
});

export const saveDeliveryDetails = (orderUID: OrderUID, delivery: DeliveryDetails) =>
  deliveryDetails({
    endpoint: withOrder(orderUID, 'updateTimeAddress/'),
    data: encodeForm({ ...describeDelivery(delivery), ...reference(orderUID) }),
  });

/** Tells the recipient that the courier is near. */
export const noticeNear =
  (orderUID: OrderUID): AppThunk<Answered<OrderAnswer>> =>
  (dispatch, getState) => {
    return dispatch(
      nearNotice({ endpoint: withOrder(orderUID, 'noticeNear/'), data: encodeForm(getCoords(getState())) }),
    );
  };

/** In minutes. */
export const saveDelayTime = (orderUID: OrderUID, delay = 0) =>
  delayNotice({
    endpoint: withOrder(orderUID, 'executionDelay/'),
    data: encodeForm({ order_id: orderUID.id, delay }),
  });

/** Gives the customer a promo code. */
export const sendPromo = (orderUID: OrderUID, value: number | string, currency: string) =>
  promo({
    endpoint: getApiUrl(orderUID, 'sendPromo/'),
    data: encodeForm({ value, currency, order: orderUID.id }),
  });

export const fetchOrderAvailableIntervals = (orderUID: OrderUID, date: string, address = '') =>
  deliveryIntervals(
    { endpoint: `${withOrder(orderUID, 'deliveryIntervals/', 'order_id')}&${encodeForm({ date, address })}` },
    { date },
  );

export const resetOrderAvailableIntervals = () => ({ type: ORDERS_AVAILABLE_INTERVALS_RESET });

export const fetchOrderRefusePenaltyInfo = (orderUID: OrderUID) =>
  refusePenalty({ endpoint: withOrder(orderUID, 'refuseInfo/', 'order_id') }, { orderUID });

/** Stores the scanned marking code of one unit. */
export const addProductQR = (orderUID: OrderUID, orderItemID: number, code: string) =>
  newCode(
    { endpoint: 'nomenclature/storeCode/', data: encodeForm({ order_item_id: orderItemID, code }) },
    { order_item_id: orderItemID, orderUID, code },
  );

export const editProductQR = (orderUID: OrderUID, orderItemID: number, codeID: number, code: string) =>
  changedCode(
    { endpoint: 'nomenclature/updateCode/', data: encodeForm({ id: codeID, code }) },
    { order_item_id: orderItemID, orderUID, codeID, code },
  );
