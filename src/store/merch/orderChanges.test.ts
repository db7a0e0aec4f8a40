import { REHYDRATE, UNFINISHED_KEEP } from '@/core/store/actionTypes';
import { dialogs } from '@/platform/dialogs';
import { resume, send } from '@/store/changes/changeActions';
import { KEPT_CHANGES } from '@/store/changes/keptChanges';
import { createOrderBody, type OrderBody } from '@/store/merch/createOrderBody';
import { fetchOrders, orderCreateUpdate } from '@/store/merch/merchActions';
import { newOrder } from '@/store/merch/orderChanges';
import { getNewOrder, orderForm } from '@/store/merch/orderForm';
import { getMerchOrderItem, getMerchOrdersList } from '@/store/merch/selectors';
import type { OrderForm } from '@/store/merch/types';
import { workOf } from '@/store/unfinished/workOf';
import { getSubjects, keep } from '@/store/unfinished/unfinishedWork';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { until } from '@/test/until';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const { read } = shop;
const CREATION = 'merch/createOrder/';
const WORK = workOf(orderForm);
const [CARDS, RIBBON, BAGS] = [11, 22, 23];

/** Fills in an order that goes where the last one went. */
async function begin(...ids: number[]): Promise<OrderBody> {
  await shop.dispatch(fetchOrders());
  const items: Partial<OrderForm> = Object.fromEntries(ids.map((id) => [`item ${id}`, '1']));
  shop.dispatch(keep<Partial<OrderForm>>(WORK, items, {}));
  return createOrderBody({ ...read(getNewOrder), ...items }, false);
}

const listItems = async () => {
  await shop.dispatch(fetchOrders());
  return read(getMerchOrdersList).map(({ items }) => items.map((item) => item.merch_product_id));
};

const arrived = (endpoint: string) => until(() => marketplace.received(endpoint));

afterEach(() => dialogs.getQueue().forEach(({ id }) => dialogs.close(id)));

test('an order in two parcels is found when its answer is lost, and is over then', async () => {
  const order = await begin(CARDS, RIBBON);
  await marketplace.control({ next: { endpoint: CREATION, lose: true } });
  expect(await shop.dispatch(send(newOrder, order))).toMatchObject({ status: 'done' });
  expect((await listItems()).slice(0, 3)).toEqual([[CARDS], [RIBBON], [CARDS, 14]]);
  expect(read(getSubjects)).toEqual({});
});

test('neither an equal order of before nor a colleague’s is taken for one that was lost', async () => {
  const order = await begin(RIBBON);
  await shop.dispatch(orderCreateUpdate(order));
  await marketplace.control({ next: { endpoint: CREATION, hold: true, drop: true } });
  const sending = shop.dispatch(send(newOrder, order));
  await arrived(CREATION);
  await shop.dispatch(orderCreateUpdate({ ...order, items: [{ merch_product_id: BAGS, quantity: '1' }] }));
  await marketplace.control({ release: CREATION });
  expect(await sending).toEqual({ status: 'notDone' });
  expect((await listItems())[0]).toEqual([BAGS]);
  expect(dialogs.getQueue().at(-1)?.title).toBe('Failed to save changes');
  expect(read(getSubjects)).toHaveProperty(WORK);
});

test('an order that was on its way when the app ended is not begun anew', async () => {
  const order = await begin(CARDS);
  await marketplace.control({ next: { endpoint: CREATION, hold: true } });
  const sending = shop.dispatch(send(newOrder, order));
  await arrived(CREATION);
  const { changes, unfinished } = read((state) => state);
  await marketplace.control({ release: CREATION });
  await sending;

  await shop.enterAs('director');
  shop.dispatch({ type: REHYDRATE, payload: { changes } });
  for (const [workplace, subjects] of Object.entries(unfinished)) {
    const [[subject, touched]] = Object.entries(subjects);
    shop.dispatch({ type: UNFINISHED_KEEP, payload: { workplace, subject, touched } });
  }
  expect(read(getSubjects)).toHaveProperty(WORK);
  shop.dispatch(resume(KEPT_CHANGES));
  await until(() => !Object.keys(read(getSubjects)).length);
  expect((await listItems()).filter(([id, ...others]) => id === CARDS && !others.length)).toHaveLength(2);
});

test('a change of an order whose answer is lost shows', async () => {
  await shop.dispatch(fetchOrders());
  await marketplace.control({ next: { endpoint: 'merch/updateOrder/', lose: true } });
  const sent = { about: 318, fields: { comment: 'Ring once' } };
  expect(await shop.dispatch(send(orderForm, sent))).toMatchObject({ status: 'done' });
  expect(read((state) => getMerchOrderItem(state, 318))?.comment).toBe('Ring once');
});
