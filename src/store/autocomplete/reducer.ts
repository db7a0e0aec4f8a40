import { on, onAsked, onDone, onFailed, createReducer } from '@/core/store/reducerToolkit';
import { addressSuggestions, suggestionDetails } from '@/store/autocomplete/addressRequests';
import { combineReducers } from '@/core/store/combineReducers';
import { ofBranch } from '@/core/store/slice';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';

export interface AddressSuggestionsState {
  data: GeocoderAddress[];
  isFetching: boolean;
}

const fetching = (state: AddressSuggestionsState) => ({ ...state, isFetching: true });
const done = (state: AddressSuggestionsState) => ({ ...state, isFetching: false });
const nothing = (): AddressSuggestionsState => ({ data: [], isFetching: false });

const reducer = combineReducers({
  address: createReducer<AddressSuggestionsState>(
    nothing(),
    onAsked([addressSuggestions], fetching),
    onAsked([suggestionDetails], fetching),
    onDone(addressSuggestions, nothing),
    on(addressSuggestions, (state, found) => ({
      ...state,
      data: found.map((item) => ({ ...item, isNewFormat: true })),
    })),
    onFailed(addressSuggestions, nothing),
    onDone(suggestionDetails, done),
    onFailed(suggestionDetails, done),
  ),
});

export const autocomplete = ofBranch(reducer);
