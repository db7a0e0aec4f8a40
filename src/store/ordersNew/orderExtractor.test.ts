import { getFakeOrder } from '@/store/ordersNew/fakeOrder';
import * as orderAddressExtractor from '@/store/ordersNew/orderAddressExtractor';
import * as orderExtractor from '@/store/ordersNew/orderExtractor';
import * as orderReviewsExtractor from '@/store/ordersNew/orderReviewsExtractor';
import * as orderTimeExtractor from '@/store/ordersNew/orderTimeExtractor';
import type { RawOrder } from '@/store/ordersNew/orderTypes';

import { describeOrder } from '../../../marketplace/orderDesk';
import { orders } from '../../../marketplace/state/orders';

const NOW = Date.UTC(2026, 4, 5, 20, 30);

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const extract = (raw: RawOrder) => orderExtractor.extract(raw, orderTimeExtractor.extract(raw));

const CDEK = { deliverytype: 31, delivery_settings: { transfer_type: 1, date_from: '2026-03-05' } };

test.each<[string, RawOrder, Record<string, unknown>]>([
  [
    'an order of the shop’s own books',
    { type: 'crm' },
    { type: 'crm-usual', uid: { id: NaN, type: 'crm-usual' } },
  ],
  ['no time to accept', {}, { timeBeforeTransfer: 180 }],
  ['a time to accept of "0"', { time_to_accept: '0' }, { timeBeforeTransfer: 0 }],
  ['a parcel type without a parcel', { deliverytype: 31 }, { isCDEKOrder: false, isUsingQvDelivery: false }],
  ['a parcel', { ...CDEK, courier: { id: 5 } }, { isCDEKOrder: true, courierID: null }],
  ['the marketplace’s courier, as text', { deliverytype: '23' }, { isUsingQvDelivery: true }],
  [
    'a courier without an id',
    { courier: { id: '', phone: '+7 (900) 123-45-67' } },
    { courierID: 79001234567 },
  ],
  ['a pick-up code', { pickup_code: 1234567 }, { pickupCode: '123 45 67', deliveryCode: 1234567 }],
  ['a short pick-up code', { pickup_code: '12345' }, { pickupCode: '12345' }],
  ['a skipped photo', { status: 2, flowphoto_prev_skipped: 1 }, { inAppStatus: 'photo' }],
  ['a packed parcel', { ...CDEK, status: '2', real_status: 10 }, { inAppStatus: 'photo' }],
  ['ready for pick-up', { status: 7 }, { inAppStatus: 'courier' }],
  ['done', { status: 3 }, { inAppStatus: 'completed' }],
  [
    'cancelled by the customer',
    { status: 4, has_client_refuse: 1 },
    { inAppStatus: 'missed_refuse', isMissed: true },
  ],
  [
    'refused while under way',
    { refuse: 5, status: 4, risk_of_delay: 1 },
    { shopClientRefused: true, hasRiskOfDelay: false, hasAnyDelay: false },
  ],
  ['accepted, and then refused', { refuse: 5, status: 2 }, { shopClientRefused: true }],
  ['a late order', { status: 2, not_on_time: 1 }, { isNotOnTime: true, hasAnyDelay: true }],
  ['one phone for both', { phone: '1', custphone: '1' }, { receiverIsCustomer: true }],
  [
    'a word against one phone for both',
    { phone: '1', custphone: '1', receiverIsCustomer: 0 },
    { receiverIsCustomer: false },
  ],
  ['no word on the photo', {}, { requiredPrevPhoto: true }],
  ['no photo wanted', { required_prevphoto: false }, { requiredPrevPhoto: false }],
  ['a photo without a scheme', { photo: '//x.example/a.jpg' }, { photo: 'https://x.example/a.jpg' }],
  ['a photo that is none', { photo: false, florist: null, products: null }, { photo: '', mainProducts: [] }],
  [
    'a marketplace order',
    { is_marketplace: 1, customer_paid_desc: 9, sum_formula: { formula: 'x' } },
    {
      isMarketplace: true,
      sumFormula: { formula: 'x', marketPlacePaid: 9 },
    },
  ],
])('reads %s', (_name, raw, expected) => expect(extract(raw)).toMatchObject(expected));

test('leaves out what the server does not send, so that a merge keeps it', () => {
  const record = extract({ id: 1, sum: 0 });
  expect(record).toHaveProperty('sum', 0);
  const absent = [
    'courierLeft',
    'qvDelivery',
    'courierID',
    'isDeliveryToday',
    'mailDelivery',
    'sumFormula',
    'chatID',
  ];
  for (const field of absent) expect(record).not.toHaveProperty(field);
});

test('a parcel’s dates read as day and month', () => {
  expect(extract(CDEK).mailDelivery).toEqual({ transfer_type: 1, date_from: '5 March' });
});

// It is 22:30 in the shop and 20:30 in Greenwich.
const at = (text: string) => ({ status: 2, dt_from: text, dt_to: text, dt_type: 2, dt_offset: 120 });

test.each<[string, Record<string, unknown>]>([
  [
    '2026-05-05 23:59:00',
    { isDeliveryToday: true, isDeliveryTomorrow: false, minutesToDelivery: 89, isHot: true },
  ],
  [
    '2026-05-06 00:00:00',
    { isDeliveryToday: false, isDeliveryTomorrow: true, minutesToDelivery: 90, isHot: true },
  ],
  ['2026-05-06 00:01:00', { minutesToDelivery: 91, isHot: false }],
  ['2026-05-06 05:59:00', { isDeliveryInNight: true, isDeliveryInMorning: false }],
  ['2026-05-06 06:00:00', { isDeliveryInNight: false, isDeliveryInMorning: true }],
  ['2026-05-06 13:59:00', { isDeliveryBlocking: false, isDeliveryInFuture: true }],
  ['2026-05-06 14:00:00', { isDeliveryBlocking: true }],
  ['2026-05-07 08:00:00', { isDeliveryBlocking: true, isDeliveryTomorrow: false }],
  ['2026-05-05 22:30:00', { minutesToDelivery: 0, isHot: false }],
  ['2026-05-05 22:31:00', { minutesToDelivery: 1, isHot: true }],
  ['2026-05-05 22:00:00', { minutesToDelivery: -30, isHot: false, isDeliveryToday: true }],
])('a delivery at %s', (text, expected) => expect(extract(at(text))).toMatchObject(expected));

test.each<[string, RawOrder, Record<string, unknown>]>([
  [
    'a window',
    { ...at('2026-05-05 10:00:00') },
    { from: Date.UTC(2026, 4, 5, 8) / 1000, type: 'GENERAL', offset: 120 },
  ],
  [
    'no offset',
    { dt_from: '2026-05-05 10:00:00', dt_offset: 0 },
    { from: Date.UTC(2026, 4, 5, 7) / 1000, offset: 180 },
  ],
  [
    'a single moment',
    { type: 'crm-standalone', day: '05.05.2026', deliverytime: '10:00:00', dt_offset: 'x' },
    {
      from: Date.UTC(2026, 4, 5, 7) / 1000,
      to: Date.UTC(2026, 4, 5, 7) / 1000,
      type: 'GENERAL',
      offset: 180,
    },
  ],
])('reads the time of %s', (_name, raw, expected) =>
  expect(orderTimeExtractor.extract(raw)).toMatchObject(expected),
);

test.each([undefined, '', 'soon', '0000-00-00 00:00:00'])('finds no moment in %p', (text) => {
  expect(orderTimeExtractor.extract({ dt_from: text, dt_type: 9 })).toEqual({ offset: 180 });
});

test('reads the address without its city', () => {
  const raw = {
    city_name: ' Moscow ',
    plain_address: 'Moscow, Tverskaya 1',
    address_geocode: '{"lat":"55.75","lng":37.61}',
  };
  const address = orderAddressExtractor.extract(raw);
  expect(address).toEqual({ city: 'Moscow', address: 'Tverskaya 1', geocode: { lat: 55.75, lng: 37.61 } });
  expect(orderAddressExtractor.getAddressUrl(address)).toMatch(
    /maps\/search\/\?api=1&query=55\.75%2C37\.61$/,
  );
  expect(orderAddressExtractor.getAddressUrl({ ...address, geocode: undefined })).toMatch(
    /query=Moscow%2C%20Tverskaya%201$/,
  );
  expect(
    orderAddressExtractor.getAddressUrl(
      orderAddressExtractor.extract({ city_name: 'Moscow', address_geocode: '{lat' }),
    ),
  ).toBe('');
  expect(orderAddressExtractor.extract({ plain_address: 'Main street, 5' }).address).toBe('Main street, 5');
});

test('reads the reviews in the order of the answer', () => {
  const reviews = {
    receiver: { type: 'receiver', flow_rate: '5' },
    none: null,
    sender: { type: 'sender', shop_rate: 4, id: '7' },
  };
  expect(orderReviewsExtractor.extract({ reviews })).toMatchObject([
    { type: 'recipient', flowRate: 5, courierRate: NaN },
    { type: 'sender', communicationRate: 4, id: 7 },
  ]);
  expect(orderReviewsExtractor.extract({ reviews: [] })).toEqual([]);
});

const SUMS = ['sum', 'sumIncome', 'sumFormula', 'transferPrices', 'amount'];

/** How careless servers write the same: numbers as texts, flags as 1 and 0, empty records as lists, lists numbered from 1. */
function loosen(value: unknown): unknown {
  if (typeof value === 'boolean') return Number(value);
  if (typeof value === 'number') return String(value);
  if (typeof value !== 'object' || value === null) return value;
  if (Object.keys(value).length === 0) return [];
  if (Array.isArray(value)) {
    return Object.fromEntries(value.map((entry, index) => [index + 1, loosen(entry)]));
  }
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, loosen(inner)]));
}

test('orders read the same however loosely they are written', () => {
  const shown = (raw: RawOrder) => {
    // Sums stay as they were written, and are formatted when they are shown.
    const text = JSON.stringify(extract(raw), (key, value) => (SUMS.includes(key) ? undefined : value));
    return JSON.parse(text);
  };
  for (const order of orders) {
    const raw = describeOrder(order) as RawOrder;
    expect(shown(loosen(raw) as RawOrder)).toEqual(shown(raw));
  }
});

test.each([
  'surcharge',
  'detailing',
  'qvDelivery',
  'delivery_settings',
  'products',
  'custname',
  'courier',
  'reviews',
])('nothing in %s does harm', (key) => {
  for (const odd of [null, {}, [], [null], 'odd', 5, true, { 1: null }, { courier: 7, schedule: 3 }]) {
    expect(extract({ ...CDEK, id: 1, [key]: odd })).toMatchObject({ id: 1, detailing: expect.any(Array) });
  }
});

test('the order to learn on is due in three hours, wherever the phone is', () => {
  expect(extract(getFakeOrder()).minutesToDelivery).toBe(180);
});
