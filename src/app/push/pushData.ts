import type { OrderUID } from '@/store/ordersNew/orderTypes';

/** The fields of a push message that the app reads. The server sends texts; our own notices bring records. */
export interface PushData {
  event?: string;
  cmd?: string;
  orderUID?: unknown;
  order_id?: string | number;
  order_type?: string;
  type?: string;
  chatID?: string | number;
  /** JSON of a new order, from servers that name no event. */
  info?: string;
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function toOrder(id: unknown, type: unknown): OrderUID | undefined {
  const number = parseInt(String(id), 10);
  return number ? { id: number, type: String(type || '') } : undefined;
}

/** A reference to an order, from a record, its JSON or an id alone. */
export function readOrder(given: unknown, type?: string): OrderUID | undefined {
  const value = typeof given === 'string' ? (parse(given) ?? given) : given;
  if (typeof value !== 'object' || value === null) return toOrder(value, type);
  const order = value as { id?: unknown; type?: unknown };
  return toOrder(order.id, order.type ?? type);
}

/** The order that a message describes in its `info`. */
export function readInfo(info?: string): OrderUID | undefined {
  const value = info ? parse(info) : undefined;
  return typeof value === 'object' ? readOrder(value) : undefined;
}
