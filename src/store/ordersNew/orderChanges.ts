import { defineChange, type Request } from '@/store/changes/defineChange';
import { holds } from '@/store/changes/holds';
import { orNothing } from '@/store/changes/orNothing';
import { newInvoice } from '@/store/invoicing/newInvoice';
import {
  bid,
  describeDelivery,
  fetchOne,
  refuse,
  saveDeliveryDetails,
  type DeliveryDetails,
} from '@/store/ordersNew/orderActions';
import * as orderExtractor from '@/store/ordersNew/orderExtractor';
import * as orderTimeExtractor from '@/store/ordersNew/orderTimeExtractor';
import type { OrderAnswer } from '@/store/ordersNew/orderRequests';
import { SERVER_STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord, OrderUID } from '@/store/ordersNew/orderTypes';
import { getOrder } from '@/store/ordersNew/selectors';

/** What the shop does to an order that would cost it, or the customer, something when it was done twice. */
export interface OfOrder {
  orderUID: OrderUID;
}

export const ofOrder = {
  about: ({ orderUID }: OfOrder) => orderUID.id,
  read: ({ orderUID }: OfOrder) => fetchOne(orderUID),
};

export const readOrder = ({ data = {} }: OrderAnswer) =>
  orderExtractor.extract(data, orderTimeExtractor.extract(data));

interface Step extends OfOrder {
  request: Request<unknown>;
  /** What the order shows once it is done, and didn't before. */
  reached: Partial<OrderRecord>;
}

/** The order may have gone to another shop meanwhile. */
const readIfOurs = ({ orderUID }: OfOrder) => orNothing(fetchOne(orderUID));

const { NEW, ACCEPTED, READY_FOR_PICKUP, IN_DELIVERY, DONE } = SERVER_STATUS;

/** How far an order has come. */
const stageOf = ({ status = NaN }: Partial<OrderRecord>) =>
  [NEW, ACCEPTED, READY_FOR_PICKUP, IN_DELIVERY, DONE].indexOf(status as typeof NEW);

/** Where an order has left a step behind, be it that a colleague took it. */
const PASSED: Partial<Record<keyof OrderRecord, number>> = {
  photoBeforeDeliveryWasSkipped: READY_FOR_PICKUP,
  courierLeft: DONE,
  isNear: DONE,
};

/** Accepted, and meanwhile sent out, is accepted. */
function hasReached(order: OrderRecord, reached: Partial<OrderRecord>, field: keyof OrderRecord): boolean {
  if (order.isMissed) return false;
  if (field === 'status') return stageOf(order) >= stageOf(reached);
  if (field === 'realStatus') return order.realStatus >= reached.realStatus!;
  const passed = PASSED[field];
  return order[field] === reached[field] || (!!passed && stageOf(order) >= stageOf({ status: passed }));
}

/** Moves an order on, or gives it to somebody. */
export const orderStep = defineChange({
  name: 'order step',
  about: ofOrder.about,
  read: readIfOurs,
  record: readOrder,
  held: (state, { orderUID }) => getOrder(state, orderUID),
  mark: ({ orderUID, reached }: Step): Omit<Step, 'request'> => ({ orderUID, reached }),
  wish: ({ reached }) => reached,
  isReached: hasReached,
  basis: ['status', 'isMissed'],
  send: ({ request }) => request,
});

interface Delivery extends OfOrder {
  delivery: DeliveryDetails;
}

/** Where and when the order is delivered: a courier goes where the app says. */
export const orderDelivery = defineChange({
  ...ofOrder,
  name: 'order delivery',
  send: ({ orderUID, delivery }: Delivery) => saveDeliveryDetails(orderUID, delivery),
  mark: (sent): Delivery => sent,
  find: ({ data = {} }: OrderAnswer, { delivery }) => {
    const { address = '', city_id: _city, lat: _lat, lng: _lng, ...others } = describeDelivery(delivery);
    // The marketplace names the city, too.
    return String(data.plain_address).includes(address) && holds(data, others);
  },
});

interface CourierSearch extends OfOrder {
  request: Request<unknown>;
}

/** Asks for one of the marketplace's couriers, also after nobody was found. */
export const courierSearch = defineChange({
  ...ofOrder,
  name: 'courier search',
  read: readIfOurs,
  send: ({ request }: CourierSearch) => request,
  mark: ({ orderUID }): OfOrder => ({ orderUID }),
  find: (found: OrderAnswer) => {
    const { isUsingQvDelivery, qvDelivery } = readOrder(found);
    return isUsingQvDelivery && !qvDelivery?.isRejected;
  },
});

interface Refusal extends OfOrder {
  reason: number;
  comment: string;
  clientComment: string;
}

export const orderRefusal = defineChange({
  ...ofOrder,
  name: 'order refusal',
  send: ({ orderUID, reason, comment, clientComment }: Refusal) =>
    refuse(orderUID, reason, comment, clientComment),
  mark: ({ orderUID }): OfOrder => ({ orderUID }),
  find: (found: OrderAnswer) => {
    const { isMissed, shopClientRefused } = readOrder(found);
    return isMissed || shopClientRefused;
  },
});

interface Offer extends OfOrder {
  price: string;
  currency: string;
}

export const orderOffer = defineChange({
  ...ofOrder,
  name: 'order offer',
  send: ({ orderUID, price, currency }: Offer) => bid(orderUID, price, currency),
  mark: ({ orderUID, price }): OfOrder & { price: string } => ({ orderUID, price }),
  find: (found: OrderAnswer, { price }) => Number(readOrder(found).transferPrices.bid) === Number(price),
});

interface Invoice extends OfOrder {
  sum: string;
  currency: string;
  comment: string;
  name: string;
}

const countInvoices = (found: OrderAnswer, sum: string) =>
  readOrder(found).invoices?.filter((invoice) => Number(invoice.sum) === Number(sum)).length ?? 0;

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
