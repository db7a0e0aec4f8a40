import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import type { MainData } from '@/store/shop/shopRecord';

import { canDeliverFrom } from '../address/canDeliverFrom';

export interface MainDataValues {
  name: string;
  hasPickup: boolean;
  address: GeocoderAddress;
}

function describeAddress(address: GeocoderAddress): MainData {
  if (!canDeliverFrom(address)) return {};
  const { city_id, formatted_address, location } = address;
  return {
    city_id,
    ...(formatted_address && { address: formatted_address }),
    ...(location && { lat: location.lat, lng: location.lng }),
  };
}

/** What is sent about the shop: only what is known, so that nothing known before is emptied. */
export const describeMainData = ({ name, hasPickup, address }: MainDataValues): MainData => ({
  ...describeAddress(address),
  ...(name.trim() && { name: name.trim() }),
  is_pickup_delivery: hasPickup ? 1 : 0,
});
