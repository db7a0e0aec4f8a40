import { combineReducers } from '@/core/store/combineReducers';
import {
  MERCH_FORM_CLEAR,
  MERCH_FORM_ORDER_EDIT_PREPARE,
  MERCH_FORM_PREFILL,
  MERCH_FORM_RESUME,
  MERCH_FORM_UPDATE_ADDRESS,
} from '@/core/store/actionTypes';
import { createFetchingReducer, createReducer, on, onAnswer } from '@/core/store/reducerToolkit';
import { ofBranch } from '@/core/store/slice';
import { form, type OrderPayload, type ResumedOrder } from '@/store/merch/formReducer';
import { addressHint, catalogue, savedOrder } from '@/store/merch/merchRequests';
import { orders } from '@/store/merch/ordersReducer';
import type { MerchAddressHint, MerchItem } from '@/store/merch/types';

const NO_HINT: MerchAddressHint = {};

/** Packaging and cards that the shop orders from the marketplace. */
const reducer = combineReducers({
  addressAutocomplete: combineReducers({
    fetchStatus: createFetchingReducer(addressHint, {
      // The text that is being checked is gone: the new one can be checked at once.
      [MERCH_FORM_UPDATE_ADDRESS]: () => ({ isLoading: false }),
    }),
    data: createReducer<MerchAddressHint>(
      NO_HINT,
      onAnswer(addressHint, (_state, hint) => hint ?? NO_HINT),
      {
        [MERCH_FORM_CLEAR]: () => NO_HINT,
        [MERCH_FORM_RESUME]: (_state, action) => (action.payload as ResumedOrder).hint,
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
      },
    ),
  }),
  form,
  formFetchStatus: createFetchingReducer(savedOrder),
  items: combineReducers({
    fetchStatus: createFetchingReducer(catalogue),
    list: createReducer<MerchItem[]>(
      [],
      on(catalogue, (_state, items) => items),
    ),
  }),
  orders,
});

export const merch = ofBranch(reducer);
