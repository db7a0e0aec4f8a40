import { productFormFields } from '@/store/products/productFormFields';
import type { ProductFieldInfo } from '@/store/products/types';

const rule = (key: string, info: ProductFieldInfo = {}) => productFormFields[key]!(info);
const required = { required: true };
const byPost = { is_post_delivery: 1 };
const val = (text: unknown) => ({ val: text, measure: 1 });
const range = { ...required, min_value: 1, max_value: 10 };
const choices = { ...required, values: [{ id: 5 }] };

test.each<[key: string, info: ProductFieldInfo, valid: unknown[], invalid: unknown[], form?: object]>([
  ['name', {}, ['Bo'], [' B ', '']],
  ['cost', {}, ['12,5', '0.1', 12], ['0', '', 'x', null, '1.200']],
  ['discount', {}, ['', '  ', '12.5', '99'], ['12,5', '100', '0', '-1']],
  ['description', required, ['a'], [' ', undefined]],
  ['description', {}, ['', 'a'], []],
  ['production_time', required, [val('2'), val('0,5')], [val(''), val('0'), undefined]],
  ['production_time', {}, [val(' ')], [val('0')]],
  // After a change of the stock the store holds the server's own number.
  ['availability_count', required, ['5', 5], ['', 0, '0', '1.200']],
  ['post_width', {}, [val(''), val('10,0'), val(10)], [val('10.5'), val('0')]],
  ['post_width', {}, [val('10')], [val('10.5'), val('')], byPost],
  ['post_weight', {}, [val('10.5'), val('0.125')], [val(''), val('0'), val('1.200')], byPost],
  ['min_order_count', range, [1, '10'], ['0', 11, '']],
  ['baloon_type', choices, [5], ['5', 0]],
  ['nds', choices, [5, '5'], ['', 0, 6]],
  ['gender', {}, ['', 9], []],
  ['order_in_list', required, ['1'], ['']],
  [
    'manufacturer_country',
    required,
    [{ id: 0, name: 'Spain' }],
    [
      { id: null, name: 'Spain' },
      { id: 3, name: ' ' },
    ],
  ],
  ['kilocalories', {}, ['', '12,5'], ['0', 12, '1.200']],
  ['is_delivery_post', required, [false, undefined], []],
])('%s with %j', (key, info, valid, invalid, form = {}) => {
  const check = (value: unknown) => rule(key, info).validate!(value, form as Record<string, unknown>);
  expect(valid.filter((value) => check(value) !== true)).toEqual([]);
  expect(invalid.filter((value) => check(value) !== false)).toEqual([]);
});

test('the form may know better whether a manufacturer has to be named', () => {
  const { validate } = rule('manufacturer_name', required);
  expect(validate!('', {}, { required: false })).toBe(true);
  expect(rule('importer_name').validate!('', {}, required)).toBe(false);
});

test('a composition names its faulty rows', () => {
  const row = (name: string, quantity: string) => ({ name, quantity, measure: 3 });
  const rows = [row('Rose', ''), row('', ''), row(' ', '2'), row('Tulip', '1,5')];
  expect(rule('consist').validate!(rows)).toEqual([
    { index: 0, field: 'quantity' },
    { index: 2, field: 'name' },
  ]);
  expect(rule('consist', required).validate!([row('', '')])).toEqual([{ index: 0, field: 'name' }]);
  expect(rule('consist', required).validate!([row('Rose', '3')])).toBe(true);
});

test('a field starts with what the server says, in a copy of its own', () => {
  const info = { default: val('3'), measure: [{ id: 8, name: 'h' }], items: [{ id: 2, name: 'x' }] };
  const { defaultValue } = rule('production_time', info);
  expect(defaultValue).toEqual(info.default);
  expect(defaultValue).not.toBe(info.default);
  expect(rule('consist', info).defaultValue).toEqual([{ name: '', quantity: '', measure: 8 }]);
  expect(rule('post_size_type', info).defaultValue).toBe(2);
  expect(rule('availability_count', { default: 1 }).defaultValue).toBe('1');
  expect(rule('is_adults_only', { is_adults_only_always_true: true, default: false }).defaultValue).toBe(
    true,
  );
});
