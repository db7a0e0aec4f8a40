import { fail, ok, type ApiRequest, type Feature } from '../api';
import type { Fields } from '../Fields';
import { now } from '../clock';
import {
  type Address,
  checkPayment,
  type MerchOrder,
  merchOrders,
  listProducts,
  NEW,
  toItem,
} from '../state/merch';
import { findOffice, listOffices, parseAddress } from '../state/parcels';

const NOBODY_KNOWS = fail('There is no such order');

const findOrder = ({ user }: ApiRequest, id: number) =>
  merchOrders.find((order) => order.id === id && order.shopId === user.shopId);

function describeOrder({ shopId, ...order }: MerchOrder) {
  const couple = merchOrders.find(
    (other) => other.shopId === shopId && other.id === order.merch_order_couple_id,
  );
  return { ...order, merch_order_coupled: couple && { status: couple.status, items: couple.items } };
}

/** An office is told by its code; its street and hours are known here. */
function completeAddress(sent: Address, known: Address = {}): Address {
  const office = findOffice(sent.department_code);
  if (!office) return { ...known, ...sent };
  const { department_street_full: department_street, department_schedule } = office;
  return { ...known, ...sent, department_street, department_schedule };
}

function readOrder({ text, number, list, body }: ApiRequest, known?: MerchOrder) {
  return {
    delivery_type: number('delivery_type'),
    recipient_name: text('recipient_name'),
    recipient_phone: text('recipient_phone').replace(/\D/g, ''),
    comment: text('comment'),
    address: completeAddress((body.address ?? {}) as Address, known?.address),
    items: list('items').flatMap((item) => {
      const { merch_product_id: id, quantity } = item as Fields;
      return toItem(Number(id), Number(quantity));
    }),
  };
}

type Read = ReturnType<typeof readOrder>;

/** What is wrong with an order, if anything. */
function refuse({ items, recipient_name, recipient_phone }: Read) {
  const missing = items.find(({ quantity, availableCount = Infinity }) => quantity > availableCount);
  if (missing) return fail(`We have only ${missing.availableCount} of “${missing.name}”`);
  if (items.length === 0) return fail('Choose what you need');
  return recipient_name && recipient_phone ? undefined : fail('Tell us who takes the parcel');
}

function addOrder(shopId: number, order: Read): MerchOrder {
  const added: MerchOrder = {
    id: Math.max(...merchOrders.map(({ id }) => id)) + 1,
    shopId,
    status: NEW,
    payment_status: 0,
    created_at: now(),
    track_number: '',
    refuse_reason_comment: '',
    ...order,
  };
  merchOrders.unshift(added);
  return added;
}

export const merch: Feature = (api) => {
  api.get('second', 'merch/getProducts/', () => ok(listProducts()));
  api.get('second', 'merch/getAddress/', ({ text }) => ok(parseAddress(text('query'))));
  api.get('second', 'merch/getSdekDepartmentsByFias/', ({ text }) => ok(listOffices(text('fias_id'))));

  api.get('second', 'merch/getOrders/', ({ user, number }) => {
    const limit = number('limit') || 30;
    const from = (number('page') - 1) * limit;
    const orders = merchOrders.filter(({ shopId }) => shopId === user.shopId);
    return ok({ orders: orders.slice(from, from + limit).map(describeOrder) });
  });
  api.get('second', 'merch/getOrder/', (request) => {
    const order = findOrder(request, request.number('order_id'));
    return order ? ok(describeOrder(order)) : NOBODY_KNOWS;
  });
  api.get('second', 'merch/getPaymentStatus/', (request) => {
    const order = findOrder(request, request.number('merch_order_id'));
    return order ? ok(checkPayment(order)) : NOBODY_KNOWS;
  });

  api.post('second', 'merch/createOrder/', (request) => {
    const order = readOrder(request);
    const refusal = refuse(order);
    if (refusal) return refusal;
    // Paid items travel in a parcel of their own.
    const [free, paid] = [0, 1].map((isPaid) =>
      order.items.filter(({ price }) => Number(price > 0) === isPaid),
    );
    const orders = [paid, free]
      .filter((items) => items.length > 0)
      .map((items) => addOrder(request.user.shopId, { ...order, items }));
    if (orders.length > 1) {
      orders[0].merch_order_couple_id = orders[1].id;
      orders[1].merch_order_couple_id = orders[0].id;
    }
    return ok(describeOrder(orders[orders.length - 1]));
  });
  api.post('second', 'merch/updateOrder/', (request) => {
    const order = findOrder(request, request.number('id'));
    if (!order) return NOBODY_KNOWS;
    if (order.status !== NEW) return fail('This order is already being packed');
    const changed = readOrder(request, order);
    const refusal = refuse(changed);
    return refusal ?? ok(describeOrder(Object.assign(order, changed)));
  });
  api.post('second', 'merch/setOrderStatus/', (request) => {
    const order = findOrder(request, request.number('id'));
    if (!order) return NOBODY_KNOWS;
    order.status = request.number('status');
    return ok(describeOrder(order));
  });
};
