import type { ProductFieldInfo } from '@/store/products/types';

import { toRules } from './toRules';

const LITRES = { id: 6, name: 'l' };
const KILOGRAMS = { id: 4, name: 'kg' };

const countries = [{ id: 20, name: 'Ecuador' }];

test.each<[string, string, ProductFieldInfo, unknown, unknown]>([
  ['a new name begins with its prefix', 'name', { prefix: 'Cake ' }, undefined, 'Cake '],
  ['a given name stays', 'name', { prefix: 'Cake ' }, 'Napoleon', 'Napoleon'],
  ['an absent value', 'brand', {}, null, ''],
  ['a number in a text field', 'kilocalories', {}, 250, '250'],
  ['a number in a measure', 'post_width', {}, { val: 12, measure: 1 }, { val: '12', measure: 1 }],
  ['a weight of the server', 'volume', {}, { val: '1.200', measure: 4 }, { val: '1.2', measure: 4 }],
  ['a switch that is off', 'is_post_delivery', {}, undefined, 0],
  ['a switch that is off unless it is touched', 'additional_text', { default: 0 }, undefined, false],
  ['a switch that is on unless it is touched', 'is_adults_only', { default: '1' }, undefined, true],
  ['a chosen id', 'nds', { values: [{ id: 2 }] }, 2, 2],
  [
    'the rows of a composition',
    'consist',
    {},
    [{ name: 'Rose', quantity: 3 }],
    [{ name: 'Rose', quantity: '3' }],
  ],
  [
    'a volume',
    'volume',
    { measure: [KILOGRAMS, LITRES] },
    { val: '1', measure: '6' },
    { val: '1', measure: '6' },
  ],
  [
    'a volume in a unit that this type of product does not have',
    'volume',
    { measure: [KILOGRAMS] },
    { val: '0.75', measure: 6 },
    { val: '', measure: 4 },
  ],
  ['a time without a default', 'production_time', { measure: [LITRES] }, undefined, { val: '', measure: 6 }],
  [
    'a row of a composition in such a unit',
    'consist',
    { measure: [KILOGRAMS] },
    [{ name: 'Sugar', quantity: '2', measure: 6 }],
    [{ name: 'Sugar', quantity: '', measure: 4 }],
  ],
  ['an empty list', 'material', {}, [], ['']],
  ['a stored country', 'manufacturer_country', { values: countries }, { id: 20, name: '' }, countries[0]],
  ['chosen selections', 'thematic_selections', {}, [{ id: 4 }, 5], [4, 5]],
])('%s', (_name, key, info, known, expected) => {
  expect(toRules({ [key]: info }, { [key]: known })[0].defaultValue).toEqual(expected);
});
