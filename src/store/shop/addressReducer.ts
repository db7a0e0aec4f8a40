import { combineReducers } from 'redux';

import {
  AUTH_CHECK,
  AUTH_LOGIN,
  SHOP_ADDRESS_AUTOCOMPLETE_ADDRESS_COORDS_FETCH,
  SHOP_ADDRESS_AUTOCOMPLETE_ADDRESS_DETAILS_FETCH,
  SHOP_ADDRESS_AUTOCOMPLETE_SET_ADDRESS,
  SHOP_ADDRESS_FETCH,
  SHOP_MAIN_DATA_UPDATE,
} from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  fulfilled,
  updateMultipleFulfilled,
  updateStateWithApiData,
} from '@/core/store/reducerToolkit';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import type { SessionShop } from '@/store/sessionTypes';
import type { MainData } from '@/store/shop/shopRecord';

export interface ShopAddress {
  id?: number;
  address: string;
}

export interface ShopAddresses {
  /** The name of the shop's city; empty while the shop has no address. */
  city: string;
  addresses: Record<number, ShopAddress>;
}

interface AddressAnswer {
  city?: { name?: string } | null;
  addresses?: (ShopAddress & { id: number })[];
}

type ShopAnswer = { shop?: Partial<SessionShop> } | null;

/** Where a registration keeps the address that it sent. */
export const REGISTRATION_ADDRESS = 0;

const value = createReducer<ShopAddresses>(
  { city: '', addresses: {} },
  {
    [fulfilled(SHOP_ADDRESS_FETCH)]: updateStateWithApiData(
      (state, result: AddressAnswer | null) =>
        result && {
          city: result.city?.name ?? state.city,
          addresses: result.addresses
            ? Object.fromEntries(result.addresses.map((address) => [address.id, { ...address }]))
            : state.addresses,
        },
    ),
    ...updateMultipleFulfilled<ShopAddresses>([AUTH_LOGIN, AUTH_CHECK], (state, result: ShopAnswer) => ({
      city: result?.shop?.city ?? state.city,
    })),
    [fulfilled(SHOP_MAIN_DATA_UPDATE)]: updateStateWithApiData((state, result: ShopAnswer, { meta }) => {
      if (!result) return null;
      const { address } = (meta ?? {}) as MainData;
      return {
        city: result.shop?.city ?? state.city,
        ...(address && { addresses: { ...state.addresses, [REGISTRATION_ADDRESS]: { address } } }),
      };
    }),
  },
);

/** The address that the user is choosing; an empty record until then. */
const chosen = createReducer<GeocoderAddress>(
  {},
  {
    [SHOP_ADDRESS_AUTOCOMPLETE_SET_ADDRESS]: (_state, { payload }) =>
      (payload as { address?: GeocoderAddress } | undefined)?.address ?? {},
    [fulfilled(SHOP_ADDRESS_AUTOCOMPLETE_ADDRESS_DETAILS_FETCH)]: updateStateWithApiData(
      (state, result: GeocoderAddress | null, { meta }) =>
        // Details that come late belong to an address that the user has left for another one.
        meta?.geoId === state.geo_id ? result : null,
    ),
    [fulfilled(SHOP_ADDRESS_AUTOCOMPLETE_ADDRESS_COORDS_FETCH)]: updateStateWithApiData(
      (state, result: GeocoderAddress | null) => (result ? { ...result, isNewFormat: true } : state),
      true,
    ),
  },
);

export const address = combineReducers({
  updateStatus: createSubmitReducer(SHOP_MAIN_DATA_UPDATE),
  value,
  autocomplete: combineReducers({
    fetchStatus: createFetchingReducer([
      SHOP_ADDRESS_AUTOCOMPLETE_ADDRESS_DETAILS_FETCH,
      SHOP_ADDRESS_AUTOCOMPLETE_ADDRESS_COORDS_FETCH,
    ]),
    address: chosen,
  }),
});
