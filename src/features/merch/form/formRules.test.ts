import { DELIVERY_TYPE } from '@/store/merch/merchConstants';
import type { MerchFormItem, OrderForm } from '@/store/merch/types';

import {
  canLookUp,
  canOrder,
  CAPITAL,
  isBelAddressComplete,
  isRecipientComplete,
  isWayComplete,
} from './formRules';

const { COURIER_INTER, COURIER_OUT, CDEK_HOUSE, CDEK_PVZ, POST } = DELIVERY_TYPE;

test.each([
  ['nothing', [], false],
  ['what there is', [false, false], true],
  ['too much of one item', [false, true], false],
])('%s can be ordered: %s', (_what, errors, isPossible) => {
  const items = errors.map((isTooMuch) => ({ isTooMuch }) as MerchFormItem);
  expect(canOrder(items)).toBe(isPossible);
});

test('an address is looked up from its eighth letter on', () =>
  expect(['Colom 2', 'Colom 20'].map(canLookUp)).toEqual([false, true]));

test.each([
  ['Ann', '34699111222', true],
  ['', '34699111222', false],
  ['Ann', '3469', false],
])('a parcel for %j with the phone %j finds its recipient: %s', (recipient_name, recipient_phone, isFound) =>
  expect(isRecipientComplete({ recipient_name, recipient_phone } as OrderForm)).toBe(isFound),
);

test.each([
  [COURIER_INTER, 'Gate', '', false],
  [COURIER_INTER, ' Gate ', '', false],
  [COURIER_INTER, 'Gates', '', true],
  [COURIER_OUT, 'Gate', 'X1', false],
  [CDEK_HOUSE, 'Gate', 'X1', false],
  [CDEK_HOUSE, 'Gates', '', true],
  [CDEK_PVZ, 'Gates', '', false],
  [CDEK_PVZ, '', 'X1', true],
  [POST, '', '', true],
])('delivery %i with the landmark %j and the office %j is complete: %s', (type, landmark, office, isDone) =>
  expect(isWayComplete(type, landmark, { department_code: office })).toBe(isDone),
);

const VILLAGE = {
  postal_code: '225710',
  region: 'Брестская',
  area_with_type: 'Пинский р-н',
  settlement_type: 'д.',
  settlement: 'Парохонск',
  street_type: 'ул.',
  street: 'Новая',
  house: '1',
};

test.each([
  ['whole', {}, true],
  ['without a code', { postal_code: undefined }, false],
  ['with a digit too few', { postal_code: '22571' }, false],
  ['without a region', { region: '' }, false],
  ['without a district', { area_with_type: '' }, false],
  ['in the capital, without a district', { area_with_type: '', region: CAPITAL.value }, true],
  ['without a house', { house: '' }, false],
])('the post finds a Belarusian address that is %s: %s', (_what, change, isFound) =>
  expect(isBelAddressComplete({ ...VILLAGE, ...change })).toBe(isFound),
);
