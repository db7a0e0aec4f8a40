import { describeHint, isComplete } from './addressHint';

const FOUND = {
  delivery: 100,
  result: 'Moscow, Tverskaya 14',
  postal_code: '125009',
  region: 'Moscow',
  street: 'Tverskaya',
  house: '14',
};

test('an address is complete when the marketplace can deliver to it', () => {
  expect(isComplete(FOUND)).toBe(true);
  for (const part of Object.keys(FOUND)) expect(isComplete({ ...FOUND, [part]: '' })).toBe(false);
});

test.each([
  ['г', 'Moscow', 'г Moscow'],
  ['обл', 'Moscow', 'Moscow обл'],
  ['кр', 'Moscow', 'Moscow'],
  ['обл', '', ''],
])('a region of the kind %j named %j is written %j', (region_type, region, written) => {
  expect(describeHint({ region_type, region })[1].value).toBe(written);
});

test('a missing part keeps its line', () => {
  const [, , , street, house, flat] = describeHint({
    street_type: 'ул',
    street: 'Tverskaya',
    flat_type: 'кв',
  });
  expect([street.value, house.value, flat.value]).toEqual(['ул Tverskaya', '—', 'кв —']);
});
