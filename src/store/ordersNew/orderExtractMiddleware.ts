import { ORDERS_CLIENT_REVIEW_SUBMIT, ORDERS_FETCH_ALL, ORDERS_FETCH_ONE } from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { AppAction, Step, Turn } from '@/core/store/types';
import * as orderAddressExtractor from '@/store/ordersNew/orderAddressExtractor';
import { openOrders } from '@/store/ordersNew/openOrders';
import { ORDER_ANSWERS } from '@/store/ordersNew/orderAnswers';
import * as orderExtractor from '@/store/ordersNew/orderExtractor';
import * as orderReviewsExtractor from '@/store/ordersNew/orderReviewsExtractor';
import * as orderTimeExtractor from '@/store/ordersNew/orderTimeExtractor';
import type { ExtractedOrders, OrderRecord, RawOrder } from '@/store/ordersNew/orderTypes';
import { toBlock, toInteger } from '@/store/readRaw';

/** Where an answer holds its one changed order. */
const SINGLE_SOURCES = {
  ...Object.fromEntries(Object.entries(ORDER_ANSWERS).map(([type, source]) => [fulfilled(type), source])),
  [fulfilled(ORDERS_CLIENT_REVIEW_SUBMIT)]: (result: RawOrder) => result,
};

const LIST = fulfilled(ORDERS_FETCH_ALL);
/** Any other answer comes after a change of the order. */
const READS = [LIST, fulfilled(ORDERS_FETCH_ONE)];

/** Brings the orders of an answer into the form that the store keeps. An empty record when there are none. */
export function extractOrders(list: RawOrder[]): Partial<ExtractedOrders> {
  const extracted: ExtractedOrders = { reviews: {}, address: {}, time: {}, orders: [] };
  for (const raw of list) {
    const id = toInteger(raw?.id);
    if (!id) continue;
    const time = orderTimeExtractor.extract(raw);
    extracted.reviews[id] = orderReviewsExtractor.extract(raw);
    extracted.address[id] = orderAddressExtractor.extract(raw);
    extracted.time[id] = time;
    extracted.orders.push(orderExtractor.extract(raw, time));
  }
  return extracted.orders.length > 0 ? extracted : {};
}

/** The raw orders of an answer; nothing when the answer isn't one that brings orders. */
function findOrders(action: AppAction): RawOrder[] | undefined {
  const isList = action.type === LIST;
  if (!isList && !Object.hasOwn(SINGLE_SOURCES, action.type)) return undefined;
  const result = getResult<RawOrder>(action);
  if (!result) return undefined;
  if (isList) return Array.isArray(result.items) ? (result.items as RawOrder[]) : [];
  const order = toBlock(SINGLE_SOURCES[action.type](result));
  return toInteger(order.id) ? [order] : undefined;
}

/** Puts the held records in place of those that the answer knows only as they were. */
function keepNewer(
  extracted: Partial<ExtractedOrders>,
  held: OrderRecord[],
  isOutdated: (id: number) => boolean,
): Partial<ExtractedOrders> {
  const { orders = [] } = extracted;
  const old = new Set(orders.map(({ id }) => id).filter(isOutdated));
  if (old.size === 0) return extracted;
  const withoutOld = <T>(entries: Record<number, T> = {}) =>
    Object.fromEntries(Object.entries(entries).filter(([id]) => !old.has(Number(id))));
  return {
    reviews: withoutOld(extracted.reviews),
    address: withoutOld(extracted.address),
    time: withoutOld(extracted.time),
    orders: orders.flatMap((order) =>
      old.has(order.id) ? held.filter(({ id }) => id === order.id) : [order],
    ),
  };
}

/** A new list may lack an order that is on screen: found by a notice or a search, it belongs to another day. */
function keepOpen(extracted: Partial<ExtractedOrders>, held: OrderRecord[]): Partial<ExtractedOrders> {
  const { orders = [] } = extracted;
  const open = held.filter(({ id }) => openOrders.has(id) && !orders.some((order) => order.id === id));
  return open.length ? { ...extracted, orders: [...orders, ...open] } : extracted;
}

/**
 * Adds the records of the orders that a result carries. What was asked for before an order's last change says nothing
 * of that order any more.
 */
export function createOrderExtractMiddleware<State>(
  readOrders: (state: State) => OrderRecord[],
): Step<State> {
  /** The turn from which on the known state of an order stems. */
  const known = new Map<number, number>();

  const takeTurn = (id: number, isRead: boolean, { asked, answered }: Turn) =>
    known.set(id, isRead ? asked : answered);

  return ({ getState }) =>
    (next) =>
    (action) => {
      const raw = findOrders(action);
      if (!raw) return next(action);
      const { turn } = action;
      const isRead = READS.includes(action.type);
      let extracted = extractOrders(raw);
      const held = readOrders(getState());
      if (turn) {
        // An order that has left the store is taken as it comes.
        const isOutdated = (id: number) =>
          isRead && turn.asked < (known.get(id) ?? 0) && held.some((order) => order.id === id);
        const current = extracted.orders?.filter(({ id }) => !isOutdated(id)) ?? [];
        extracted = keepNewer(extracted, held, isOutdated);
        current.forEach(({ id }) => takeTurn(id, isRead, turn));
      }
      if (action.type === LIST) extracted = keepOpen(extracted, held);
      return next({ ...action, payload: { ...(action.payload as object), extracted } });
    };
}

/** What this step has added to an action. */
export const getExtracted = (action: AppAction): Partial<ExtractedOrders> | undefined =>
  (action.payload as { extracted?: Partial<ExtractedOrders> } | null | undefined)?.extracted;
