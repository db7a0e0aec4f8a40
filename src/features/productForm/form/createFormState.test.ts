import { productFormFields } from '@/store/products/productFormFields';
import type { ProductFields } from '@/store/products/types';

import { createFormState, type FormState } from './createFormState';

const amount = (val = '') => ({ val, measure: 1 });
const size = { default: amount() };
const foreign = { id: 20, name: 'Ecuador' };
// Ids come as numbers and as texts.
const own = { id: '7', name: 'Spain' };

const maker: ProductFields = {
  manufacturer_country: { shop_country_id: 7 },
  is_shop_produced_product: {},
  manufacturer_name: {},
  manufacturer_address: {},
  importer_name: {},
  importer_address: {},
};
const stock: ProductFields = {
  availability_count: { required: true },
  production_time: { required: true, default: amount() },
};
const delivery: ProductFields = {
  is_delivery_post: {},
  shipment_time: { required: true, default: amount() },
};
const parcel: ProductFields = {
  is_post_delivery: {},
  post_width: size,
  post_height: size,
  post_length: size,
  post_weight: size,
};

const write = (form: FormState, key: string, value: unknown) => form.get().fields[key].setValue(value);

function open(infos: ProductFields, values: Record<string, unknown> = {}) {
  const form = createFormState({
    infos,
    isDirty: false,
    rules: Object.keys(infos).map((key) => productFormFields[key]!(infos[key])),
  });
  Object.entries(values).forEach(([key, value]) => write(form, key, value));
  return form;
}

const faultsOf = (form: FormState) =>
  Object.entries(form.get().fields).flatMap(([key, { hasError }]) => (hasError ? key : []));

test.each<[string, ProductFields, Record<string, unknown>, string[]]>([
  ['an empty required name', { name: {} }, {}, ['name']],
  ['neither stock nor time', stock, {}, ['availability_count', 'production_time']],
  ['a time in place of stock', stock, { production_time: amount('3') }, []],
  ['stock in place of a time', stock, { availability_count: '2' }, []],
  ['no time for the courier', delivery, {}, ['shipment_time']],
  ['by post without a courier', delivery, { is_delivery_post: true }, []],
  [
    'a wrong time beside the post',
    delivery,
    { is_delivery_post: true, shipment_time: amount('x') },
    ['shipment_time'],
  ],
  ['no country of the maker', maker, {}, []],
  [
    'a maker abroad',
    maker,
    { manufacturer_country: foreign },
    ['manufacturer_name', 'manufacturer_address', 'importer_name', 'importer_address'],
  ],
  [
    'another maker at home',
    maker,
    { manufacturer_country: own },
    ['manufacturer_name', 'manufacturer_address'],
  ],
  ['made by the shop', maker, { manufacturer_country: own, is_shop_produced_product: 1 }, []],
])('before it is sent: %s', (_name, infos, values, expected) => {
  const form = open(infos, values);
  expect(form.checkAll()).toBe(expected.length === 0);
  expect(faultsOf(form)).toEqual(expected);
  expect(form.get().told).toEqual(expected);
});

test('a parcel needs its sizes as soon as it goes by post', () => {
  const form = open(parcel, { is_post_delivery: 1 });
  expect(faultsOf(form)).toEqual(['post_width', 'post_height', 'post_length', 'post_weight']);
  write(form, 'is_post_delivery', 0);
  expect(faultsOf(form)).toEqual([]);
});

test('a chosen country settles what was missing until the next check', () => {
  const form = open(maker, { manufacturer_country: foreign });
  form.checkAll();
  write(form, 'manufacturer_country', own);
  expect(faultsOf(form)).toEqual([]);
  expect(form.checkAll()).toBe(false);
  // Nothing else does, but that the shop made it itself.
  write(form, 'importer_name', 'Sweet Trade');
  expect(faultsOf(form)).toEqual(['manufacturer_name', 'manufacturer_address']);
  write(form, 'is_shop_produced_product', 1);
  expect(faultsOf(form)).toEqual([]);
});

test('writing one field leaves the others the same objects', () => {
  const form = open({ name: {}, brand: {} });
  const { brand, name } = form.get().fields;
  write(form, 'name', 'Roses');
  expect(form.get().fields.brand).toBe(brand);
  expect(form.get().fields.name).not.toBe(name);
  expect(form.get().fields.name.setValue).toBe(name.setValue);
});
