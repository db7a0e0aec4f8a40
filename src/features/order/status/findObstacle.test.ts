import type { OrderProduct } from '@/store/ordersNew/orderTypes';

import { findObstacle, type Obstacle } from './findObstacle';

const marked = (cnt: number, stored: number, isMarked = true): OrderProduct => ({
  id: 1,
  photo: '',
  cnt,
  is_code_nomenclature: isMarked,
  code_nomenclature: Array.from({ length: stored }, (_, index) => ({ code: String(index) })),
});

const qvOnly = { isUltraViolence: true };
const later = { isDeliveryBlocking: true };
const parcel = { isCDEKOrder: true };

test.each<[string, Parameters<typeof findObstacle>[0] | object, boolean, Obstacle | undefined]>([
  ['an ordinary order without an address', {}, true, undefined],
  ["the marketplace's courier without an address", { ...qvOnly, ...later }, true, 'data'],
  ["the marketplace's courier with all he needs", qvOnly, false, undefined],
  ['an order for a later day', { ...later, mainProducts: [marked(1, 0)] }, false, 'day'],
  ['a parcel for a later day', { ...parcel, ...qvOnly, ...later }, true, undefined],
  ['a parcel without its codes', { ...parcel, mainProducts: [marked(1, 0)] }, false, 'codes'],
  ['one code short', { mainProducts: [marked(3, 2)] }, false, 'codes'],
  ['all codes', { mainProducts: [marked(3, 3)] }, false, undefined],
  ['more codes than units', { mainProducts: [marked(1, 2)] }, false, undefined],
  ['no codes needed', { mainProducts: [marked(2, 0, false)] }, false, undefined],
])('%s', (_name, facts, isEmpty, expected) => {
  const order = {
    isCDEKOrder: false,
    isUltraViolence: false,
    isDeliveryBlocking: false,
    mainProducts: [],
    ...facts,
  };
  expect(findObstacle(order, isEmpty)).toBe(expected);
});
