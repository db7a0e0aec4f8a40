import {
  SHOP_ABOUT_INFO_DATA_UPDATE,
  SHOP_ADDRESS_AUTOCOMPLETE_ADDRESS_COORDS_FETCH,
  SHOP_ADDRESS_AUTOCOMPLETE_ADDRESS_DETAILS_FETCH,
  SHOP_ADDRESS_AUTOCOMPLETE_SET_ADDRESS,
  SHOP_ADDRESS_FETCH,
  SHOP_CLOSED_STATUS_HIDE,
  SHOP_CLOSED_STATUS_SAVE,
  SHOP_DELIVERY_ZONE_UPDATE,
  SHOP_EMAIL_UPDATE,
  SHOP_FETCH,
  SHOP_FILIAL_SWITCH,
  SHOP_HIDE_MODER_CONGR_FETCH,
  SHOP_MAIN_DATA_UPDATE,
  SHOP_MODERATION_SEND_REQUEST,
  SHOP_NAME_UPDATE,
  SHOP_PHONE_AND_NAME_UPDATE,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import type { SessionShop } from '@/store/sessionTypes';
import type { AboutShop, Branch, MainData, ShopRecord } from '@/store/shop/shopRecord';

/** What an update says of the shop as it is now. */
export interface ShopUpdate {
  shop?: Partial<SessionShop>;
  currency?: string;
}

export const shopRecord = defineRequest<ShopRecord>(SHOP_FETCH);

export const shopName = defineRequest<ShopUpdate>(SHOP_NAME_UPDATE);
export const shopEmail = defineRequest<ShopUpdate>(SHOP_EMAIL_UPDATE);
export const phoneAndName = defineRequest<ShopUpdate>(SHOP_PHONE_AND_NAME_UPDATE);
export const mainData = defineRequest<ShopUpdate, MainData>(SHOP_MAIN_DATA_UPDATE);
export const aboutShop = defineRequest<ShopUpdate, AboutShop>(SHOP_ABOUT_INFO_DATA_UPDATE);
export const shopHiding = defineRequest<ShopUpdate>(SHOP_CLOSED_STATUS_HIDE);
export const shopOpening = defineRequest<ShopUpdate>(SHOP_CLOSED_STATUS_SAVE);
export const deliveryZone = defineRequest(SHOP_DELIVERY_ZONE_UPDATE);
export const branchSwitch = defineRequest<Branch>(SHOP_FILIAL_SWITCH);
export const moderationWish = defineRequest(SHOP_MODERATION_SEND_REQUEST);
export const seenCongratulation = defineRequest(SHOP_HIDE_MODER_CONGR_FETCH);

export interface AddressAnswer {
  city?: { name?: string } | null;
  addresses?: { id: number; address: string }[];
}

export const shopAddresses = defineRequest<AddressAnswer>(SHOP_ADDRESS_FETCH);

/** The address that is being chosen: of a suggestion and a place on the map, the later choice counts. */
const CHOSEN_ADDRESS = 'chosen address';

export const addressDetails = defineRequest<GeocoderAddress, { geoId: string }>(
  SHOP_ADDRESS_AUTOCOMPLETE_ADDRESS_DETAILS_FETCH,
  { about: CHOSEN_ADDRESS },
);
export const addressOfPlace = defineRequest<GeocoderAddress>(SHOP_ADDRESS_AUTOCOMPLETE_ADDRESS_COORDS_FETCH, {
  about: CHOSEN_ADDRESS,
  until: [SHOP_ADDRESS_AUTOCOMPLETE_SET_ADDRESS],
});
