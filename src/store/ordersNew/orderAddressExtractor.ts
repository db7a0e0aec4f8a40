import { number, text, untouched } from '@/core/answers/readers';
import type { OrderAddress, RawOrder } from '@/store/ordersNew/orderTypes';

const MAP_SEARCH = 'https://www.google.com/maps/search/';

const trim = (raw: unknown) => (text(raw) ?? '').trim();

function readGeocode(json: unknown): OrderAddress['geocode'] {
  if (typeof json !== 'string' || !json) return undefined;
  try {
    const place = untouched(JSON.parse(json));
    const [lat, lng] = [number(place?.lat), number(place?.lng)];
    return lat && lng ? { lat, lng } : undefined;
  } catch {
    return undefined;
  }
}

export function extract(raw: RawOrder): OrderAddress {
  const city = trim(raw.city_name);
  const address = trim(raw.plain_address);
  const geocode = readGeocode(raw.address_geocode);
  return {
    city,
    address: city ? address.replace(`${city}, `, () => '') : address,
    ...(raw.region_name ? { regionName: text(raw.region_name) } : {}),
    ...(geocode && { geocode }),
  };
}

/** A link that searches for the address on a web map; empty when there is nothing to search. */
export function getAddressUrl({ geocode, city, address }: OrderAddress): string {
  const place = geocode?.lat ? `${geocode.lat},${geocode.lng}` : city && address && `${city}, ${address}`;
  return place ? `${MAP_SEARCH}?api=1&query=${encodeURIComponent(place)}` : '';
}
