import { didSucceed } from '@/core/request/envelope';
import type { AppAction, Outcome } from '@/core/store/types';
import type { AppStore } from '@/store/createAppStore';
import { getGeoLocation } from '@/store/geo/selectors';
import { newInvoice } from '@/store/invoicing/newInvoice';
import { fetchOrderSmsList, fetchPhone, sendOrderSms } from '@/store/ordersNew/contactActions';
import { getOrderAddressFull, getOrderTimeAsText } from '@/store/ordersNew/deliverySelectors';
import {
  accept,
  addProductQR,
  bid,
  cdekOrderReady,
  cdekOrderStartDelivery,
  deliveryCurrent,
  deliveryPickupReady,
  editProductQR,
  fetchAll,
  fetchOne,
  fetchOrderAvailableIntervals,
  fetchOrderRefusePenaltyInfo,
  finish,
  noticeNear,
  refuse,
  removeMissed,
  saveDelayTime,
  saveDeliveryDetails,
  sendPromo,
  skip,
  startDelivery,
} from '@/store/ordersNew/orderActions';
import { filterByDay, search } from '@/store/ordersNew/orderFilterActions';
import { orderSendLocation } from '@/store/ordersNew/orderLocationActions';
import {
  refusePhotoAfterDelivery,
  uploadPhotoAfterOrder,
  uploadPhotoBeforeOrder,
} from '@/store/ordersNew/orderPhotoActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import {
  acceptWithQvDelivery,
  deliveryByQvCourier,
  fetchQvCourierLocation,
  orderQVDeliveryChangeToSelf,
  refuseDeliveryByQV,
  saveCouldntCallCourier,
  saveQvCourierRating,
  updateQVDeliveryCourierTime,
  updateShopLandmark,
} from '@/store/ordersNew/qvDeliveryActions';
import { saveAnswer, submit } from '@/store/ordersNew/reviewActions';
import { getReviewsByOrderUID } from '@/store/ordersNew/reviewSelectors';
import {
  getOrder,
  getOrderPaginationPagesCount,
  getOrderQVDeliveryInfo,
  getOrderRefusePenaltyInfo,
  getOrders,
  getOrdersListCounters,
  getQvCourierLocation,
  stateOf,
} from '@/store/ordersNew/selectors';
import { getNewStaffSelectorItems, getStaffItem } from '@/store/staff/selectors';
import * as staffActions from '@/store/staff/staffActions';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));
jest.mock('@/store/geo/selectors', () => ({ getGeoLocation: jest.fn() }));

let store: AppStore;

beforeAll(marketplace.start);
afterAll(marketplace.stop);

beforeEach(async () => {
  await marketplace.control({ reset: true });
  jest.mocked(getGeoLocation).mockReturnValue({ latitude: 39.47, longitude: -0.37 } as never);
  store = await openShop();
});

const uid = (id: number): OrderUID => ({ id, type: 'crm-usual' });
const send = (action: unknown) => store.dispatch(action as AppAction) as unknown as Promise<Outcome>;

/** What went out: method and address without what every request carries, and the body. */
function sentBy({ value }: Outcome) {
  const { url = '', method, data } = value!.config as { url?: string; method?: string; data?: unknown };
  const [, address] = /(?:api2|shopapp)\/(.*?)[?&]lang=/.exec(url)!;
  const base = url.includes('/shopapp/') ? 'second ' : '';
  return [`${method} ${base}${address}`, method === 'get' ? '' : data];
}

const status = (id: number) => `post order/updateStatus/?order=${id}`;
const interval = { from: '10:00', to: '10:30' };
const courier =
  'qv_delivery_using=true&qv_delivery_shop_address=1&qv_delivery_dt_from=10%3A00&qv_delivery_dt_to=10%3A30&qv_delivery_sum_refund=8&qv_delivery_payment_type=2&mobility_type_id=20';

test.each<[string, unknown, string, string]>([
  ['list', fetchAll(2, 1, 3), 'get order/?page=2&day=1&status=3&search=', ''],
  ['search', fetchAll(1, 0, 0, 'a&b é'), 'get order/?page=1&day=0&status=0&search=a%26b%20%C3%A9', ''],
  ['filter', fetchAll(2, 1, 3, 'x', 'important'), 'get order/?page=2&filter=important', ''],
  ['details', fetchOne(uid(50415)), 'get order/details/?order=50415&order_type=crm-usual', ''],
  ['accept', accept(uid(50415)), status(50415), 'status=2&order=50415&order_type=crm-usual'],
  [
    'accept with a courier',
    acceptWithQvDelivery(uid(50416), 1, 8, 2, 20, interval),
    status(50416),
    `status=2&order=50416&order_type=crm-usual&${courier}`,
  ],
  [
    'hand over to a courier as soon as possible',
    deliveryByQvCourier(uid(50416), 1, 8, 2, 20, {}),
    status(50416),
    `status=4&order=50416&order_type=crm-usual&${courier.replace(/&qv_delivery_dt_\w+=[^&]+/g, '')}`,
  ],
  [
    'give the courier up',
    refuseDeliveryByQV(uid(50396), 'too slow'),
    status(50396),
    'status=2&order=50396&deliverytype=0&order_type=crm-usual&qv_delivery_using=false&refuse_comment=too%20slow',
  ],
  [
    'deliver',
    deliveryCurrent(uid(50408)),
    status(50408),
    'status=4&deliverytype=2&order=50408&order_type=crm-usual',
  ],
  [
    'ready for pick-up',
    deliveryPickupReady(uid(50399)),
    status(50399),
    'status=7&deliverytype=4&order=50399&order_type=crm-usual',
  ],
  [
    'finish',
    finish(uid(50386), 0),
    status(50386),
    'status=3&receipt_type=0&order=50386&order_type=crm-usual',
  ],
  [
    'finish with someone else',
    finish(uid(50386), 1, 'the porter'),
    status(50386),
    'status=3&receipt_type=1&order=50386&order_type=crm-usual&delivery_details=the%20porter',
  ],
  [
    'pack',
    cdekOrderReady(uid(50403)),
    status(50403),
    'status=2&order=50403&order_type=crm-usual&real_status=10',
  ],
  [
    'post',
    cdekOrderStartDelivery(uid(50403)),
    status(50403),
    'status=4&order=50403&order_type=crm-usual&real_status=11',
  ],
  [
    'set off',
    startDelivery(uid(50387), 21),
    'post order/courierLeft/?id=50387&type=21',
    'order=50387&order_type=crm-usual&type=21&courier_left=1&coords%5Blat%5D=39.47&coords%5Blng%5D=-0.37',
  ],
  ['hide', removeMissed(uid(50379)), 'post order/hideMissed/?order=50379', 'order=50379'],
  ['skip', skip(uid(50410)), 'post order/skippedStatus/?order=50410', 'order=50410&order_type=crm-usual'],
  [
    'refuse',
    refuse(uid(50415), 1),
    'post order/reject/?order=50415',
    'order=50415&order_type=crm-usual&refuse=1&comment=&comment_client=',
  ],
  ['bid', bid(uid(50415), 70, 'EUR'), 'post order/bid/?order=50415&bid=1', 'price=70&currency=EUR'],
  [
    'near',
    noticeNear(uid(50386)),
    'post order/noticeNear/?order=50386',
    'coords%5Blat%5D=39.47&coords%5Blng%5D=-0.37',
  ],
  [
    'delay',
    saveDelayTime(uid(50407), 15),
    'post order/executionDelay/?order=50407',
    'order_id=50407&delay=15',
  ],
  ['promo', sendPromo(uid(50377), 5, 'EUR'), 'post order/sendPromo/', 'value=5&currency=EUR&order=50377'],
  [
    'short rating',
    saveQvCourierRating({ order_id: 50375, rating: 4 }),
    'post review/addQvDelivery/',
    'order_id=50375&rating=4',
  ],
  [
    'full rating',
    saveQvCourierRating({ order_id: 50375, rating: 4, comment: '', blacklist: false }),
    'post review/addQvDelivery/',
    'order_id=50375&rating=4&comment=&blacklist=false',
  ],
  ['courier on the map', fetchQvCourierLocation(uid(50394)), 'post order/deliveryStaticMap/?order=50394', ''],
  ['no answer', saveCouldntCallCourier(uid(50394)), 'post order/callbackDelivery/?order=50394', ''],
  ['landmark', updateShopLandmark('red door'), 'post shop/updateLandmark/', 'landmark=red%20door'],
  [
    'courier time',
    updateQVDeliveryCourierTime({ ...interval, orderUID: uid(50394) }),
    'post order/updateCourierIncomingTime/?order_id=50394',
    'from=10%3A00&to=10%3A30',
  ],
  [
    'intervals',
    fetchOrderAvailableIntervals(uid(50412), '05 05 2026', 'Carrer & Co'),
    'post order/deliveryIntervals/?order_id=50412&date=05%2005%202026&address=Carrer%20%26%20Co',
    '',
  ],
  ['penalty', fetchOrderRefusePenaltyInfo(uid(50412)), 'post order/refuseInfo/?order_id=50412', ''],
  [
    'change of delivery',
    orderQVDeliveryChangeToSelf(uid(50389), 10),
    'post second order/delivery-by-shop/',
    'order_id=50389&answer=10',
  ],
  ['phone', fetchPhone(uid(50412), 2), 'get second order/getContactPhone/?orderId=50412&contactType=2', ''],
  [
    'message templates',
    fetchOrderSmsList(uid(50412), 1),
    'get second order/getOrderMessageTemplates/?orderId=50412&contactType=1',
    '',
  ],
  [
    'message',
    sendOrderSms(uid(50412), 3, 2),
    'post second order/sendOrderMessageTemplate/',
    'orderId=50412&templateId=3&contactType=2',
  ],
  ['no photo', refusePhotoAfterDelivery(uid(50386)), 'post order/noPhotoWithReceiver/?order=50386', ''],
  [
    'client review',
    submit(uid(50380), 6380, 5),
    'post order/userReview/',
    'user_id=6380&order_id=50380&rate=5',
  ],
  [
    'invoice',
    newInvoice(uid(50412), 5, 'EUR', '', 'Ribbon'),
    'post surcharge/add/',
    'order_id=50412&sum=5&currency=EUR&comment=&reason=Ribbon',
  ],
  ['staff', staffActions.fetch(), 'post shop/staff/', ''],
  [
    'new colleague',
    staffActions.save({ phone: '+34 (600) 11-22', role: 7, isNewUserAdd: true }),
    'post shop/update/',
    'staff%5B0%5D%5Bphone%5D=346001122&staff%5B0%5D%5Brole%5D=7&add_new_employee=true',
  ],
  ['leave', staffActions.remove(106), 'post shop/removeStaff/', 'id=106'],
  [
    'courier by id',
    staffActions.appointCourier(uid(50408), 103, 'id', false),
    'post order/appointCourier/',
    'order=50408&order_type=crm-usual&change_status=0&courier_id=103&withFeedback=1&deliverytype=1',
  ],
  [
    'courier by phone',
    staffActions.appointCourier(uid(50408), '34655', 'phone'),
    'post order/appointCourier/',
    'order=50408&order_type=crm-usual&change_status=1&phone=34655&withFeedback=1&deliverytype=1',
  ],
  [
    'florist',
    staffActions.appointFlorist(uid(50412), 106),
    'post order/appointFlorist/',
    'order=50412&order_type=crm-usual&florist_id=106',
  ],
])('sends: %s', async (_name, action, address, body) => {
  const outcome = await send(action);
  expect(sentBy(outcome)).toEqual([address, body]);
  expect(didSucceed(outcome)).toBe(true);
});

test('the list, its counters, its people and each order’s time and place arrive', async () => {
  await send(fetchAll());
  const state = store.getState();
  expect(getOrders(state)).toHaveLength(20);
  expect(getOrderPaginationPagesCount(state)).toBe(4);
  expect(getOrdersListCounters(state)).toMatchObject({ all: 77, new: 4 });
  expect(getOrderAddressFull(state, uid(50415))).toMatch(/^Valencia, \S/);
  expect(getOrderTimeAsText(state, uid(50415))).toMatch(/^\d\d:\d\d - \d\d:\d\d$/);
  // A courier who drives for the shop now and then is known by the phone.
  expect(getStaffItem(state, 34611203144)).toMatchObject({ name: 'Taxi Miguel', outsource: true });
});

test('an order goes from new to done', async () => {
  const order = uid(50415);
  const state = () => stateOf(getOrder(store.getState(), order)!, store.getState().auth.id);
  const photo = { path: 'file://flowers.jpg', mime: 'image/jpeg' };

  await send(fetchOne(order));
  expect(state()).toBe('new_default');
  await send(accept(order));
  expect(state()).toBe('accepted');
  await send(uploadPhotoBeforeOrder(order, photo, 1));
  expect(await marketplace.received('order/uploadPhoto/')).toMatchObject({
    files: ['file'],
    body: { order: '50415', type: 'flowphoto_prev', order_type: 'crm-usual', image_made_by: '1' },
  });
  expect(state()).toBe('photo');
  await send(staffActions.appointCourier(order, 103));
  expect(state()).toBe('delivery_other_user');
  expect(getStaffItem(store.getState(), 103)).toMatchObject({ name: 'Leo Vidal' });
  await send(deliveryCurrent(order));
  expect(state()).toBe('delivery_current_user');
  await send(startDelivery(order, 21));
  await send(orderSendLocation({ lat: 39.4712, lng: -0.3711, timestamp: 1_700_000_000 }, 50415));
  expect(await marketplace.received('order/savePosition/')).toMatchObject({
    body: { lat: '39.4712', lng: '-0.3711', timestamp: '1700000000', ts: '1700000000', save_manager: 'true' },
  });
  await send(uploadPhotoAfterOrder(order, photo));
  expect(getOrder(store.getState(), order)?.photoAfterDelivery).toContain('/files/');
  await send(finish(order, 0));
  expect(state()).toBe('completed');
});

test('what the server says of an order lands in its place', async () => {
  await send(fetchOne(uid(50412)));
  await send(fetchOrderAvailableIntervals(uid(50412), '01 01 2001'));
  const { dates } = store.getState().ordersNew.orderIntervals.details;
  await send(fetchOrderAvailableIntervals(uid(50412), dates[2].value));
  const [slot] = store.getState().ordersNew.orderIntervals.details.intervals;
  await send(
    saveDeliveryDetails(uid(50412), {
      time: slot,
      address: ' Carrer de Cuba, 7 ',
      details: { is_valid: true, city_id: 1, location: { lat: 39.46, lng: -0.37 } },
      shopComment: 'Ring twice',
    }),
  );
  expect(getOrderTimeAsText(store.getState(), uid(50412))).toBe(slot.label);
  expect(getOrderAddressFull(store.getState(), uid(50412))).toBe('Valencia, Carrer de Cuba, 7');
  expect(getOrder(store.getState(), uid(50412))?.shopComment).toBe('Ring twice');

  await send(fetchOrderRefusePenaltyInfo(uid(50412)));
  expect(getOrderRefusePenaltyInfo(store.getState(), uid(50412))).toMatchObject({ penalty: 8 });
  expect(getOrderRefusePenaltyInfo(store.getState(), uid(50410))).toBeUndefined();

  await send(fetchPhone(uid(50412), 1));
  expect(getOrder(store.getState(), uid(50412))?.customerPhone).toBe('34611250412');

  await send(fetchQvCourierLocation(uid(50394)));
  expect(getQvCourierLocation(store.getState(), uid(50394))?.url).toContain('map');
});

test('a marketplace order changes its courier’s time, and goes over to the shop', async () => {
  await send(fetchOne(uid(50389)));
  await send(updateQVDeliveryCourierTime({ ...interval, orderUID: uid(50389) }));
  expect(getOrderQVDeliveryInfo(store.getState(), uid(50389))?.courierTime).toMatchObject(interval);
  await send(orderQVDeliveryChangeToSelf(uid(50389), 10));
  expect(getOrder(store.getState(), uid(50389))).toMatchObject({
    isByShopDeliveryFlow: false,
    isDeliveryByShop: true,
  });
});

test('a change of who delivers holds although the order could not be read anew', async () => {
  await marketplace.control({ next: { endpoint: 'order/details/', http: 404 } });
  expect(didSucceed(await send(orderQVDeliveryChangeToSelf(uid(50389), 10)))).toBe(true);
});

test('codes are stored, corrected and refused when they come twice', async () => {
  await send(fetchOne(uid(50409)));
  const product = () => getOrder(store.getState(), uid(50409))!.mainProducts[0];
  const line = product().order_item_id!;
  await send(addProductQR(uid(50409), line, 'A-2'));
  expect(product().code_nomenclature).toEqual([expect.anything(), { code: 'A-2' }]);
  expect(didSucceed(await send(addProductQR(uid(50409), line, 'A-2 ')))).toBe(true);
  expect(didSucceed(await send(addProductQR(uid(50409), line, 'A-2')))).toBe(false);
  await send(fetchOne(uid(50409)));
  const code = product().code_nomenclature!.find((stored) => stored.code === 'A-2')!;
  expect(didSucceed(await send(editProductQR(uid(50409), line, code.id!, 'A-3')))).toBe(true);
});

test('the shop answers a review', async () => {
  await send(fetchOne(uid(50377)));
  const [review] = getReviewsByOrderUID(store.getState(), uid(50377));
  const outcome = await send(saveAnswer(uid(50377), review.id, 'Congratulations!'));
  expect(sentBy(outcome)).toEqual([
    'post review/answer/',
    `review_id=${review.id}&answer=Congratulations%21`,
  ]);
  expect(getReviewsByOrderUID(store.getState(), uid(50377))[0].answer).toBe('Congratulations!');
});

test('the staff list names couriers and florists', async () => {
  await send(staffActions.fetch());
  const names = (kind: string) => getNewStaffSelectorItems(store.getState(), kind)?.map(({ name }) => name);
  expect(names('courier')).toEqual(expect.arrayContaining(['Leo Vidal', 'Nina Costa']));
  expect(names('florist')).toEqual(['Alba Reyes', 'Marc Soler']);
  expect(names('gardener')).toBeUndefined();
});

test('a late answer of a filter that was left does not fill the list', async () => {
  await marketplace.control({ next: { endpoint: 'order/', delay: 300 } });
  store.dispatch(search('olsen'));
  const slow = send(fetchAll(1, 0, 0, 'olsen'));
  store.dispatch(filterByDay(1));
  await send(fetchAll(1, 0, 0, 'roig'));
  const found = getOrders(store.getState());
  expect(found.map(({ customerName }) => customerName)).toEqual(['Berta Roig']);
  await slow;
  expect(getOrders(store.getState())).toBe(found);
});

test('a courier sees only the orders that are theirs', async () => {
  store = await openShop('34600000006');
  await send(fetchAll());
  expect(getOrders(store.getState()).every(({ courierID }) => courierID === 103)).toBe(true);
  expect(didSucceed(await send(fetchOne(uid(50415))))).toBe(false);
});
