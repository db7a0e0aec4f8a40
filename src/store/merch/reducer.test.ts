import { MERCH_FETCH_ADDRESS_HINTS, MERCH_FORM_ORDER_EDIT_PREPARE } from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import { createOrderBody } from '@/store/merch/createOrderBody';
import { formatBelAddressToString } from '@/store/merch/belAddressOptions';
import { DELIVERY_TYPE } from '@/store/merch/merchConstants';
import {
  merchFormAddItem,
  merchFormPickCDEK_PVZ,
  merchFormRemoveItem,
  merchFormUpdateAddress,
  merchFormUpdateAddressBel,
  merchFormUpdateDeliveryType,
  merchFormUpdateDetails,
} from '@/store/merch/merchFormActions';
import { merch } from '@/store/merch/reducer';
import type { MerchAddressHint, MerchItem } from '@/store/merch/types';
import type { RootState } from '@/store/types';

const after = (...actions: AppAction[]) => actions.reduce(merch, merch(undefined, { type: '' }));

const found = (hint: MerchAddressHint) => ({
  type: fulfilled(MERCH_FETCH_ADDRESS_HINTS),
  payload: { data: { result: hint } },
});

const SPAIN = 87;
const BELARUS = 3;

const addressOf = (country: number, ...actions: AppAction[]) =>
  createOrderBody({ merch: after(...actions), shop: { country: { id: country } } } as unknown as RootState)
    .address;

test('typing drops the address that was found, and confirming it keeps its parts', () => {
  const hint = { result: 'Valencia, Carrer de Colom, 20', house: '20' };
  const hintAfter = (field: 'address' | 'comment', text: string) =>
    after(found(hint), merchFormUpdateAddress(field, text)).addressAutocomplete.data;
  expect(hintAfter('address', 'Valencia, Carrer de Colom, 2')).toEqual({});
  expect(hintAfter('address', hint.result)).toEqual(hint);
  expect(hintAfter('comment', 'Ring twice')).toEqual(hint);
});

test('an order carries the parts of the address that say something, and the office chosen now', () => {
  const hint = { delivery: 300, flat: '', corner: null, entrance: 0, result: 'old', department_code: 'OLD' };
  const steps = [found(hint), merchFormUpdateDetails('courier_reference', 'Green door')];
  expect(addressOf(SPAIN, ...steps)).toEqual({
    entrance: 0,
    result: '',
    department_code: 'OLD',
    courier_reference: 'Green door',
  });

  const office = { department_code: 'NEW', department_schedule: '9–20', department_street: 'Colom' };
  const toOffice = merchFormUpdateDeliveryType(DELIVERY_TYPE.CDEK_PVZ);
  expect(addressOf(SPAIN, ...steps, toOffice, merchFormPickCDEK_PVZ(office))).toEqual({
    entrance: 0,
    result: '',
    ...office,
  });
});

test('an order that is changed keeps its pick-up office whole', () => {
  const office = { department_code: 'VLC4', department_schedule: '9–20', department_street: 'Colom' };
  const address = { ...office, result: 'Valencia' };
  const order = { delivery_type: DELIVERY_TYPE.CDEK_PVZ, address, items: [] };
  const prepare = { type: MERCH_FORM_ORDER_EDIT_PREPARE, payload: { order, isBelCountry: false } };
  expect(addressOf(SPAIN, prepare)).toEqual(address);
});

test('a Belarusian address is sent as typed, and chooses the post', () => {
  const typed = merchFormUpdateAddressBel('region', 'Брестская');
  expect(after(typed).form.deliveryType).toBe(DELIVERY_TYPE.BEL_POST);
  expect(addressOf(BELARUS, found({ result: 'x' }), typed)).toMatchObject({ region: 'Брестская', block: '' });
  expect(addressOf(BELARUS, found({ result: 'x' }), typed)).not.toHaveProperty('result');
});

test('an item that was added twice is removed twice', () => {
  const item = { id: 5 } as MerchItem;
  const twice = after(merchFormAddItem(item), merchFormAddItem(item));
  expect(twice.form.items.map(({ quantity }) => quantity)).toEqual(['1', '1']);
  expect(merch(twice, merchFormRemoveItem(5)).form.items).toEqual([]);
});

test('an item that is sold out cannot be ordered even once', () => {
  const [soldOut, last] = after(
    merchFormAddItem({ id: 5, availableCount: 0 } as MerchItem),
    merchFormAddItem({ id: 6, availableCount: 1 } as MerchItem),
  ).form.items;
  expect([soldOut.hasCountError, last.hasCountError]).toEqual([true, undefined]);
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
  [
    { region: 'г. Минск', area_with_type: '' },
    '225710, City of Minsk, район , ag. Парохонск, st. Садовая, д. 4',
  ],
])('a Belarusian address in one line, with %j', (more, line) => {
  expect(formatBelAddressToString({ ...HOME, ...more })).toBe(line);
});
