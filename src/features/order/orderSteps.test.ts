import { send } from '@/store/changes/changeActions';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { orderStep } from '@/store/ordersNew/orderChanges';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { getOrder } from '@/store/ordersNew/selectors';
import type { StaffMember } from '@/store/staff/reducer';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';

import * as orderSteps from './orderSteps';
import type { OrderStep } from './orderSteps';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();

const NEW = 50415;
const ACCEPTED = 50410;
const SEARCHED_FOR = 50396;
const NOBODY_FOUND = 50389;
const PARCEL = 50403;
const leo = { id: 103, phone: '34600000103' } as StaffMember;
const taxi = { id: 34655000111, phone: '34655000111', outsource: true } as StaffMember;

test.each<[keyof typeof orderSteps, number, (order: OrderRecord) => OrderStep]>([
  ['accept', NEW, orderSteps.accept],
  ['assemble', ACCEPTED, orderSteps.assemble],
  ['assemble', PARCEL, orderSteps.assemble],
  ['deliver', ACCEPTED, orderSteps.deliver],
  ['deliver', PARCEL, orderSteps.deliver],
  ['offerPickup', ACCEPTED, orderSteps.offerPickup],
  ['giveToCourier', ACCEPTED, (order) => orderSteps.giveToCourier(order, leo)],
  ['giveToCourier', ACCEPTED, (order) => orderSteps.giveToCourier(order, taxi)],
  ['giveToFlorist', ACCEPTED, (order) => orderSteps.giveToFlorist(order, { ...leo, id: 105 })],
  ['setOff', ACCEPTED, (order) => orderSteps.setOff(order, 13)],
  ['noticeNear', ACCEPTED, orderSteps.noticeNear],
  ['complete', ACCEPTED, (order) => orderSteps.complete(order, 0)],
  ['decideDelivery', NOBODY_FOUND, (order) => orderSteps.decideDelivery(order, 10)],
  ['decideDelivery', NOBODY_FOUND, (order) => orderSteps.decideDelivery(order, 20)],
  ['stopSearch', SEARCHED_FOR, orderSteps.stopSearch],
])('%s (№%i) is called done when the answer is lost: the order shows it', async (_name, id, describe) => {
  await shop.dispatch(fetchOne({ id }));
  const order = shop.read((state) => getOrder(state, { id }))!;
  const { request, reached } = describe(order);
  await marketplace.control({ forgetRequests: true });
  for (const endpoint of CHANGING) await marketplace.control({ next: { endpoint, lose: true } });
  const ending = await shop.dispatch(send(orderStep, { orderUID: order.uid, request, reached }));
  expect(ending).toEqual({ status: 'done' });
});

const CHANGING = [
  ...['updateStatus', 'skippedStatus', 'courierLeft', 'noticeNear', 'appointCourier', 'appointFlorist'],
  'delivery-by-shop',
].map((name) => `order/${name}/`);
