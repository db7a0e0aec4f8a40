import type { User } from './state/users';
import { fail, ok, type Answer, type ApiRequest } from './api';
import { now, toClock, toDay } from './clock';
import { country, localName, price } from './countries';
import { push } from './push';
import { createOldOrder } from './state/demoOrders';
import { findOrderOf, orders } from './state/orders';
import type { Order, OrderFields } from './state/Order';
import { takeReview } from './state/reviews';
import { COURIER, staff } from './state/staff';

const SEARCH_SECONDS = 20;

const createCourier = () => ({
  name: localName('Aitana Sanz'),
  phone: `${country().mobile}010277`,
  phone_extension: '118',
  qvRating: '4.9',
  way_of_moving_id: 10,
  status: 2,
  estimatedTime: '15 min',
});

const FREE = 10;
const PAID = 20;

/** What becomes of a search, by the seconds since it began. An order that isn't assembled keeps the courier waiting. */
const COURIER_ROAD: { after: number; orderStatus: number; needsOrder?: boolean }[] = [
  { after: SEARCH_SECONDS, orderStatus: 15 },
  { after: 60, orderStatus: 20 },
  { after: 180, orderStatus: 30, needsOrder: true },
  { after: 300, orderStatus: 40, needsOrder: true },
];

const FREE_WAITING = 60;
const LONGEST_WAITING = 45 * 60;

/** One of the marketplace's couriers is found after a while, comes, waits, and leaves with the order. */
function followCourier({ searchedSince, fields }: Order) {
  const { qvDelivery } = fields;
  if (!qvDelivery) return;
  const isAssembled = fields.flowphoto_prev || fields.flowphoto_prev_skipped;
  const since = searchedSince ? now() - searchedSince : 0;
  const reached = COURIER_ROAD.filter(
    ({ after, needsOrder }) => since >= after && (isAssembled || !needsOrder),
  );
  for (const { after, orderStatus } of reached) {
    if (qvDelivery.orderStatus >= orderStatus) continue;
    Object.assign(qvDelivery, { orderStatus, showCourierMap: true });
    if (orderStatus === 15) qvDelivery.courier = createCourier();
    if (orderStatus === 20) {
      const paidFrom = (searchedSince ?? 0) + after + FREE_WAITING;
      qvDelivery.inShowWaiting = {
        status: FREE,
        paid_time_stamp: paidFrom,
        max_wait_time_stamp: paidFrom + LONGEST_WAITING,
        sum_by_minute: price(0.25),
      };
    }
    if (orderStatus === 30) Object.assign(fields, { status: 4, courier_left: 1 });
  }
  // An assembled order with a courier on the way is out of the shop's hands, unless it can only go that way.
  if (searchedSince && isAssembled && fields.status === 2 && !qvDelivery.isUltraViolence) fields.status = 4;
  const waiting = qvDelivery.inShowWaiting;
  if (waiting && now() >= waiting.paid_time_stamp) waiting.status = PAID;
}

const describePerson = (id: number | undefined) => {
  const member = staff.find((person) => person.id === id);
  return (
    member && {
      id: member.id,
      name: member.name,
      phone: member.phone,
      photo: member.photo,
      role: member.role,
    }
  );
};

/** An order as answers hold it. */
export function describeOrder(order: Order): OrderFields {
  followCourier(order);
  takeReview(order);
  return {
    ...order.fields,
    florist: describePerson(order.floristId),
    courier:
      describePerson(order.courierId) ?? (order.outsider && { id: '', role: COURIER, ...order.outsider }),
  };
}

/** Couriers see what was given to them, everybody else the whole shop's orders. */
export const ordersOf = (user: User) =>
  orders.filter(
    ({ shopId, courierId }) => shopId === user.shopId && (user.role !== COURIER || courierId === user.id),
  );

const isCurrent = ({ fields }: Order) =>
  fields.status !== 3 && !fields.has_client_refuse && !fields.was_transfered;

/** The orders under way, as short as a session needs them. */
export const currentOrdersOf = (user: User) =>
  ordersOf(user)
    .filter(isCurrent)
    .map(describeOrder)
    .map(({ id, type, status, courier, florist }) => ({ id, type, status, courier, florist }));

const ID_FIELDS = ['order', 'order_id', 'orderId', 'id'];

function findOrder({ user, number }: ApiRequest): Order | undefined {
  const id = number(ID_FIELDS.find((field) => number(field)) ?? '');
  const found = ordersOf(user).find(({ fields }) => fields.id === id);
  if (found || findOrderOf(user.shopId, id)) return found;
  const old = user.role === COURIER ? undefined : createOldOrder(id);
  if (old && old.shopId === user.shopId) orders.push(old);
  return old?.shopId === user.shopId ? old : undefined;
}

type OrderHandler = (order: Order, request: ApiRequest) => Answer | Promise<Answer>;

const findViewers = (order: Order) =>
  staff.filter((user) => ordersOf(user).includes(order)).map((user) => user.id);

/** Has phones bring an order up to date, or leave it. */
const tell = (event: 'order_update' | 'order_removed', { fields: { id, type } }: Order, userIds: number[]) =>
  push.deliver({ data: { event, order_id: String(id), order_type: type } }, userIds);

/** The order shows no open dispute any more. */
export function endDispute(shopId: number, orderID: number) {
  const order = findOrderOf(shopId, orderID);
  if (!order?.fields.disputeState) return;
  order.fields.disputeState = 0;
  tell('order_update', order, findViewers(order));
}

/** An endpoint about one order, which the request names in one way or another. */
export const aboutOrder = (handle: OrderHandler) => async (request: ApiRequest) => {
  const order = findOrder(request);
  if (!order) return fail('This order is not with your shop any more');
  const before = JSON.stringify(describeOrder(order));
  const viewers = findViewers(order);
  const answer = await handle(order, request);
  if (JSON.stringify(describeOrder(order)) !== before) {
    const left = findViewers(order);
    const isElsewhere = (id: number) => id !== request.user.id;
    tell('order_update', order, left.filter(isElsewhere));
    tell(
      'order_removed',
      order,
      viewers.filter((id) => isElsewhere(id) && !left.includes(id)),
    );
  }
  return answer;
};

/** The same, answered with the order as it is afterwards. */
export const changing = (change: (order: Order, request: ApiRequest) => Answer | void) =>
  aboutOrder((order, request) => change(order, request) ?? ok({ data: describeOrder(order) }));

/** Asks for one of the marketplace's couriers. */
export function searchCourier(order: Order, from?: string, to?: string) {
  const { qvDelivery } = order.fields;
  if (!qvDelivery) return;
  const since = now();
  order.searchedSince = since;
  // The search goes on by itself: whoever looks at the order sees how far it has come.
  for (const { after } of COURIER_ROAD) {
    const follow = () => {
      if (orders.includes(order) && order.searchedSince === since) {
        tell('order_update', order, findViewers(order));
      }
    };
    setTimeout(follow, after * 1000 + 500).unref();
  }
  order.fields.deliverytype = 5;
  // Whoever of the shop was to deliver it has no part in it any more.
  Object.assign(order, { courierId: undefined, outsider: undefined });
  const time = { ...qvDelivery.courierTime, ...(from && to && { from, to }), stringDate: toDay(now()) };
  Object.assign(qvDelivery, {
    orderStatus: 0,
    isRejected: false,
    modalStatus: { rejected: false, notification: false },
    courier: { status: 1 },
    courierTime: time,
  });
}

export function endOrder({ fields }: Order) {
  Object.assign(fields, { status: 3, delivered_time: toClock(now()), is_near_button: 0, not_on_time: 0 });
}
