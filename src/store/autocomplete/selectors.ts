import type { RootState } from '@/store/types';

export const getAutocompleteAddressData = (state: RootState) => state.autocomplete.address.data;
export const isAutocompleteAddressDataFetching = (state: RootState) => state.autocomplete.address.isFetching;
