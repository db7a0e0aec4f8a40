import { addressSuggestions, suggestionDetails } from '@/store/autocomplete/addressRequests';
import { encodeForm } from '@/core/request/encodeForm';
import type { Outcome } from '@/core/store/types';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import { getAppSettingCountryID } from '@/store/setting/selectors';
import type { AppThunk } from '@/store/types';

/** Looks up addresses that begin like the typed text, in the country of the server's settings. */
export const fetchCombined =
  (input: string): AppThunk<Promise<Outcome<GeocoderAddress[]> | undefined>> =>
  (dispatch, getState) => {
    const query = encodeForm({ input, countryId: getAppSettingCountryID(getState()) || undefined });
    const endpoint = `geocoder/autocomplete/?${query}`;
    return dispatch(addressSuggestions({ endpoint, method: 'get', useAPIS: true }));
  };

/** The caller takes the place from the answer. */
export const fetchDetails = (geoId: string) =>
  suggestionDetails({ endpoint: `geocoder/byKey/?${encodeForm({ geoId })}`, method: 'get', useAPIS: true });
