/** A little of the world for the geocoder: streets with the place of their first house. */
type Street = { name: string; cityId: number; lat: number; lng: number };

export const CITIES: Record<number, string> = { 1: 'Valencia', 2: 'Torrent', 3: 'Sagunto' };

const street = (name: string, cityId: number, lat: number, lng: number): Street => ({
  name,
  cityId,
  lat,
  lng,
});

const STREETS = [
  street('Carrer de la Pau', 1, 39.4736, -0.3733),
  street('Carrer de Cuba', 1, 39.4631, -0.3751),
  street('Carrer de Colom', 1, 39.4697, -0.3716),
  street('Carrer de Sorní', 1, 39.4708, -0.3677),
  street('Carrer de Xàtiva', 1, 39.4672, -0.3774),
  street('Carrer de Sueca', 1, 39.4622, -0.3737),
  street('Avinguda del Port', 1, 39.4677, -0.3512),
  street('Avinguda de Blasco Ibáñez', 1, 39.4759, -0.3487),
  street('Plaça de la Reina', 1, 39.4744, -0.3755),
  street('Plaça del Mercat', 1, 39.4738, -0.3792),
  street('Carrer de Gómez Ferrer', 2, 39.4371, -0.4661),
  street('Avinguda al Vedat', 2, 39.4347, -0.4689),
  street('Camí Reial', 3, 39.6793, -0.2784),
];

const HOUSE_STEP = 0.00004;
const OFFERED_HOUSES = [7, 14];

/** Letters without accents, as people type them. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase();

const textOf = ({ name }: Street, house: number) => (house ? `${name}, ${house}` : name);

const describe = (index: number, house: number) => ({
  input: textOf(STREETS[index], house),
  secondary: `${CITIES[STREETS[index].cityId]}, Spain`,
  geo_id: `${index}-${house}`,
});

/** Addresses that hold every typed word; a typed number is taken for the house. */
export function suggestPlaces(text: string) {
  const words = plain(text)
    .split(/[\s,]+/)
    .filter(Boolean);
  const house = Number(words.find((word) => /^\d+$/.test(word)) ?? 0);
  const names = words.filter((word) => !/^\d+$/.test(word));
  return STREETS.flatMap(({ name, cityId }, index) => {
    const full = plain(`${name} ${CITIES[cityId]}`);
    if (!names.length || !names.every((word) => full.includes(word))) return [];
    return (house ? [house] : [...OFFERED_HOUSES, 0]).map((number) => describe(index, number));
  });
}

/** A street without a house is not an address to deliver from. */
export function findPlace(geoId: string) {
  const [index, house] = geoId.split('-').map(Number);
  const found = STREETS[index];
  if (!found) return undefined;
  return {
    ...describe(index, house),
    formatted_address: `${textOf(found, house)}, ${CITIES[found.cityId]}`,
    is_valid: house > 0,
    city_id: found.cityId,
    city: { id: found.cityId, name: CITIES[found.cityId] },
    location: { lat: found.lat + house * HOUSE_STEP, lng: found.lng + house * HOUSE_STEP },
    types: [house ? 'street_address' : 'route'],
  };
}

/** The nearest street's address, at exactly the asked point. */
export function findPlaceAt(lat: number, lng: number) {
  const distances = STREETS.map((candidate) => Math.hypot(candidate.lat - lat, candidate.lng - lng));
  const nearest = Math.min(...distances);
  const index = distances.indexOf(nearest);
  const house = 1 + (Math.round(nearest / HOUSE_STEP) % 60);
  return { ...findPlace(`${index}-${house}`), location: { lat, lng } };
}
