import {
  ORDERS_FILTER_DAY,
  ORDERS_FILTER_IMPORTANT,
  ORDERS_FILTER_STATUS,
  ORDERS_SEARCH,
} from '@/core/store/actionTypes';

export const filterByDay = (day: number) => ({ type: ORDERS_FILTER_DAY, payload: day });
export const filterByStatus = (status: number) => ({ type: ORDERS_FILTER_STATUS, payload: status });
export const filterByImportant = (important: string) => ({
  type: ORDERS_FILTER_IMPORTANT,
  payload: important,
});
export const search = (text: string) => ({ type: ORDERS_SEARCH, payload: text });
