import { leadingInteger, untouched } from '@/core/answers/readers';
import { ORDERS_CLIENT_REVIEW_SUBMIT, ORDERS_FETCH_ALL } from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { AppAction, Step } from '@/core/store/types';
import { extractOrders, type Extractions } from '@/store/ordersNew/extractOrders';
import { openOrders } from '@/store/ordersNew/openOrders';
import { ORDER_ANSWERS } from '@/store/ordersNew/orderAnswers';
import { isNew } from '@/store/ordersNew/orderExtractor';
import type { ExtractedOrders, OrderRecord, RawOrder } from '@/store/ordersNew/orderTypes';

/** Where an answer holds its one changed order. */
const SINGLE_SOURCES = {
  ...Object.fromEntries(Object.entries(ORDER_ANSWERS).map(([type, source]) => [fulfilled(type), source])),
  [fulfilled(ORDERS_CLIENT_REVIEW_SUBMIT)]: (result: RawOrder) => result,
};

const LIST = fulfilled(ORDERS_FETCH_ALL);

/** The raw orders of an answer; nothing when the answer isn't one that brings orders. */
function findOrders(action: AppAction): RawOrder[] | undefined {
  const isList = action.type === LIST;
  if (!isList && !Object.hasOwn(SINGLE_SOURCES, action.type)) return undefined;
  const result = getResult<RawOrder>(action);
  if (!result) return undefined;
  if (isList) return (result.items as RawOrder[] | undefined) ?? [];
  const order = untouched(SINGLE_SOURCES[action.type](result));
  return order && leadingInteger(order.id) ? [order] : undefined;
}

/** Puts the held records, if there are any, in place of those that the answer knows only as they were. */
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

/**
 * A list may lack an order that has to stay: one on screen, and a new one that was heard of after the list was asked for
 * or that a list read anew by itself names as `staying`. Found by a notice or a search, it may belong to another day.
 */
function keepUnlisted(
  extracted: Partial<ExtractedOrders>,
  held: OrderRecord[],
  { turn, meta }: AppAction,
): Partial<ExtractedOrders> {
  const { orders = [] } = extracted;
  const { staying = [] } = (meta ?? {}) as { staying?: number[] };
  const kept = held.filter(
    (one) =>
      (openOrders.has(one.id) || (isNew(one) && (turn?.isOvertaken?.(one.id) || staying.includes(one.id)))) &&
      !orders.some(({ id }) => id === one.id),
  );
  if (kept.length === 0) return extracted;
  return { ...extracted, orders: [...kept.filter(isNew), ...orders, ...kept.filter((one) => !isNew(one))] };
}

/** What is no longer on the list is read anew when it comes back. */
function forgetOthers(extractions: Extractions, orders: OrderRecord[] = []) {
  const listed = new Set(orders.map(({ id }) => id));
  for (const id of extractions.keys()) if (!listed.has(id)) extractions.delete(id);
}

/** Adds the records of the orders that a result carries, but for those that newer news have overtaken. */
export function createOrderExtractMiddleware<State>(
  readOrders: (state: State) => OrderRecord[],
): Step<State> {
  const extractions: Extractions = new Map();

  return ({ getState }) =>
    (next) =>
    (action) => {
      const raw = findOrders(action);
      if (!raw) return next(action);
      const held = readOrders(getState());
      const { isOvertaken } = action.turn ?? {};
      let extracted = extractOrders(raw, extractions);
      if (isOvertaken) extracted = keepNewer(extracted, held, isOvertaken);
      if (action.type === LIST) {
        extracted = keepUnlisted(extracted, held, action);
        if (action.meta?.page === 1) forgetOthers(extractions, extracted.orders);
      }
      return next({ ...action, payload: { ...(action.payload as object), extracted } });
    };
}

/** What this step has added to an action. */
export const getExtracted = (action: AppAction): Partial<ExtractedOrders> | undefined =>
  (action.payload as { extracted?: Partial<ExtractedOrders> } | null | undefined)?.extracted;
