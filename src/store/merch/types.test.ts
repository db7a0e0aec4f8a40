import { merchAddress, merchOrder } from '@/store/merch/types';

test('an order reads the same in every dialect', () => {
  const items = [{ merch_product_id: 11, quantity: 2, price: 6.5, name: 'Cards', photo: '' }];
  const order = { id: 318, status: 100, payment_status: 0, items, recipient_name: '' };
  const loose = {
    ...{ id: '318', status: '100', payment_status: '0', address: null, recipient_name: null },
    items: { 1: { merch_product_id: '11', quantity: '2', price: '6.5', name: 'Cards', photo: null } },
  };
  expect(merchOrder(loose)).toEqual(merchOrder(order));
  expect(merchOrder(loose)).toMatchObject({ ...order, address: {} });
});

test('an address keeps what only the marketplace knows, and nothing that can’t be shown', () => {
  expect(
    merchAddress({ house: 14, geo_lat: '39.47', street: {}, flat: null, kladr: { id: 7 }, floor: 0 }),
  ).toEqual({ house: '14', geo_lat: 39.47, kladr: { id: 7 }, floor: 0 });
});
