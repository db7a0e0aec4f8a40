import { SHOP_ADDRESS_AUTOCOMPLETE_SET_ADDRESS } from '@/core/store/actionTypes';
import { addressDetails, addressOfPlace, shopAddresses } from '@/store/shop/shopRequests';
import { encodeForm } from '@/core/request/encodeForm';
import type { Outcome } from '@/core/store/types';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import { getAppSettingCountryID } from '@/store/setting/selectors';
import type { AppThunk } from '@/store/types';

export const fetchShopAutocompleteAddressDetails = (geoId: string) =>
  addressDetails(
    {
      endpoint: `geocoder/byKey/?${encodeForm({ geoId })}`,
      method: 'get',
      useAPIS: true,
      // An address that is chosen again, say on the map right after the list, needs its details again.
      allowMultiple: true,
    },
    { geoId },
  );

const toText = (degrees: number) => Number(degrees).toFixed(5);

/** Looks up the address of a place on the map. */
export const fetchShopAutocompleteAddressByCoords =
  ({ lat, lng }: { lat: number; lng: number }): AppThunk<Promise<Outcome<GeocoderAddress> | undefined>> =>
  (dispatch, getState) => {
    const countryId = getAppSettingCountryID(getState()) || undefined;
    const query = encodeForm({ lat: toText(lat), lng: toText(lng), countryId });
    const endpoint = `geocoder/byCoordinate/?${query}`;
    return dispatch(addressOfPlace({ endpoint, method: 'get', useAPIS: true, allowMultiple: true }));
  };

/** Chooses an address again that was chosen before the app ended. */
export const restoreAddress = (address: GeocoderAddress) => ({
  type: SHOP_ADDRESS_AUTOCOMPLETE_SET_ADDRESS,
  payload: { address },
});

/** Chooses an address at once; what the geocoder knows about it joins it later. */
export const setShopAutocompleteAddress =
  (suggestion: GeocoderAddress): AppThunk<Promise<Outcome<GeocoderAddress> | undefined>> =>
  async (dispatch) => {
    const { is_valid: _unproven, ...address } = suggestion;
    const details = address.geo_id
      ? dispatch(fetchShopAutocompleteAddressDetails(address.geo_id))
      : undefined;
    dispatch(restoreAddress(address));
    return details;
  };

export const fetch = () => shopAddresses({ endpoint: 'shop/address/', method: 'get' });
