import { STATUS } from '@/store/ordersNew/orderConstants';
import { qvDeliveryInfo, type OrderRecord } from '@/store/ordersNew/orderTypes';

import { canChangeDelivery, canEnterDelivery } from './deliveryRules';

const accepted = {
  inAppStatus: STATUS.ACCEPTED,
  uid: { id: 1, type: 'order' },
  isDeliveryByShop: false,
};
/** Only the marketplace's courier may deliver. */
const byMarketplace = (search?: number): Partial<OrderRecord> => ({
  isUltraViolence: true,
  qvDelivery: qvDeliveryInfo({ courier: { status: search } }),
});

test.each<[string, Partial<OrderRecord>, string]>([
  ['an accepted order', {}, 'enter change'],
  ['a new order', { inAppStatus: STATUS.NEW }, ''],
  ['an order under way', { inAppStatus: STATUS.DELIVERY_COURIER }, 'enter change'],
  ['a delivered order', { inAppStatus: STATUS.COMPLETED }, ''],
  ['the training order', { uid: { id: 1, type: 'fake_order' } }, ''],
  ['an order that the shop has taken over', { isDeliveryByShop: true }, 'enter'],
  ['a courier who is waited for', byMarketplace(), 'enter change'],
  ['a courier who is searched', byMarketplace(1), 'enter change'],
  ['a courier who is found', byMarketplace(2), 'enter'],
  ['a courier on the way', { ...byMarketplace(1), inAppStatus: STATUS.DELIVERY_COURIER }, 'enter'],
  [
    'a marketplace that wants the time from its customer',
    { ...byMarketplace(), isShopCanEditAddressOrTime: false },
    'enter change',
  ],
])('%s leaves the shop: %s', (_name, fields, expected) => {
  const order = { ...accepted, ...fields };
  const rights = [canEnterDelivery(order, false) && 'enter', canChangeDelivery(order, false) && 'change'];
  expect(rights.filter(Boolean).join(' ')).toBe(expected);
});

test('a courier finds the delivery as the shop has settled it', () => {
  expect(canEnterDelivery(accepted, true)).toBe(false);
  expect(canChangeDelivery(accepted, true)).toBe(false);
});
