import {
  ORDERS_AVAILABLE_INTERVALS_FETCH,
  ORDERS_FETCH_ALL,
  ORDERS_FETCH_ONE,
  ORDERS_PENALTY_INFO_FETCH,
  ORDERS_QV_COURIER_LOCATION_FETCH,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import type { LooseOrderUID, OrderUID, RawOrder } from '@/store/ordersNew/orderTypes';

/** Most changes of an order are answered with the order as it is now. */
export interface OrderAnswer {
  data: RawOrder;
}

/** Counts of the tabs; the server may send more of them. */
export type OrdersCounters = Record<string, number>;

export interface OrdersAnswer {
  items: RawOrder[];
  /** The orders that are under way, for the people who work on them. */
  actual?: RawOrder[];
  pages?: number | string;
  total?: OrdersCounters;
}

interface DayHint {
  /** "05 03 2026" */
  value: string;
  label: string;
  valid: boolean;
}

export interface IntervalHint extends DayHint {
  from: string;
  to: string;
}

export interface AvailableIntervals {
  /** The day that the intervals belong to. */
  date: string;
  dates: DayHint[];
  intervals: IntervalHint[];
}

/** What refusing an order costs the shop, and a page on it. */
export interface RefusePenalty {
  penalty?: number | string;
  link?: string;
}

export interface CourierPlace {
  comment?: string;
  /** A map picture. */
  url?: string;
}

/** A page of the list that the filters and the search of the moment ask for. */
export const ordersPage = defineRequest<OrdersAnswer, { page: number }>(ORDERS_FETCH_ALL, {
  about: 'orders list',
  isWhole: ({ items }) => Array.isArray(items),
});

export const orderDetails = defineRequest<OrderAnswer, { orderUID: LooseOrderUID; forceOrder: boolean }>(
  ORDERS_FETCH_ONE,
  { isWhole: ({ data }) => Boolean(data?.id) },
);

export const deliveryIntervals = defineRequest<Omit<AvailableIntervals, 'date'>, { date: string }>(
  ORDERS_AVAILABLE_INTERVALS_FETCH,
  { about: 'delivery intervals' },
);

export const refusePenalty = defineRequest<RefusePenalty, { orderUID: OrderUID }>(ORDERS_PENALTY_INFO_FETCH);

export const courierPlace = defineRequest<CourierPlace, { orderUID: OrderUID }>(
  ORDERS_QV_COURIER_LOCATION_FETCH,
);
