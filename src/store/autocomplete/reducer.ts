import { combineReducers } from 'redux';

import { AUTOCOMPLETE_ADDRESS, AUTOCOMPLETE_ADDRESS_DETAILS } from '@/core/store/actionTypes';
import { createReducer, fulfilled, pending, rejected } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';

export interface AddressSuggestionsState {
  data: GeocoderAddress[];
  isFetching: boolean;
}

const fetching = (state: AddressSuggestionsState) => ({ ...state, isFetching: true });
const done = (state: AddressSuggestionsState) => ({ ...state, isFetching: false });

export const autocomplete = combineReducers({
  address: createReducer<AddressSuggestionsState>(
    { data: [], isFetching: false },
    {
      [pending(AUTOCOMPLETE_ADDRESS)]: fetching,
      [pending(AUTOCOMPLETE_ADDRESS_DETAILS)]: fetching,
      [fulfilled(AUTOCOMPLETE_ADDRESS)]: (_state, action) => {
        const result = getResult<GeocoderAddress[]>(action);
        const data = Array.isArray(result) ? result.map((item) => ({ ...item, isNewFormat: true })) : [];
        return { data, isFetching: false };
      },
      [rejected(AUTOCOMPLETE_ADDRESS)]: () => ({ data: [], isFetching: false }),
      [fulfilled(AUTOCOMPLETE_ADDRESS_DETAILS)]: done,
      [rejected(AUTOCOMPLETE_ADDRESS_DETAILS)]: done,
    },
  ),
});
