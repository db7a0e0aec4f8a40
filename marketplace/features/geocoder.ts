import { fail, ok, type Feature } from '../api';
import { findPlace, findPlaceAt, suggestPlaces } from '../state/places';

export const geocoder: Feature = (api) => {
  api.get('second', 'geocoder/autocomplete/', ({ text }) => ok(suggestPlaces(text('input'))));
  api.get('second', 'geocoder/byKey/', ({ text }) => {
    const place = findPlace(text('geoId'));
    return place ? ok(place) : fail('We know no such place');
  });
  api.get('second', 'geocoder/byCoordinate/', ({ number }) => ok(findPlaceAt(number('lat'), number('lng'))));
};
