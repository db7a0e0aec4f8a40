import { REHYDRATE } from '@/core/store/actionTypes';
import { dialogs } from '@/platform/dialogs';
import type { Photo } from '@/platform/photos';
import { resume, send } from '@/store/changes/changeActions';
import {
  accept,
  fetchAll,
  fetchOne,
  finish,
  startDelivery,
  type DeliveryDetails,
} from '@/store/ordersNew/orderActions';
import {
  courierSearch,
  orderDelivery,
  orderInvoice,
  orderOffer,
  orderRefusal,
  orderStep,
} from '@/store/ordersNew/orderChanges';
import { SERVER_STATUS } from '@/store/ordersNew/orderConstants';
import { uploadPhotoBeforeOrder } from '@/store/ordersNew/orderPhotoActions';
import { orderPhoto } from '@/store/ordersNew/orderPhotoChange';
import { getOrderAddress, getOrderDayAsText } from '@/store/ordersNew/deliverySelectors';
import { acceptWithQvDelivery, orderQVDeliveryChangeToSelf } from '@/store/ordersNew/qvDeliveryActions';
import { getOrder } from '@/store/ordersNew/selectors';
import { appointCourier, appointFlorist } from '@/store/staff/staffActions';
import { getWorkplace } from '@/store/workplace/selectors';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';
import { until } from '@/test/until';

import { phoneOf } from '../../../marketplace/phoneOf';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const orderUID = { id: 50412, type: 'crm' };
const lose = (endpoint: string) => marketplace.control({ next: { endpoint, lose: true } });
const order = () => shop.read((state) => getOrder(state, orderUID));

beforeEach(() => shop.dispatch(fetchOne(orderUID)));
afterEach(() => dialogs.getQueue().forEach(({ id }) => dialogs.close(id)));

test('a surcharge whose answer is lost is asked for once, also when there was one like it', async () => {
  const sent = { orderUID, sum: '7', currency: 'EUR', comment: '', name: 'Ribbon' };
  expect(await shop.dispatch(send(orderInvoice, sent))).toMatchObject({ status: 'done' });
  await lose('surcharge/add/');
  expect(await shop.dispatch(send(orderInvoice, sent))).toEqual({ status: 'done' });
  expect(order()?.invoices?.filter(({ sum }) => Number(sum) === 7)).toHaveLength(2);
});

test('a refusal and an offer whose answers are lost are known to have arrived', async () => {
  await lose('order/bid/');
  const offer = { orderUID, price: '41.50', currency: 'EUR' };
  expect(await shop.dispatch(send(orderOffer, offer))).toEqual({ status: 'done' });
  await lose('order/reject/');
  const refusal = { orderUID, reason: 1, comment: '', clientComment: '' };
  expect(await shop.dispatch(send(orderRefusal, refusal))).toEqual({ status: 'done' });
  expect(order()?.isMissed).toBe(true);
});

test('whoever moves an order on sees where and when a colleague has sent it meanwhile', async () => {
  const colleague = await openShop(phoneOf('manager'));
  const details = { is_valid: true, city_id: 1, location: { lat: 39.4, lng: -0.3 } };
  const time = { valid: true, from: '2030-05-05 10:00:00', to: '2030-05-05 12:00:00' };
  const delivery = { address: 'Avinguda del Port, 7 ', details, time } as DeliveryDetails;
  await colleague.dispatch(send(orderDelivery, { orderUID, delivery }));
  const where = () => shop.read((state) => getOrderAddress(state, orderUID));
  const when = () => shop.read((state) => getOrderDayAsText(state, orderUID));
  expect(where()).toBe('Plaça del Mercat, 9');

  await shop.dispatch(appointFlorist(orderUID, 106));
  expect([where(), when()]).toEqual(['Avinguda del Port, 7', '05 May 2030']);

  // An answer that doesn't speak of it changes nothing.
  const data = { id: orderUID.id, type: 'crm', status: 2 };
  await marketplace.control({ next: { endpoint: 'order/appointFlorist/', result: { data } } });
  await shop.dispatch(appointFlorist(orderUID, 105));
  expect([where(), when()]).toEqual(['Avinguda del Port, 7', '05 May 2030']);
});

test('an order shows where it really goes when the answer to a change is lost', async () => {
  const details = { is_valid: true, city_id: 1, location: { lat: 39.4, lng: -0.3 } };
  const delivery = { address: 'Avinguda del Port, 7 ', details, customerComment: 'With a card' };
  await lose('order/updateTimeAddress/');
  expect(await shop.dispatch(send(orderDelivery, { orderUID, delivery }))).toEqual({ status: 'done' });
  expect(shop.read((state) => getOrderAddress(state, orderUID))).toBe('Avinguda del Port, 7');

  await marketplace.control({ next: { endpoint: 'order/updateTimeAddress/', drop: true, times: 3 } });
  const elsewhere = { orderUID, delivery: { ...delivery, address: 'Carrer de Colom, 7' } };
  expect(await shop.dispatch(send(orderDelivery, elsewhere))).toEqual({ status: 'notDone' });
});

test('a courier whose search was heard is looked for, and after nobody was found looked for anew', async () => {
  const notFound = { id: 50389, type: 'crm' };
  const search = () => {
    const request = acceptWithQvDelivery(notFound, 1, 8, 2, 10, {});
    return shop.dispatch(send(courierSearch, { orderUID: notFound, request }));
  };
  await marketplace.control({ next: { endpoint: 'order/updateStatus/', drop: true } });
  expect(await search()).toEqual({ status: 'notDone' });
  await lose('order/updateStatus/');
  expect(await search()).toEqual({ status: 'done' });
});

test('a search that was to begin anew and got lost is not paid for by itself', async () => {
  const asked = { id: 50389, type: 'crm' };
  const reached = { isByShopDeliveryFlow: false, isDeliveryByShop: false };
  await shop.dispatch(fetchOne(asked));
  await marketplace.control({ next: { endpoint: 'order/delivery-by-shop/', drop: true } });
  const step = { orderUID: asked, request: orderQVDeliveryChangeToSelf(asked, 20), reached };
  expect(await shop.dispatch(send(orderStep, step))).toEqual({ status: 'notDone' });
});

test.each([
  ['drop', 1, 'notDone'],
  ['drop', 9, 'notDone'],
  ['lose', 1, 'done'],
])('a rejection is lost (%s) and %i looks are refused: it is %s', async (mishap, times, status) => {
  await marketplace.control({ next: { endpoint: 'order/reject/', [mishap]: true } });
  await marketplace.control({
    next: { endpoint: 'order/details/', times, refuse: { msg: 'Try again later' } },
  });
  const refusal = { orderUID, reason: 1, comment: '', clientComment: '' };
  expect(await shop.dispatch(send(orderRefusal, refusal))).toEqual({ status });
  expect(order()?.isMissed).toBe(status === 'done');
});

const NEW_ORDER = { id: 50415, type: 'crm' };
const [LEO, NINA] = [103, 104];
const appoint = (courierID: number) => ({
  orderUID: NEW_ORDER,
  request: appointCourier(NEW_ORDER, courierID, 'id', false),
  reached: { courierID },
});
const courierOf = async () => {
  await shop.dispatch(fetchOne(NEW_ORDER));
  return shop.read((state) => getOrder(state, NEW_ORDER))?.courierID;
};

test('an order that a colleague has sent on since is accepted, and nobody accepts it once more', async () => {
  const colleague = await openShop(phoneOf('manager'));
  await shop.dispatch(fetchOne(NEW_ORDER));
  await lose('order/updateStatus/');
  const reached = { status: SERVER_STATUS.ACCEPTED };
  const sending = shop.dispatch(
    send(orderStep, { orderUID: NEW_ORDER, request: accept(NEW_ORDER), reached }),
  );
  await until(async () => !!(await marketplace.received('order/updateStatus/')));
  await colleague.dispatch(finish(NEW_ORDER, 0));
  expect(await sending).toEqual({ status: 'done' });
});

test("the courier whom a colleague has chosen since stays, and the earlier choice isn't called done", async () => {
  const colleague = await openShop(phoneOf('manager'));
  await shop.dispatch(fetchOne(NEW_ORDER));
  await marketplace.control({ next: { endpoint: 'order/appointCourier/', drop: true } });
  const sending = shop.dispatch(send(orderStep, appoint(LEO)));
  await until(async () => !!(await marketplace.received('order/appointCourier/')));
  await colleague.dispatch(appoint(NINA).request);
  expect([await sending, await courierOf()]).toEqual([{ status: 'notDone' }, NINA]);
});

test('a step that was lost does not take the order from a courier who has left with it since', async () => {
  const colleague = await openShop(phoneOf('manager'));
  await shop.dispatch(appoint(LEO).request);
  await marketplace.control({
    forgetRequests: true,
    next: { endpoint: 'order/appointCourier/', drop: true },
  });
  const sending = shop.dispatch(send(orderStep, appoint(NINA)));
  await until(async () => !!(await marketplace.received('order/appointCourier/')));
  await colleague.dispatch(startDelivery(NEW_ORDER, 13));
  expect([await sending, await courierOf()]).toEqual([{ status: 'notDone' }, LEO]);
});

test('another courier is chosen while the first one is awaited: the last choice holds, and is told', async () => {
  await shop.dispatch(fetchOne(NEW_ORDER));
  await marketplace.control({ next: { endpoint: 'order/appointCourier/', delay: 300 } });
  const choices = [LEO, NINA].map((id) => shop.dispatch(send(orderStep, appoint(id))));
  expect(await Promise.all(choices)).toEqual([undefined, expect.objectContaining({ status: 'done' })]);
  expect(await courierOf()).toBe(NINA);
});

test('a florist and then a courier are chosen: both have the order, and both presses hear of it', async () => {
  await shop.dispatch(fetchOne(NEW_ORDER));
  const florist = {
    orderUID: NEW_ORDER,
    request: appointFlorist(NEW_ORDER, 105),
    reached: { floristID: 105 },
  };
  const choices = [florist, appoint(LEO)].map((step) => shop.dispatch(send(orderStep, step)));
  expect((await Promise.all(choices)).map((ending) => ending?.status)).toEqual(['done', 'done']);
  expect(await courierOf()).toBe(LEO);
  expect(shop.read((state) => getOrder(state, NEW_ORDER))?.floristID).toBe(105);
});

test('a surcharge that never arrived is said not to be done', async () => {
  await marketplace.control({ next: { endpoint: 'surcharge/add/', http: 503 } });
  const sent = { orderUID, sum: '7', currency: 'EUR', comment: '', name: 'Ribbon' };
  expect(await shop.dispatch(send(orderInvoice, sent))).toEqual({ status: 'notDone' });
});

test('a photo whose answer is lost has reached its customer, also one in place of another', async () => {
  const photo = { path: 'file:///bouquet.jpg', mime: 'image/jpeg' } as Photo;
  const sent = { orderUID, photo, madeBy: 1 as const };
  for (const lost of [{ lose: true }, { lose: true }, { drop: true }]) {
    const before = order()?.photoBeforeDelivery;
    await marketplace.control({ next: { endpoint: 'order/uploadPhoto/', ...lost } });
    const ending = await shop.dispatch(send(orderPhoto, sent));
    const hasChanged = order()?.photoBeforeDelivery !== before;
    expect([ending?.status, hasChanged]).toEqual('lose' in lost ? ['done', true] : ['notDone', false]);
  }
});

test('a photo that arrives after the app was begun anew shows, whatever was read before it', async () => {
  const listed = { id: 50408, type: 'crm' };
  await shop.dispatch(fetchAll(1, 1));
  const photoOf = () => shop.read((state) => getOrder(state, listed))!.photoBeforeDelivery;
  const before = photoOf();
  const workplace = shop.read(getWorkplace);
  const matter = `order photo ${listed.id}`;
  const id = `${workplace} ${matter}`;
  const open = {
    id,
    matter,
    begunAt: 1,
    name: 'order photo',
    workplace,
    mark: { orderUID: listed },
    note: before,
  };
  await marketplace.control({ forgetRequests: true, next: { endpoint: 'order/details/', hold: true } });
  shop.dispatch({ type: REHYDRATE, payload: { changes: { [id]: open } } });
  shop.dispatch(resume([orderPhoto]));
  await until(() => marketplace.received('order/details/'));
  await shop.dispatch(fetchAll(1, 1));
  const formerRun = await openShop();
  await formerRun.dispatch(
    uploadPhotoBeforeOrder(listed, { path: 'file:///bouquet.jpg', mime: 'image/jpeg' }),
  );
  await marketplace.control({ release: 'order/details/' });
  await until(() => shop.read(({ changes }) => !changes[id]));
  await until(() => photoOf() !== before);
});
