import { AUTOCOMPLETE_ADDRESS, AUTOCOMPLETE_ADDRESS_DETAILS } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';

export const addressSuggestions = defineRequest<GeocoderAddress[]>(AUTOCOMPLETE_ADDRESS, {
  about: 'address suggestions',
});
export const suggestionDetails = defineRequest<GeocoderAddress>(AUTOCOMPLETE_ADDRESS_DETAILS);
