interface Point {
  lat: number | string;
  lng: number | string;
}

/** An address as the geocoder describes it: a suggestion, its details, or the address of a place on the map. */
export interface GeocoderAddress {
  /** The main text of a suggestion, under either of two names. */
  input?: string;
  main?: string;
  /** The grey text beside it. */
  secondary?: string;
  /** By which the details of a suggestion are asked for. */
  geo_id?: string;
  is_valid?: boolean;
  formatted_address?: string;
  city_id?: number;
  city?: { id?: number; name?: string };
  location?: Point;
  coordinates?: Point;
  /** What kind of place it is, for example "street_address" or "premise". */
  types?: string[];
  type?: string;
  /** It shows its `formatted_address`; an older record shows its `input`. */
  isNewFormat?: boolean;
}
