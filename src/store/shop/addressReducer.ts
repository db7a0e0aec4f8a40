import { combineReducers } from '@/core/store/combineReducers';
import { SHOP_ADDRESS_AUTOCOMPLETE_SET_ADDRESS } from '@/core/store/actionTypes';
import { createFetchingReducer, createReducer, createSubmitReducer, on } from '@/core/store/reducerToolkit';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import { KNOWN_USERS } from '@/store/sessionRequests';
import { addressDetails, addressOfPlace, mainData, shopAddresses } from '@/store/shop/shopRequests';

export interface ShopAddress {
  id?: number;
  address: string;
}

export interface ShopAddresses {
  /** The name of the shop's city; empty while the shop has no address. */
  city: string;
  addresses: Record<number, ShopAddress>;
}

/** Where a registration keeps the address that it sent. */
export const REGISTRATION_ADDRESS = 0;

const value = createReducer<ShopAddresses>(
  { city: '', addresses: {} },
  on(shopAddresses, (state, { city, addresses }) => ({
    city: city?.name ?? state.city,
    addresses: addresses
      ? Object.fromEntries(addresses.map((address) => [address.id, { ...address }]))
      : state.addresses,
  })),
  on(KNOWN_USERS, (state, { shop }) => ({ ...state, city: shop?.city ?? state.city })),
  on(mainData, (state, { shop }, { address }) => ({
    city: shop?.city ?? state.city,
    addresses: address ? { ...state.addresses, [REGISTRATION_ADDRESS]: { address } } : state.addresses,
  })),
);

/** The address that the user is choosing; an empty record until then. */
const chosen = createReducer<GeocoderAddress>(
  {},
  {
    [SHOP_ADDRESS_AUTOCOMPLETE_SET_ADDRESS]: (_state, { payload }) =>
      (payload as { address?: GeocoderAddress } | undefined)?.address ?? {},
  },
  // Details that come late belong to an address that the user has left for another one.
  on(addressDetails, (state, details, { geoId }) =>
    geoId === state.geo_id ? { ...state, ...details } : state,
  ),
  on(addressOfPlace, (_state, address) => ({ ...address, isNewFormat: true })),
);

export const address = combineReducers({
  updateStatus: createSubmitReducer(mainData),
  value,
  autocomplete: combineReducers({
    fetchStatus: createFetchingReducer([addressDetails, addressOfPlace]),
    address: chosen,
  }),
});
