import { AUTOCOMPLETE_ADDRESS, AUTOCOMPLETE_ADDRESS_DETAILS } from '@/core/store/actionTypes';
import { list } from '@/core/answers/readers';
import { defineRequest } from '@/core/request/defineRequest';
import { geocoderAddress } from '@/store/autocomplete/geocoderAddress';

export const addressSuggestions = defineRequest(AUTOCOMPLETE_ADDRESS, list(geocoderAddress), {
  about: 'address suggestions',
});
export const suggestionDetails = defineRequest(AUTOCOMPLETE_ADDRESS_DETAILS, geocoderAddress);
