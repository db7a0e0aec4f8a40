import type { RootState } from '@/store/types';

/** The server's numbers of the countries. */
const COUNTRY = {
  RUSSIA: 1,
  UKRAINE: 2,
  BELARUS: 3,
  KAZAKHSTAN: 4,
  AZERBAIJAN: 5,
  ARMENIA: 6,
  GEORGIA: 7,
  BRAZIL: 43,
  UNITED_KINGDOM: 49,
  SPAIN: 87,
  EMIRATES: 145,
  TURKEY: 200,
} as const;

const EU = [
  20, 36, 39, 50, 65, 71, 73, 85, 87, 88, 95, 12, 13, 112, 122, 139, 160, 161, 165, 184, 185, 207, 209, 212,
  215, 218, 14,
];

/** Where a shop is paid to a bank account with requisites. */
const PAID_TO_ACCOUNT = [
  COUNTRY.RUSSIA,
  COUNTRY.UKRAINE,
  9,
  COUNTRY.ARMENIA,
  COUNTRY.BRAZIL,
  COUNTRY.UNITED_KINGDOM,
  COUNTRY.SPAIN,
  ...EU,
];

const isShopIn =
  (...countries: number[]) =>
  (state: RootState) =>
    countries.includes(state.shop.country.id);

export const isRussiaCountry = isShopIn(COUNTRY.RUSSIA);
export const isUkraineCountry = isShopIn(COUNTRY.UKRAINE);
export const isBYCountry = isShopIn(COUNTRY.BELARUS);
export const isKZCountry = isShopIn(COUNTRY.KAZAKHSTAN);
export const isAZCountry = isShopIn(COUNTRY.AZERBAIJAN);
export const isArmeniaCountry = isShopIn(COUNTRY.ARMENIA);
export const isGeorgiaCountry = isShopIn(COUNTRY.GEORGIA);
export const isBrasilCountry = isShopIn(COUNTRY.BRAZIL);
export const isGBCountry = isShopIn(COUNTRY.UNITED_KINGDOM);
export const isESCountry = isShopIn(COUNTRY.SPAIN);
export const isUAECountry = isShopIn(COUNTRY.EMIRATES);
export const isTRCountry = isShopIn(COUNTRY.TURKEY);
export const isEUCountry = isShopIn(...EU);
export const doesShopCountryUseAccount = isShopIn(...PAID_TO_ACCOUNT);
