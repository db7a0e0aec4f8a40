import { STATUS } from '@/store/ordersNew/orderConstants';

import { isShopLate } from './isShopLate';

const late = { isNotOnTime: true, isCDEKOrder: false, inAppStatus: STATUS.DELIVERY_COURIER };
const byMarketplace = { ...late, isUltraViolence: true };

test.each([
  ['an order under way', late, true],
  ['an order in time', { ...late, isNotOnTime: false }, false],
  ['a parcel', { ...late, isCDEKOrder: true }, false],
  ['an order that the marketplace carries', byMarketplace, false],
  ['an order that the marketplace waits for', { ...byMarketplace, inAppStatus: STATUS.PHOTO }, true],
])('%s is late by the shop: %p', (_name, order, isLate) => {
  expect(isShopLate(order)).toBe(isLate);
});
