import { STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';

import { canChangeCourier, canManageStaff, describePlaces, needsCodesFirst } from './staffRules';

const accepted = {
  inAppStatus: STATUS.ACCEPTED,
  isCDEKOrder: false,
  isDeliveryByShop: false,
  isUsingQvDelivery: false,
  isSelfDelivered: false,
  isPickup: false,
};
const staffed = { courierID: 103, floristID: 104 };
const done = { inAppStatus: STATUS.COMPLETED };
const ME = 101;

test.each<[string, Partial<OrderRecord>, courier: string, florist: string]>([
  ['with nobody', {}, 'open', 'open'],
  ['with its people', staffed, 'changeable', 'changeable'],
  ['that is done, with its people', { ...staffed, ...done }, 'settled', 'settled'],
  ['that is done, with nobody', done, 'none', 'none'],
  ['that the user delivers', { ...staffed, courierID: ME }, 'none', 'changeable'],
  ['that is assembled', { ...staffed, inAppStatus: STATUS.PHOTO }, 'none', 'changeable'],
  ['that the customer fetches', { isPickup: true }, 'none', 'open'],
  ['that the marketplace’s courier has', { isUsingQvDelivery: true }, 'none', 'open'],
  ['that only that courier may have', { isUltraViolence: true }, 'none', 'open'],
  ['that the shop has taken over', { ...staffed, isDeliveryByShop: true }, 'none', 'none'],
])('an order %s', (_name, fields, courier, florist) => {
  const order = { ...accepted, ...fields };
  const facts = { isCourierKnown: Boolean(order.courierID), userID: ME };
  expect(describePlaces(order, facts)).toEqual({ courier, florist });
});

test.each<[string, Partial<OrderRecord>, isOfficer: boolean, canManage: boolean]>([
  ['an officer with an accepted order', {}, true, true],
  ['a florist', {}, false, false],
  ['an officer with a new order', { inAppStatus: STATUS.NEW }, true, false],
  ['an officer with a parcel', { isCDEKOrder: true }, true, false],
])('%s says who works on it: %p', (_name, fields, isOfficer, canManage) => {
  expect(canManageStaff({ ...accepted, ...fields }, isOfficer)).toBe(canManage);
});

test.each([
  ['the shop', false, false, true],
  ['a courier', false, true, false],
  ['a shop that has taken the delivery over', true, false, false],
])('%s changes the courier under way', (_name, isDeliveryByShop, isUserCourier, canChange) => {
  expect(canChangeCourier({ isDeliveryByShop }, isUserCourier)).toBe(canChange);
});

test.each([
  ['lacks a code and leaves with the courier', 1, false, true],
  ['lacks a code and is photographed first', 1, true, false],
  ['has its codes', 2, false, false],
])('an order that %s', (_name, stored, requiredPrevPhoto, isExpected) => {
  const code_nomenclature = Array.from({ length: stored }, (_, index) => ({ code: String(index) }));
  const wine = { id: 1, photo: '', cnt: 2, is_code_nomenclature: true, code_nomenclature };
  expect(needsCodesFirst({ ...accepted, requiredPrevPhoto, mainProducts: [wine] })).toBe(isExpected);
});
