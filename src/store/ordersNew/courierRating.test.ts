import { canRateCourier, isCourierUnrated } from '@/store/ordersNew/courierRating';
import { qvCourier, qvDeliveryInfo } from '@/store/ordersNew/orderTypes';

const brought = (orderStatus?: number, rating?: number) => ({
  isUsingQvDelivery: true,
  qvDelivery: qvDeliveryInfo({ orderStatus, courier: { name: 'Mario' } }),
  qvCourierInfo: qvCourier({ name: 'Mario', rating }),
});

test.each([
  ['has only accepted', brought(10), false],
  ['goes to the shop', brought(15), true],
  ['has arrived', brought(40), true],
  ['has arrived and was rated', brought(40, 5), false],
  ['is known without a status', brought(), false],
])('a courier who %s can be rated: %p', (_name, order, canRate) => {
  expect(canRateCourier(order)).toBe(canRate);
});

test.each([
  ['nobody has rated', brought(40), true],
  ['the shop has given no star', brought(40, 0), true],
  ['the shop has rated', brought(40, 1), false],
  [
    'the shop has rated on another screen',
    { ...brought(40), qvDelivery: qvDeliveryInfo({ courier: { rating: 4 } }) },
    false,
  ],
  ['didn’t bring the order', { ...brought(40), isUsingQvDelivery: false }, false],
  ['nobody has found', { isUsingQvDelivery: true }, false],
])('a courier whom %s is still to be rated: %p', (_name, order, isUnrated) => {
  expect(isCourierUnrated(order)).toBe(isUnrated);
});
