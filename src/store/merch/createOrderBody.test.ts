import { formatBelAddressToString } from '@/store/merch/belAddressOptions';
import { createOrderBody } from '@/store/merch/createOrderBody';
import { DELIVERY_TYPE } from '@/store/merch/merchConstants';
import type { OrderForm } from '@/store/merch/types';

const order = (fields: Partial<OrderForm>) =>
  ({ hint: {}, belAddress: {}, address: '', ...fields }) as OrderForm;

test('an order carries the parts of the address that say something, and the office chosen now', () => {
  const hint = { delivery: 300, flat: '', corner: null, entrance: 0, result: 'old', department_code: 'OLD' };
  const form = order({ hint, courier_reference: 'Green door' });
  expect(createOrderBody(form, false).address).toEqual({
    entrance: 0,
    result: '',
    department_code: 'OLD',
    courier_reference: 'Green door',
  });
  const office = { department_code: 'NEW', department_schedule: '9–20', department_street: 'Colom' };
  const toOffice = { ...form, deliveryType: DELIVERY_TYPE.CDEK_PVZ, office };
  expect(createOrderBody(toOffice, false).address).toEqual({ entrance: 0, result: '', ...office });
});

test('a Belarusian address is sent as typed', () => {
  const belAddress = { region: 'Брестская', block: '' };
  expect(createOrderBody(order({ hint: { result: 'x' }, belAddress }), true).address).toEqual(belAddress);
});

test('items go out in the order in which they were added, without those that were taken away', () => {
  const items = { 'item 22': '3', 'item 5': undefined, 'item 11': '1' };
  expect(createOrderBody(order(items), false).items).toEqual([
    { merch_product_id: 22, quantity: '3' },
    { merch_product_id: 11, quantity: '1' },
  ]);
});

const HOME = {
  postal_code: '225710',
  region: 'Брестская',
  area_with_type: 'Пинский',
  settlement_type: 'аг.',
  settlement: 'Парохонск',
  street_type: 'ул.',
  street: 'Садовая',
  house: '4',
};

test.each([
  [{ flat: '7' }, '225710, Брестская обл., район Пинский, ag. Парохонск, st. Садовая, д. 4, кв. 7'],
  [{ block: '2' }, '225710, Брестская обл., район Пинский, ag. Парохонск, st. Садовая, д. 4, корп. 2'],
  [{ region: 'г. Минск', area_with_type: '' }, '225710, City of Minsk, ag. Парохонск, st. Садовая, д. 4'],
])('a Belarusian address in one line, with %j', (more, line) => {
  expect(formatBelAddressToString({ ...HOME, ...more })).toBe(line);
});
