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
import { anything, integer, list, needed, or, record, text, yes } from '@/core/answers/readers';
import { defineRequest, telling } from '@/core/request/defineRequest';
import { geocoderAddress } from '@/store/autocomplete/geocoderAddress';
import { sessionShop } from '@/store/sessionTypes';
import { branch, shopContent, type AboutShop, type MainData } from '@/store/shop/shopRecord';

/** What an update says of the shop as it is now. */
const shopUpdate = record({ shop: sessionShop, currency: text });

export const shopRecord = defineRequest(SHOP_FETCH, shopContent);

export const shopName = defineRequest(SHOP_NAME_UPDATE, yes(shopUpdate));
export const shopEmail = defineRequest(SHOP_EMAIL_UPDATE, yes(shopUpdate));
export const phoneAndName = defineRequest(SHOP_PHONE_AND_NAME_UPDATE, yes(shopUpdate));
export const mainData = defineRequest(SHOP_MAIN_DATA_UPDATE, yes(shopUpdate), { meta: telling<MainData>() });
export const aboutShop = defineRequest(SHOP_ABOUT_INFO_DATA_UPDATE, yes(shopUpdate), {
  meta: telling<AboutShop>(),
});
export const shopHiding = defineRequest(SHOP_CLOSED_STATUS_HIDE, yes(shopUpdate));
export const shopOpening = defineRequest(SHOP_CLOSED_STATUS_SAVE, yes(shopUpdate));
export const deliveryZone = defineRequest(SHOP_DELIVERY_ZONE_UPDATE, anything);
export const branchSwitch = defineRequest(SHOP_FILIAL_SWITCH, yes(branch));
export const moderationWish = defineRequest(SHOP_MODERATION_SEND_REQUEST, anything);
export const seenCongratulation = defineRequest(SHOP_HIDE_MODER_CONGR_FETCH, anything);

const shopAddress = record({ id: needed(integer), address: or(text, '') });

export const shopAddresses = defineRequest(
  SHOP_ADDRESS_FETCH,
  record({ city: record({ name: text }), addresses: list(shopAddress) }),
);

/** The address that is being chosen: of a suggestion and a place on the map, the later choice counts. */
const CHOSEN_ADDRESS = 'chosen address';

export const addressDetails = defineRequest(
  SHOP_ADDRESS_AUTOCOMPLETE_ADDRESS_DETAILS_FETCH,
  geocoderAddress,
  {
    meta: telling<{ geoId: string }>(),
    about: CHOSEN_ADDRESS,
  },
);
export const addressOfPlace = defineRequest(SHOP_ADDRESS_AUTOCOMPLETE_ADDRESS_COORDS_FETCH, geocoderAddress, {
  about: CHOSEN_ADDRESS,
  until: [SHOP_ADDRESS_AUTOCOMPLETE_SET_ADDRESS],
});
