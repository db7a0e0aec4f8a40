import { combineReducers } from 'redux';

import {
  MERCH_FETCH_ADDRESS_HINTS,
  MERCH_FETCH_ITEMS,
  MERCH_FORM_CLEAR,
  MERCH_FORM_ORDER_EDIT_PREPARE,
  MERCH_FORM_PREFILL,
  MERCH_FORM_UPDATE_ADDRESS,
  MERCH_ORDER_CREATE_UPDATE,
} from '@/core/store/actionTypes';
import { createFetchingReducer, createReducer, fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import { form, type OrderPayload } from '@/store/merch/formReducer';
import { orders } from '@/store/merch/ordersReducer';
import type { MerchAddressHint, MerchItem } from '@/store/merch/types';

const NO_HINT: MerchAddressHint = {};

/** Packaging and cards that the shop orders from the marketplace. */
export const merch = combineReducers({
  addressAutocomplete: combineReducers({
    fetchStatus: createFetchingReducer(MERCH_FETCH_ADDRESS_HINTS),
    data: createReducer<MerchAddressHint>(NO_HINT, {
      [fulfilled(MERCH_FETCH_ADDRESS_HINTS)]: (_state, action) =>
        getResult<MerchAddressHint>(action) ?? NO_HINT,
      [MERCH_FORM_CLEAR]: () => NO_HINT,
      [MERCH_FORM_UPDATE_ADDRESS]: (state, action) => {
        const { field, value } = action.payload as { field: string; value: string };
        // Confirming the hint puts its own text into the form: the parts still belong to it.
        return field === 'address' && value !== state.result ? NO_HINT : state;
      },
      [MERCH_FORM_ORDER_EDIT_PREPARE]: (state, action) => {
        const { order } = action.payload as OrderPayload;
        return order ? { ...order.address } : state;
      },
      [MERCH_FORM_PREFILL]: (state, action) => {
        const { order } = action.payload as OrderPayload;
        return order ? { ...order.address, delivery: order.delivery_type } : state;
      },
    }),
  }),
  form,
  formFetchStatus: createFetchingReducer(MERCH_ORDER_CREATE_UPDATE),
  items: combineReducers({
    fetchStatus: createFetchingReducer(MERCH_FETCH_ITEMS),
    list: createReducer<MerchItem[]>([], {
      [fulfilled(MERCH_FETCH_ITEMS)]: (state, action) => getResult<MerchItem[]>(action) ?? state,
    }),
  }),
  orders,
});
