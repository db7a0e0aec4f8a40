import { insist } from '@/core/request/insist';
import type { Outcome } from '@/core/store/types';
import { send } from '@/store/changes/changeActions';
import {
  fetchAddressHints,
  fetchItems,
  fetchOrder,
  fetchOrderPayStatus,
  fetchOrders,
  merchFormFetchAddressPVZList,
  orderCancel,
  orderCreateUpdate,
  orderDelivered,
} from '@/store/merch/merchActions';
import { createOrderBody } from '@/store/merch/createOrderBody';
import { DELIVERY_TYPE } from '@/store/merch/merchConstants';
import { getNewOrder, orderForm } from '@/store/merch/orderForm';
import {
  getMerchItemsList,
  getMerchOrderItem,
  getMerchOrderLastItem,
  getMerchOrdersList,
  getMerchOrdersListPage,
} from '@/store/merch/selectors';
import type { MerchCdekOffice, OrderForm } from '@/store/merch/types';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { requestOf } from '@/test/requestOf';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const { read } = shop;
const resultOf = <T>(outcome?: Outcome<T>) => outcome!.value!.data.result!;
const statusOf = (id: number) => read((state) => getMerchOrderItem(state, id))?.status;

test('orders come by the page, one by one, and change their state', async () => {
  expect(await requestOf(() => shop.dispatch(fetchOrders()))).toEqual({
    to: 'GET second merch/getOrders/',
    query: { limit: '30', page: '1' },
    body: {},
  });
  const ids = () => read(getMerchOrdersList).map(({ id }) => id);
  const [newest, ...others] = ids();
  expect(read(getMerchOrderLastItem)?.id).toBe(newest);

  await shop.dispatch(fetchOrders(2));
  expect(read(getMerchOrdersListPage)).toBe(1);
  const onPage3 = { orders: [{ id: newest, status: 300 }, { id: 1 }] };
  await marketplace.control({ next: { endpoint: 'merch/getOrders/', result: onPage3 } });
  await shop.dispatch(fetchOrders(3));
  expect(ids()).toEqual([newest, ...others, 1]);
  expect([read(getMerchOrdersListPage), statusOf(newest)]).toEqual([3, 300]);

  expect(await requestOf(() => shop.dispatch(fetchOrder(newest)))).toMatchObject({
    to: 'GET second merch/getOrder/',
    query: { order_id: String(newest) },
  });
  expect(statusOf(newest)).toBe(100);

  expect(await requestOf(() => shop.dispatch(orderCancel(newest)))).toEqual({
    to: 'POST second merch/setOrderStatus/',
    query: {},
    body: { id: String(newest), status: '600' },
  });
  expect(await requestOf(() => shop.dispatch(orderDelivered(others[1])))).toMatchObject({
    body: { id: String(others[1]), status: '500' },
  });
  expect([statusOf(newest), statusOf(others[1])]).toEqual([600, 500]);
});

test('the caller reads whether an order is paid', async () => {
  let outcome;
  expect(
    await requestOf(async () => (outcome = await shop.dispatch(fetchOrderPayStatus(317)))),
  ).toMatchObject({
    to: 'GET second merch/getPaymentStatus/',
    query: { merch_order_id: '317' },
  });
  expect(outcome).toMatchObject({
    value: { data: { result: { isPaid: false, redirectUrl: expect.any(String) } } },
  });
});

test('an order goes to a pick-up office near the address that the server found', async () => {
  expect(await requestOf(() => shop.dispatch(fetchItems()))).toMatchObject({
    to: 'GET second merch/getProducts/',
    query: {},
  });
  const [cards] = read(getMerchItemsList);

  const typed = 'Torrent, Avinguda al Vedat 6 & co';
  expect(await requestOf(() => shop.dispatch(fetchAddressHints('')))).toBeUndefined();
  expect(await requestOf(() => shop.dispatch(fetchAddressHints(typed)))).toMatchObject({
    to: 'GET second merch/getAddress/',
    query: { query: typed },
  });
  const hint = resultOf(await shop.dispatch(fetchAddressHints('Avinguda al Vedat, 6')));
  expect(hint).toMatchObject({ delivery: DELIVERY_TYPE.CDEK_HOUSE, city: 'Torrent', house: '6' });

  let offices: MerchCdekOffice[] = [];
  expect(
    await requestOf(async () => {
      offices = resultOf(await shop.dispatch(merchFormFetchAddressPVZList(hint.city_fias_id)));
    }),
  ).toMatchObject({ to: 'GET second merch/getSdekDepartmentsByFias/', query: { fias_id: 'city-2' } });
  const [{ department_code, department_schedule, department_street_full: department_street }] = offices;
  const office = { department_code, department_schedule, department_street };

  const form: OrderForm = {
    ...read(getNewOrder),
    ...{ address: hint.result!, hint, office, deliveryType: DELIVERY_TYPE.CDEK_PVZ },
    ...{ recipient_name: 'Olivia Marsh', recipient_phone: '34961234500' },
    courier_reference: 'not for an office',
    [`item ${cards.id}`]: '2',
  };
  const request = await requestOf(() => shop.dispatch(orderCreateUpdate(createOrderBody(form, false))));
  const { delivery: _own, flat: _none, flat_type: _neither, ...parts } = hint;
  expect(request).toEqual({
    to: 'POST second merch/createOrder/',
    query: {},
    body: {
      delivery_type: '400',
      recipient_name: 'Olivia Marsh',
      recipient_phone: '34961234500',
      comment: '',
      address: { ...parts, geo_lat: String(hint.geo_lat), geo_lon: String(hint.geo_lon), ...office },
      items: [{ merch_product_id: String(cards.id), quantity: '2' }],
    },
  });
});

test('an order is changed in part, and a new one begins where the last one went', async () => {
  await shop.dispatch(fetchOrders());
  expect(await requestOf(() => shop.dispatch(fetchItems(318)))).toMatchObject({ query: { orderId: '318' } });
  await shop.dispatch(send(orderForm, { about: 318, fields: { comment: 'Ring once' } }));
  expect(await marketplace.received('merch/updateOrder/')).toMatchObject({
    body: { id: '318', comment: 'Ring once', items: { length: 2 } },
  });
  expect(read(getNewOrder)).toMatchObject({
    comment: 'Ring once',
    hint: { city: 'Valencia', delivery: 100 },
  });
});

test('an order that is cancelled while its list is on its way stays cancelled', async () => {
  await shop.dispatch(fetchOrders());
  const [{ id }] = read(getMerchOrdersList);
  await marketplace.control({
    next: { endpoint: 'merch/getOrders/', result: { orders: read(getMerchOrdersList) }, delay: 300 },
  });
  const list = shop.dispatch(insist(fetchOrders()));
  await shop.dispatch(orderCancel(id));
  await list;
  expect(statusOf(id)).toBe(600);
});
