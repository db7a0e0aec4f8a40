import { addressOf, country } from '../countries';
import { cityOf, findPlace, suggestPlaces } from './places';

const COURIER = 100;
const TO_THE_DOOR = 300;
const POST = 500;

const FIRST_CITY = 1;
const SECOND_CITY = 2;

/** How parcels reach each city. */
const DELIVERY_TYPES: Record<number, number> = { [FIRST_CITY]: COURIER, [SECOND_CITY]: TO_THE_DOOR };

const describePostOffice = () => ({
  department_street: `${cityOf(3)}, ${addressOf(12, 52)}`,
  department_schedule: 'Mon–Fri 8:30–20:30, Sat 9:30–13:00',
});

/** The parts of an address typed in one line: street, house, flat. What is not found stays away. */
export function parseAddress(text: string) {
  // A long number is the postal code, which the city tells as well.
  const [house = '', flat = ''] = (text.match(/\d+/g) ?? []).filter((number) => number.length < 5);
  const names = text
    .replace(/\d+/g, ' ')
    .replace(/(?<!\p{L})(flat|apt|office|piso|кв|д|ул)\.?(?!\p{L})/giu, ' ');
  const [suggested] = suggestPlaces(`${names} ${house}`);
  const place = suggested && findPlace(suggested.geo_id);
  const city = country().cities[(place?.city_id ?? FIRST_CITY) - 1];
  if (!place) return { result: text, region_type: country().regionType, region: city.region };
  const delivery = DELIVERY_TYPES[place.city_id] ?? POST;
  return {
    result: [place.city.name, place.input, flat && `flat ${flat}`].filter(Boolean).join(', '),
    delivery,
    postal_code: city.postalCode,
    region_type: country().regionType,
    region: city.region,
    city: city.name,
    street: country().streets[Number(place.geo_id.split('-')[0])].name,
    house,
    flat_type: flat && 'flat',
    flat,
    city_fias_id: `city-${place.city_id}`,
    region_fias_id: 'region',
    geo_lat: place.location.lat,
    geo_lon: place.location.lng,
    ...(delivery === POST && describePostOffice()),
  };
}

const OFFICES = [
  { department_code: 'A1', street: 4, house: 15, department_schedule: 'Mon–Fri 9:00–21:00, Sat 10:00–18:00' },
  { department_code: 'A3', street: 2, house: 20, department_schedule: 'Mon–Sat 9:00–20:00' },
  { department_code: 'A7', street: 6, house: 88, department_schedule: 'Every day 10:00–22:00' },
  { department_code: 'B1', street: 11, house: 31, department_schedule: 'Mon–Fri 10:00–20:00' },
  { department_code: 'B2', street: 10, house: 4, department_schedule: 'Mon–Sat 9:00–14:00' },
];

function describeOffice({ street, house, ...office }: (typeof OFFICES)[number]) {
  const { location, city } = findPlace(`${street}-${house}`)!;
  const address = addressOf(street, house);
  return {
    ...office,
    department_street_short: address,
    department_street_full: `${city.name}, ${address}`,
    ...location,
  };
}

/** The pick-up offices of a place that `parseAddress` named. */
export const listOffices = (place: string) =>
  OFFICES.filter(
    ({ street }) => place === `city-${country().streets[street].city}` || place === 'region',
  ).map(describeOffice);

export function findOffice(code: unknown) {
  const office = OFFICES.find(({ department_code }) => department_code === code);
  return office && describeOffice(office);
}
