import { createSelector } from 'reselect';

import { isUserShopDirector } from '@/store/role/selectors';
import { REGISTRATION_ADDRESS } from '@/store/shop/addressReducer';
import type { RootState } from '@/store/types';

export const getShopID = (state: RootState) => state.shop.id;
export const isShopKnown = (state: RootState) => state.shop.isKnown;
export const getShopName = (state: RootState) => state.shop.name.value;
export const getShopNameEn = (state: RootState) => state.shop.name.value_en;
export const getShopNameStatus = (state: RootState) => state.shop.name.status;
export const getShopPhone = (state: RootState) => state.shop.phone;
export const getShopUrl = (state: RootState) => state.shop.url;
export const getShopCatalogLink = (state: RootState) => state.shop.catalogLink;
export const getShopEmail = (state: RootState) => state.shop.email;
export const getShopEmailRef = (state: RootState) => state.shop.email.value;
export const getShopLogo = (state: RootState) => state.shop.logo.value;
export const isShopLogoFetching = (state: RootState) => state.shop.logo.updateStatus.isFetching;
export const getShopCountry = (state: RootState) => state.shop.country;
export const getShopZeroTaxBlogPost = (state: RootState) => state.shop.zeroTaxBlogPost;
export const getShopOffertaLink = (state: RootState) => state.shop.offertaLink || state.setting.offertaLink;
export const getShopPrivacyLink = (state: RootState) => state.shop.privacyLink || state.setting.privacyLink;
export const getShopBanners = (state: RootState) => state.shop.banners;
export const getJobsData = (state: RootState) => state.shop.jobs;
export const isDataLiteMode = (state: RootState) => state.shop.liteMode;
export const isShopCanUseRentInProducts = (state: RootState) =>
  Boolean(state.shop.mainAssortment.data.can_rent);

/** Only a director may change the branch. */
export const getShopFilialData = (state: RootState) =>
  isUserShopDirector(state) ? state.shop.filial.data : null;

export const isShopClosed = (state: RootState) => state.shop.ban.selfBan;
export const isShopBanned = (state: RootState) => state.shop.ban.ban;
/** The marketplace has hidden the shop, which has no say in that. */
export const isShopLocked = ({ shop }: RootState) => shop.ban.ban && !shop.ban.canUnban;

export const getShopDelivery = (state: RootState) => state.shop.delivery.value;
export const getShopDeliveryZoneUpdateStatus = (state: RootState) => state.shop.deliveryZone.status;

export const getShopAddress = createSelector(
  (state: RootState) => state.shop.address.value,
  ({ city, addresses }) => ({ city, addresses: Object.values(addresses) }),
);
export const getShopAddressCity = (state: RootState) => state.shop.address.value.city;
export const getShopAddressUpdateStatus = (state: RootState) => state.shop.address.updateStatus;

/** The address that the registration has sent, as a text. */
export const getRegistrationAddress = (state: RootState) =>
  state.shop.address.value.addresses[REGISTRATION_ADDRESS]?.address;

/** The address that a registration starts from: the one already sent, else that of the device's position. */
export const getShopAddressForRegInit = createSelector(
  (state: RootState) => state.shop.address.value.addresses[REGISTRATION_ADDRESS],
  (state: RootState) => state.geo.address,
  (sent, found) => ({ address: sent ? { geo_id: '', short: sent.address } : found }),
);

export const isShopAddressAutocompleteFetching = (state: RootState) =>
  state.shop.address.autocomplete.fetchStatus.isLoading;
export const getShopAddressAutocompleteAddressFull = (state: RootState) =>
  state.shop.address.autocomplete.address;
export const getShopAddressAutocompleteAddressValue = (state: RootState) => {
  const { isNewFormat, formatted_address: formatted, input } = state.shop.address.autocomplete.address;
  return isNewFormat ? formatted : input;
};

export const getShopModeration = (state: RootState) => state.shop.moderation;
/** How far a new shop has come: its first steps, the marketplace's look at them, open. */
const MODERATION = { STEPS: 0, WAITING: 1, PASSED: 2 } as const;

export const getNewRegModerationStatus = (state: RootState) => state.shop.newReg.moderationStatus;
export const isRegStepsActive = (state: RootState) => state.shop.newReg.moderationStatus === MODERATION.STEPS;
export const isNewRegBannerModerShouldBeShowed = (state: RootState) =>
  state.shop.newReg.moderationStatus === MODERATION.WAITING;
/** The steps are done and looked at: the shop is open. */
export const isNewRegPassed = (state: RootState) => state.shop.newReg.moderationStatus === MODERATION.PASSED;
export const shouldShowModerCongrModal = (state: RootState) => state.shop.newReg.shouldShowModerCongrModal;
export const getShopNewRegActiveStep = (state: RootState) => state.shop.newReg.reg.activeStep;
export const getZonesMessagePattern = (state: RootState) => state.shop.newReg.reg.zonesMessagePattern;
export const getZonesInstructionsLink = (state: RootState) => state.shop.newReg.reg.zonesInstructionsLink;
export const getZonesSettingsLink = (state: RootState) => state.shop.newReg.reg.zonesSettingsLink;
