import { combineReducers } from 'redux';

import { AUTOCOMPLETE_ADDRESS, AUTOCOMPLETE_ADDRESS_DETAILS } from '@/core/actionTypes';
import { createReducer, fulfilled, pending, rejected } from '@/core/reducerToolkit';
import { getResult } from '@/core/request/envelope';

/** An address that the geocoder offers; the rest of its fields are the geocoder's own. */
export interface AddressSuggestion extends Record<string, unknown> {
  isNewFormat?: boolean;
}

export interface AddressSuggestionsState {
  data: AddressSuggestion[];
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
        const result = getResult<AddressSuggestion[]>(action);
        const data = Array.isArray(result) ? result.map((item) => ({ ...item, isNewFormat: true })) : [];
        return { data, isFetching: false };
      },
      [rejected(AUTOCOMPLETE_ADDRESS)]: () => ({ data: [], isFetching: false }),
      [fulfilled(AUTOCOMPLETE_ADDRESS_DETAILS)]: done,
      [rejected(AUTOCOMPLETE_ADDRESS_DETAILS)]: done,
    },
  ),
});
