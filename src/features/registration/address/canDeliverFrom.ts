import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';

/** Whether the marketplace takes the address for a shop's: one without a house it doesn't. */
export const canDeliverFrom = ({ city_id, is_valid }: GeocoderAddress): boolean =>
  Boolean(city_id && is_valid);
