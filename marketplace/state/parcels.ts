import { CITIES, findPlace, suggestPlaces } from './places';

const COURIER = 100;
const TO_THE_DOOR = 300;
const POST = 500;

const VALENCIA = 1;
const TORRENT = 2;

/** How parcels reach each city. */
const DELIVERY_TYPES: Record<number, number> = { [VALENCIA]: COURIER, [TORRENT]: TO_THE_DOOR };

const POSTAL_CODES: Record<number, string> = { [VALENCIA]: '46003', [TORRENT]: '46900', 3: '46500' };

const POST_OFFICE = {
  department_street: 'Sagunto, Camí Reial, 52',
  department_schedule: 'Mon–Fri 8:30–20:30, Sat 9:30–13:00',
};

/** The parts of an address typed in one line: street, house, flat. What is not found stays away. */
export function parseAddress(text: string) {
  // A long number is the postal code, which the city tells as well.
  const [house = '', flat = ''] = (text.match(/\d+/g) ?? []).filter((number) => number.length < 5);
  const names = text.replace(/\d+/g, ' ').replace(/\b(flat|apt|apartment|office|piso)\b\.?/gi, ' ');
  const [suggested] = suggestPlaces(`${names} ${house}`);
  const place = suggested && findPlace(suggested.geo_id);
  if (!place) return { result: text, region_type: 'province', region: 'Valencia' };
  const delivery = DELIVERY_TYPES[place.city_id] ?? POST;
  return {
    result: [place.city.name, place.input, flat && `flat ${flat}`].filter(Boolean).join(', '),
    delivery,
    postal_code: POSTAL_CODES[place.city_id],
    region_type: 'province',
    region: 'Valencia',
    city: place.city.name,
    street: place.input.split(',')[0],
    house,
    flat_type: flat && 'flat',
    flat,
    city_fias_id: `city-${place.city_id}`,
    region_fias_id: 'region-valencia',
    geo_lat: place.location.lat,
    geo_lon: place.location.lng,
    ...(delivery === POST && POST_OFFICE),
  };
}

const office = (
  cityId: number,
  department_code: string,
  street: string,
  hours: string,
  at: [number, number],
) => ({
  cityId,
  department_code,
  department_street_short: street,
  department_street_full: `${CITIES[cityId]}, ${street}`,
  department_schedule: hours,
  lat: at[0],
  lng: at[1],
});

const OFFICES = [
  office(VALENCIA, 'VLC1', 'Carrer de Xàtiva, 15', 'Mon–Fri 9:00–21:00, Sat 10:00–18:00', [39.4672, -0.3768]),
  office(VALENCIA, 'VLC3', 'Carrer de Colom, 20', 'Mon–Sat 9:00–20:00', [39.4701, -0.3712]),
  office(VALENCIA, 'VLC7', 'Avinguda del Port, 88', 'Every day 10:00–22:00', [39.4652, -0.3467]),
  office(TORRENT, 'TRR1', 'Avinguda al Vedat, 31', 'Mon–Fri 10:00–20:00', [39.4359, -0.4677]),
  office(TORRENT, 'TRR2', 'Carrer de Gómez Ferrer, 4', 'Mon–Sat 9:00–14:00', [39.4373, -0.4659]),
];

/** The pick-up offices of a place that `parseAddress` named. */
export const listOffices = (place: string) =>
  OFFICES.filter(({ cityId }) => place === `city-${cityId}` || place === 'region-valencia').map(
    ({ cityId: _cityId, ...found }) => found,
  );

export const findOffice = (code: unknown) => OFFICES.find(({ department_code }) => department_code === code);
