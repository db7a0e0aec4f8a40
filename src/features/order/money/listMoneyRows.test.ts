import { STATE } from '@/store/ordersNew/orderConstants';

import { listMoneyRows, type MoneyFacts } from './listMoneyRows';

const accepted: MoneyFacts = {
  isUserFlorist: false,
  isUserCourier: false,
  isOrderInWork: true,
  state: STATE.ACCEPTED,
  isCDEKOrder: false,
  isPickup: false,
  isFakeOrder: false,
  appSettingCluster: 'ru',
};
const done = { isOrderInWork: false, state: STATE.COMPLETED };

test.each<[string, Partial<MoneyFacts>, string]>([
  ['an officer with an accepted order', {}, 'promo invoice details reject'],
  ['an officer in another country', { appSettingCluster: 'eu' }, 'invoice details reject'],
  ['a florist', { isUserFlorist: true }, 'invoice details'],
  ['a courier', { isUserCourier: true }, ''],
  ['a new order', { isOrderInWork: false, state: STATE.NEW_DEFAULT }, 'details reject'],
  ['a completed order', done, 'promo details'],
  ['an order that the officer delivers', { state: STATE.DELIVERY_CURRENT_USER }, 'promo details reject'],
  ['the training order', { isFakeOrder: true }, 'promo details'],
  ['a parcel under way', { isCDEKOrder: true, state: STATE.DELIVERY_OTHER_USER }, 'promo invoice details'],
  ['a parcel in the shop', { isCDEKOrder: true }, 'promo invoice details reject'],
  ['an order to be picked up', { isPickup: true }, 'promo invoice details'],
  ['a courier who has accepted', { qvDelivery: { orderStatus: 10 } }, 'promo invoice details reject'],
  ['a courier on the way to the shop', { qvDelivery: { orderStatus: 15 } }, 'promo invoice details'],
])('%s', (_who, facts, rows) => {
  expect(listMoneyRows({ ...accepted, ...facts }).join(' ')).toBe(rows);
});
