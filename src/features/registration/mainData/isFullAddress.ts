import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';

const HOUSES = ['street_address', 'premise'];

/** Whether the address names a house in a known city, so that the marketplace can reckon with it. */
export const isFullAddress = (address: GeocoderAddress): boolean =>
  Boolean(address.city?.id || address.city_id) &&
  Boolean(
    address.is_valid || address.types?.some((type) => HOUSES.includes(type)) || address.type === 'house',
  );
