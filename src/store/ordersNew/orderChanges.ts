import { tellFailure } from '@/core/request/tellFailure';
import type { Outcome } from '@/core/store/types';
import { t } from '@/core/texts/i18n';
import { askUntilAnswered } from '@/store/askUntilAnswered';
import { defineChange, reasonOf, type Ending, type Request } from '@/store/changes/defineChange';
import { holds } from '@/store/changes/holds';
import { orNothing } from '@/store/changes/orNothing';
import { newInvoice } from '@/store/invoicing/newInvoice';
import { tellSeen } from '@/store/net/tellSeen';
import {
  bid,
  fetchOne,
  refuse,
  removeMissed,
  saveDelayTime,
  saveDeliveryDetails,
  type DeliveryDetails,
} from '@/store/ordersNew/orderActions';
import * as orderExtractor from '@/store/ordersNew/orderExtractor';
import * as orderTimeExtractor from '@/store/ordersNew/orderTimeExtractor';
import type { OrderAnswer } from '@/store/ordersNew/orderRequests';
import { INVOICE_BY_MARKETPLACE, SERVER_STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord, OrderUID } from '@/store/ordersNew/orderTypes';
import { updateQVDeliveryCourierTime } from '@/store/ordersNew/qvDeliveryActions';
import { getOrder, isGone, isInWork, isOrderUpdating } from '@/store/ordersNew/selectors';
import type { AppThunk, RootState } from '@/store/types';

/** What the shop does to an order that would cost it, or the customer, something when it was done twice. */
export interface OfOrder {
  orderUID: OrderUID;
}

export const ofOrder = {
  about: ({ orderUID }: OfOrder) => orderUID.id,
  read: ({ orderUID }: OfOrder) => fetchOne(orderUID),
  /** Away from the order, which one it was has to be said. */
  tell: (ending: Ending, { orderUID }: OfOrder) =>
    tellSeen(() => ending.status !== 'done' && tellFailure(`№${orderUID.id}: ${explain(ending)}`)),
};

export const explain = (ending: Ending) => reasonOf(ending) || t('common.was_error_chat_support');

export const readOrder = ({ data = {} }: OrderAnswer) =>
  orderExtractor.extract(data, orderTimeExtractor.extract(data));

interface Step extends OfOrder {
  request: Request<unknown>;
  /** What the order shows once it is done, and didn't before. */
  reached: Partial<OrderRecord>;
}

const { NEW, ACCEPTED, READY_FOR_PICKUP, IN_DELIVERY, DONE } = SERVER_STATUS;

/** How far an order has come. */
const stageOf = ({ status = NaN }: Partial<OrderRecord>) =>
  [NEW, ACCEPTED, READY_FOR_PICKUP, IN_DELIVERY, DONE].indexOf(status as typeof NEW);

/** Where an order has left a step behind, be it that a colleague took it. */
const PASSED: Partial<Record<keyof Described, number>> = {
  photoBeforeDeliveryWasSkipped: READY_FOR_PICKUP,
  courierLeft: DONE,
  isNear: DONE,
};

/** Accepted, and meanwhile sent out, is accepted. */
function hasReached(order: Described, reached: Partial<Described>, field: keyof Described): boolean {
  if (order.isMissed) return false;
  if (field === 'status') return stageOf(order) >= stageOf(reached);
  if (field === 'realStatus') return order.realStatus >= reached.realStatus!;
  const passed = PASSED[field];
  return order[field] === reached[field] || (!!passed && stageOf(order) >= stageOf({ status: passed }));
}

const describe = (order: OrderRecord) => ({
  ...order,
  isCourierAwaited: order.isUsingQvDelivery && !order.qvDelivery?.isRejected,
  searchStatus: order.qvDelivery?.orderStatus,
  isGivenUp: isGone(order),
  offer: Number(order.transferPrices.bid),
});
type Described = ReturnType<typeof describe>;

const step = {
  ...ofOrder,
  read: ({ orderUID }: OfOrder) => orNothing(fetchOne(orderUID)),
  record: (found: OrderAnswer) => describe(readOrder(found)),
  held: (state: RootState, { orderUID }: OfOrder) => {
    const order = getOrder(state, orderUID);
    return order && describe(order);
  },
  basis: [
    'status',
    'isMissed',
    'courierID',
    'isCourierAwaited',
    'searchStatus',
    'courierLeft',
  ] satisfies (keyof Described)[],
};

/** Moves an order on, or gives it to somebody. */
export const orderStep = defineChange({
  ...step,
  name: 'order step',
  mark: ({ orderUID, reached }: Step): Omit<Step, 'request'> => ({ orderUID, reached }),
  wish: ({ reached }): Partial<Described> => reached,
  isReached: hasReached,
  // Whoever doesn't take the delivery over has the marketplace search anew.
  isOnce: ({ reached }) => reached.isDeliveryByShop === false,
  send: ({ request }) => request,
  isKept: true,
  // The phone has offered what can't be done: it holds an old state.
  after:
    (ending, { orderUID }) =>
    (dispatch) =>
      void (
        ending.status === 'refused' && dispatch(askUntilAnswered(`order ${orderUID.id}`, fetchOne(orderUID)))
      ),
});

interface CourierSearch extends OfOrder {
  request: Request<unknown>;
}

/** Asks for one of the marketplace's couriers, also after nobody was found. */
export const courierSearch = defineChange({
  ...step,
  name: 'courier search',
  mark: ({ orderUID }: CourierSearch): OfOrder => ({ orderUID }),
  wish: () => ({ isCourierAwaited: true }),
  isOnce: () => true,
  send: ({ request }) => request,
});

interface Arrival extends OfOrder {
  from: string;
  to: string;
}

const describeArrival = ({ qvDelivery }: Partial<OrderRecord>) => {
  const { from, to } = qvDelivery?.courierTime ?? {};
  return { from, to };
};

/** When the marketplace's courier comes to the shop. */
export const arrivalTime = defineChange({
  ...ofOrder,
  name: 'courier arrival',
  record: (found: OrderAnswer) => describeArrival(readOrder(found)),
  held: (state, { orderUID }) => describeArrival(getOrder(state, orderUID) ?? {}),
  wish: ({ from, to }: Arrival) => ({ from, to }),
  send: (arrival) => updateQVDeliveryCourierTime(arrival),
});

interface Delay extends OfOrder {
  minutes: number;
}

/** Whether nobody waits for the message any more: the customer has been told, or the order is over. */
export const isDelaySettled = (order?: OrderRecord) => !!order && (order.usedDelayNotif || !isInWork(order));

/** Tells the customer that the order will be late, by a text message. */
export const delayMessage = defineChange({
  ...ofOrder,
  name: 'delay message',
  note: (found: OrderAnswer) => readOrder(found).usedDelayNotif,
  find: (found, _sent, before) => !before && readOrder(found).usedDelayNotif,
  // It was read right before. Where a colleague was quicker, the customer gets no second message, nor one after the order.
  send:
    ({ orderUID, minutes }: Delay): AppThunk<Promise<Outcome | undefined>> =>
    async (dispatch, getState) =>
      isDelaySettled(getOrder(getState(), orderUID)) ? undefined : dispatch(saveDelayTime(orderUID, minutes)),
  // Then the order says so.
  tell:
    (ending, delay): AppThunk =>
    (dispatch, getState) =>
      void (isDelaySettled(getOrder(getState(), delay.orderUID)) || dispatch(ofOrder.tell(ending, delay))),
});

interface Refusal extends OfOrder {
  reason: number;
  comment: string;
  clientComment: string;
}

export const orderRefusal = defineChange({
  ...step,
  name: 'order refusal',
  wish: () => ({ isGivenUp: true }),
  isOnce: () => true,
  send: ({ orderUID, reason, comment, clientComment }: Refusal) =>
    refuse(orderUID, reason, comment, clientComment),
});

/** Takes an order that the shop has lost off its lists. */
export const missedDeletion = defineChange({
  ...ofOrder,
  name: 'missed order deletion',
  read: step.read,
  record: (found: OrderAnswer) => ({ isThere: !!readOrder(found).id }),
  // Whoever deletes it has it before their eyes.
  held: () => ({ isThere: true }),
  wish: (_order: OfOrder) => ({ isThere: false }),
  send: ({ orderUID }) => removeMissed(orderUID),
});

interface Offer extends OfOrder {
  price: string;
  currency: string;
}

export const orderOffer = defineChange({
  ...step,
  name: 'order offer',
  wish: ({ price }: Offer) => ({ offer: Number(price) }),
  send: ({ orderUID, price, currency }) => bid(orderUID, price, currency),
});

interface Delivery extends OfOrder {
  /** What was touched. */
  delivery: DeliveryDetails;
}

const COMMENTS = ['addressDetails', 'shopComment', 'customerComment'] as const;

type DeliveryRecord = DeliveryDetails & Pick<OrderRecord, 'cityID'>;

/** Where and when the order is delivered: a courier goes where the app says. The comments are always sent together. */
export const orderDelivery = defineChange({
  name: 'order delivery',
  about: ofOrder.about,
  read: ofOrder.read,
  record: (found: OrderAnswer) => {
    const { dt_from: from, dt_to: to, plain_address: address } = found.data ?? {};
    const order = readOrder(found);
    const comments = Object.fromEntries(COMMENTS.map((name) => [name, order[name] ?? '']));
    return { ...comments, address, cityID: order.cityID, time: { from, to } } as DeliveryRecord;
  },
  wish: ({ delivery: { time, address = '', details, ...comments } }: Delivery): DeliveryRecord => ({
    ...comments,
    ...(details?.is_valid && { address: address.trim() }),
    ...(details?.is_valid && details.city_id && { cityID: details.city_id }),
    ...(time?.valid && { time: { from: time.from, to: time.to } }),
  }),
  isReached(held, wish, field) {
    // The marketplace names the city, too: before the street, and by its number, which not every order has.
    if (field === 'address') return `, ${String(held.address).trim()},`.includes(`, ${wish.address},`);
    return (field === 'cityID' && held.cityID === undefined) || holds(held[field], wish[field]);
  },
  send: ({ orderUID, delivery }, { addressDetails, shopComment, customerComment }) =>
    saveDeliveryDetails(orderUID, { ...delivery, addressDetails, shopComment, customerComment }),
});

interface Invoice extends OfOrder {
  sum: string;
  currency: string;
  comment: string;
  name: string;
}

const countInvoices = (found: OrderAnswer, sum: string) =>
  readOrder(found).invoices?.filter(
    (invoice) => invoice.type !== INVOICE_BY_MARKETPLACE && Number(invoice.sum) === Number(sum),
  ).length ?? 0;

/** Asks the customer to pay more. */
export const orderInvoice = defineChange({
  ...ofOrder,
  name: 'order invoice',
  send: ({ orderUID, sum, currency, comment, name }: Invoice) =>
    newInvoice(orderUID, sum, currency, comment, name),
  mark: ({ orderUID, sum }): OfOrder & { sum: string } => ({ orderUID, sum }),
  note: (found: OrderAnswer, { sum }) => countInvoices(found, sum),
  find: (found, { sum }, before) => countInvoices(found, sum) > before,
});

/** Whether something about the order is being sent. What goes out for another one, a photo say, is nothing to wait for. */
export const isOrderChanging = (state: RootState, id: number) =>
  isOrderUpdating(state) &&
  Object.values(state.changes).some(
    ({ mark }) => (mark as Partial<OfOrder> | undefined)?.orderUID?.id === id,
  );
