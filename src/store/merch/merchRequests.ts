import {
  MERCH_FETCH_ADDRESS_HINTS,
  MERCH_FETCH_ITEMS,
  MERCH_FETCH_ORDER,
  MERCH_FETCH_ORDER_PAY_STATUS,
  MERCH_FETCH_ORDERS,
  MERCH_FORM_ADDRESS_PVZ_LIST_FETCH,
  MERCH_ORDER_CANCEL,
  MERCH_ORDER_CREATE_UPDATE,
  MERCH_ORDER_DELIVERED,
} from '@/core/store/actionTypes';
import { list, needed, record, yes } from '@/core/answers/readers';
import { defineRequest, hasContent, telling } from '@/core/request/defineRequest';
import { fulfilled } from '@/core/store/reducerToolkit';
import { merchAddress, merchCdekOffice, merchItem, merchOrder, merchPayment } from '@/store/merch/types';

export const cancellation = defineRequest(MERCH_ORDER_CANCEL, yes(merchOrder));
export const receipt = defineRequest(MERCH_ORDER_DELIVERED, yes(merchOrder));
/** A new order, or the change of the one whose id is named. */
export const savedOrder = defineRequest(MERCH_ORDER_CREATE_UPDATE, yes(merchOrder), {
  meta: telling<{ id?: number }>(),
});

/** Each change brings its order as it is then. What was asked for before that would show the old one again. */
const untilChanged = { until: [cancellation, receipt, savedOrder].map(({ type }) => fulfilled(type)) };

export const ordersPage = defineRequest(MERCH_FETCH_ORDERS, record({ orders: needed(list(merchOrder)) }), {
  ...untilChanged,
  meta: telling<{ page: number }>(),
  isWhole: hasContent,
});
export const orderDetails = defineRequest(MERCH_FETCH_ORDER, merchOrder, untilChanged);

/** The caller reads the answer; no slice keeps it. */
export const payStatus = defineRequest(MERCH_FETCH_ORDER_PAY_STATUS, merchPayment);

export const catalogue = defineRequest(MERCH_FETCH_ITEMS, list(merchItem), {
  about: 'merch catalogue',
  isWhole: hasContent,
});

/** What the server makes of a typed address. The caller reads the answer; no slice keeps it. */
export const addressHint = defineRequest(MERCH_FETCH_ADDRESS_HINTS, merchAddress);

/** The pick-up offices of a city or region. The caller reads the answer; no slice keeps it. */
export const pickUpOffices = defineRequest(MERCH_FORM_ADDRESS_PVZ_LIST_FETCH, list(merchCdekOffice));
