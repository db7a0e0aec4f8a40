import type { OrderAddress, RawOrder } from '@/store/ordersNew/orderTypes';
import { toBlock, toTrimmedText } from '@/store/readRaw';

const MAP_SEARCH = 'https://www.google.com/maps/search/';

function readGeocode(text: unknown): OrderAddress['geocode'] {
  if (typeof text !== 'string' || !text) return undefined;
  try {
    const { lat, lng } = toBlock(JSON.parse(text));
    return lat && lng ? { lat: Number(lat), lng: Number(lng) } : undefined;
  } catch {
    return undefined;
  }
}

export function extract(raw: RawOrder): OrderAddress {
  const city = toTrimmedText(raw.city_name);
  const address = toTrimmedText(raw.plain_address);
  const geocode = readGeocode(raw.address_geocode);
  return {
    city,
    address: city ? address.replace(`${city}, `, () => '') : address,
    ...(raw.region_name ? { regionName: String(raw.region_name) } : {}),
    ...(geocode && { geocode }),
  };
}

/** A link that searches for the address on a web map; empty when there is nothing to search. */
export function getAddressUrl({ geocode, city, address }: OrderAddress): string {
  const place = geocode?.lat ? `${geocode.lat},${geocode.lng}` : city && address && `${city}, ${address}`;
  return place ? `${MAP_SEARCH}?api=1&query=${encodeURIComponent(place)}` : '';
}
