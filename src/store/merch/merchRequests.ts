import {
  MERCH_FETCH_ADDRESS_HINTS,
  MERCH_FETCH_ITEMS,
  MERCH_FETCH_ORDER,
  MERCH_FETCH_ORDER_PAY_STATUS,
  MERCH_FETCH_ORDERS,
  MERCH_FORM_ADDRESS_PVZ_LIST_FETCH,
  MERCH_FORM_CLEAR,
  MERCH_FORM_ORDER_EDIT_PREPARE,
  MERCH_FORM_PREFILL,
  MERCH_FORM_UPDATE_ADDRESS,
  MERCH_ORDER_CANCEL,
  MERCH_ORDER_CREATE_UPDATE,
  MERCH_ORDER_DELIVERED,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import { fulfilled } from '@/core/store/reducerToolkit';
import type { MerchAddressHint, MerchCdekOffice, MerchItem, MerchOrder } from '@/store/merch/types';

export const cancellation = defineRequest<MerchOrder>(MERCH_ORDER_CANCEL);
export const receipt = defineRequest<MerchOrder>(MERCH_ORDER_DELIVERED);
/** A new order, or the change of the one whose id is named. */
export const savedOrder = defineRequest<MerchOrder, { id?: number }>(MERCH_ORDER_CREATE_UPDATE);

/** Each change brings its order as it is then. What was asked for before that would show the old one again. */
const untilChanged = { until: [cancellation, receipt, savedOrder].map(({ type }) => fulfilled(type)) };

export const ordersPage = defineRequest<{ orders?: MerchOrder[] }, { page: number }>(MERCH_FETCH_ORDERS, {
  ...untilChanged,
  isWhole: ({ orders }) => Array.isArray(orders),
});
export const orderDetails = defineRequest<MerchOrder>(MERCH_FETCH_ORDER, untilChanged);

/** Whether an order is paid, and where to pay it. The caller reads the answer; no slice keeps it. */
export const payStatus = defineRequest<{ isPaid: boolean; redirectUrl: string }>(
  MERCH_FETCH_ORDER_PAY_STATUS,
);

export const catalogue = defineRequest<MerchItem[]>(MERCH_FETCH_ITEMS, {
  about: 'merch catalogue',
  isWhole: Array.isArray,
});

/** What the server makes of a typed address. It belongs to that text alone. */
export const addressHint = defineRequest<MerchAddressHint>(MERCH_FETCH_ADDRESS_HINTS, {
  about: 'merch address',
  until: [MERCH_FORM_UPDATE_ADDRESS, MERCH_FORM_CLEAR, MERCH_FORM_ORDER_EDIT_PREPARE, MERCH_FORM_PREFILL],
});

/** The pick-up offices of a city or region. The caller reads the answer; no slice keeps it. */
export const pickUpOffices = defineRequest<MerchCdekOffice[]>(MERCH_FORM_ADDRESS_PVZ_LIST_FETCH);
