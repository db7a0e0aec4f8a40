import { AUTOCOMPLETE_ADDRESS, AUTOCOMPLETE_ADDRESS_DETAILS } from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import type { Outcome, RequestAction } from '@/core/store/types';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import { getAppSettingCountryID } from '@/store/setting/selectors';
import type { AppThunk } from '@/store/types';

/** Looks up addresses that begin like the typed text, in the country of the server's settings. */
export const fetchCombined =
  (input: string): AppThunk<Promise<Outcome<GeocoderAddress[]> | undefined>> =>
  (dispatch, getState) => {
    const query = encodeForm({ input, countryId: getAppSettingCountryID(getState()) || undefined });
    const request: RequestAction<GeocoderAddress[]> = {
      type: AUTOCOMPLETE_ADDRESS,
      payload: { endpoint: `geocoder/autocomplete/?${query}`, method: 'get', useAPIS: true },
    };
    return dispatch(request);
  };

/** The caller takes the place from the answer. */
export const fetchDetails = (geoId: string): RequestAction<GeocoderAddress> => ({
  type: AUTOCOMPLETE_ADDRESS_DETAILS,
  payload: { endpoint: `geocoder/byKey/?${encodeForm({ geoId })}`, method: 'get', useAPIS: true },
});
