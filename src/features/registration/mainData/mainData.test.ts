import { describeMainData } from './describeMainData';
import { isFullAddress } from './isFullAddress';

const HOUSE = {
  city_id: 3,
  is_valid: true,
  formatted_address: 'Calle Mayor, 7, Madrid',
  location: { lat: 40.4, lng: -3.7 },
};

test.each([
  ['a valid one in a known city', HOUSE, true],
  [
    'a house that the server doesn’t vouch for',
    { city_id: 3, is_valid: false, types: ['street_address'] },
    true,
  ],
  ['a building by its city’s record', { city: { id: 3 }, types: ['premise'] }, true],
  ['a house by its kind', { city_id: 3, type: 'house' }, true],
  ['a street', { city_id: 3, types: ['route'] }, false],
  ['a valid one without a city', { is_valid: true }, false],
  ['none', {}, false],
])('a full address: %s', (_name, address, expected) => {
  expect(isFullAddress(address)).toBe(expected);
});

test.each([
  [
    'everything',
    { name: ' Peony ', hasPickup: true, address: HOUSE },
    {
      city_id: 3,
      address: 'Calle Mayor, 7, Madrid',
      lat: 40.4,
      lng: -3.7,
      name: 'Peony',
      is_pickup_delivery: 1,
    },
  ],
  [
    'an address without its place',
    { name: '', hasPickup: false, address: { ...HOUSE, location: undefined } },
    { city_id: 3, address: 'Calle Mayor, 7, Madrid', is_pickup_delivery: 0 },
  ],
  [
    'blanks for a name, and an unproven address',
    { name: '   ', hasPickup: false, address: { ...HOUSE, is_valid: false } },
    { is_pickup_delivery: 0 },
  ],
])('is sent about a shop: %s', (_name, form, expected) => {
  expect(describeMainData(form)).toEqual(expected);
});
