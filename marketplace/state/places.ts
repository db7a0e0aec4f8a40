import { addressOf, country } from '../countries';

/** The name of a city by its number in the shop's country. */
export const cityOf = (id: number): string | undefined => country().cities[id - 1]?.name;

const HOUSE_STEP = 0.00004;
const OFFERED_HOUSES = [7, 14];

/** Letters without accents, as people type them. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase();

const describe = (index: number, house: number) => ({
  input: addressOf(index, house),
  secondary: `${cityOf(country().streets[index].city)}, ${country().name}`,
  geo_id: `${index}-${house}`,
});

/** Addresses that hold every typed word; a typed number is taken for the house. */
export function suggestPlaces(text: string) {
  const words = plain(text)
    .split(/[\s,]+/)
    .filter(Boolean);
  const house = Number(words.find((word) => /^\d+$/.test(word)) ?? 0);
  const names = words.filter((word) => !/^\d+$/.test(word));
  return country().streets.flatMap(({ name, city }, index) => {
    const full = plain(`${name} ${cityOf(city)}`);
    if (!names.length || !names.every((word) => full.includes(word))) return [];
    return (house ? [house] : [...OFFERED_HOUSES, 0]).map((number) => describe(index, number));
  });
}

/** A street without a house is not an address to deliver from. */
export function findPlace(geoId: string) {
  const [index, house] = geoId.split('-').map(Number);
  const found = country().streets[index];
  if (!found) return undefined;
  return {
    ...describe(index, house),
    formatted_address: `${addressOf(index, house)}, ${cityOf(found.city)}`,
    is_valid: house > 0,
    city_id: found.city,
    city: { id: found.city, name: cityOf(found.city)! },
    location: { lat: found.lat + house * HOUSE_STEP, lng: found.lng + house * HOUSE_STEP },
    types: [house ? 'street_address' : 'route'],
  };
}

/** The nearest street's address, at exactly the asked point. */
export function findPlaceAt(lat: number, lng: number) {
  const distances = country().streets.map((candidate) =>
    Math.hypot(candidate.lat - lat, candidate.lng - lng),
  );
  const nearest = Math.min(...distances);
  const index = distances.indexOf(nearest);
  const house = 1 + (Math.round(nearest / HOUSE_STEP) % 60);
  return { ...findPlace(`${index}-${house}`), location: { lat, lng } };
}
