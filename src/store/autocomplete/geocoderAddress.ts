import { flag, integer, list, number, record, text, needed, type Content } from '@/core/answers/readers';

const point = record({ lat: needed(number), lng: needed(number) });

/** An address as the geocoder describes it: a suggestion, its details, or the address of a place on the map. */
export const geocoderAddress = record({
  /** The main text of a suggestion, under either of two names. */
  input: text,
  main: text,
  /** The grey text beside it. */
  secondary: text,
  /** By which the details of a suggestion are asked for. */
  geo_id: text,
  is_valid: flag,
  formatted_address: text,
  city_id: integer,
  city: record({ id: integer, name: text }),
  location: point,
  coordinates: point,
  /** What kind of place it is, for example "street_address" or "premise". */
  types: list(text),
  type: text,
});
export interface GeocoderAddress extends Content<typeof geocoderAddress> {
  /** It shows its `formatted_address`; an older record shows its `input`. */
  isNewFormat?: boolean;
}
