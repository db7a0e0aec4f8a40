import { isComplete, toDeliveryZone, type ZoneForm } from './zoneForm';

const FORM: ZoneForm = { distance: '3', price: ' 3,5 ', time: 60 };

test.each<[string, Partial<ZoneForm>, boolean]>([
  ['within the hour', {}, true],
  ['no time', { time: undefined }, false],
  ['no distance', { distance: '' }, false],
  ['a distance of nothing', { distance: '0' }, false],
  ['words', { distance: 'abc' }, false],
  ['a sum that could mean two', { price: '1,000' }, false],
  ['a later day without an hour', { time: 2000 }, false],
  ['a later day from midnight', { time: 2000, startTime: 0 }, false],
  ['a later day from ten', { time: 2000, startTime: 600 }, true],
])('%s', (_, change, expected) => expect(isComplete({ ...FORM, ...change })).toBe(expected));

test('a zone is sent with minutes or with a day and its hour, never with both', () => {
  const shared = { shop_id: 7, radius_to: '3', delivery_cost: '3.5' };
  const form = { ...FORM, startTime: 600 };
  expect(toDeliveryZone(7, form)).toEqual({ ...shared, delivery_day: 0, delivery_time: 60 });
  expect(toDeliveryZone(7, { ...form, time: 2000 })).toEqual({
    ...shared,
    delivery_day: 2,
    delivery_start_time: 600,
  });
});
