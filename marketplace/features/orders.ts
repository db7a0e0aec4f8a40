import { ok, type ApiRequest, type Feature } from '../api';
import { fromServerTime, midnight, now } from '../clock';
import { aboutOrder, currentOrdersOf, describeOrder, ordersOf } from '../orderDesk';
import { orderHelp } from '../state/help';
import type { Order } from '../state/Order';

const PAGE = 20;
const HOUR = 60 * 60;

type Test = (order: Order) => unknown;

const startOf = ({ fields }: Order) => fromServerTime(fields.dt_from);
const isOn =
  (day: number): Test =>
  (order) =>
    startOf(order) >= midnight(day) && startOf(order) < midnight(day + 1);
const isGone: Test = ({ fields }) =>
  fields.has_client_refuse || fields.was_transfered || fields.refuse === 5 || fields.status === 3;
const isAssembled: Test = ({ fields }) => fields.flowphoto_prev || fields.flowphoto_prev_skipped;

/** What should have been delivered before midnight is today's work, too. */
const isForToday: Test = (order) => isOn(0)(order) || (order.fields.not_on_time && !isGone(order));

const DAYS: Record<number, Test> = { 0: () => true, 1: isForToday, 2: isOn(1) };

const STATUSES: Record<string, Test> = {
  all: () => true,
  new: ({ fields }) => fields.status === 1,
  accepted: (order) => order.fields.status === 2 && !isAssembled(order) && !isGone(order),
  ready: (order) => order.fields.status === 2 && isAssembled(order) && !isGone(order),
  delivery: ({ fields }) => fields.status === 4 || fields.status === 7,
  finished: ({ fields }) => fields.status === 3,
};

const NEEDS: Record<string, Test> = {
  expired: (order) => !isGone(order) && startOf(order) < now(),
  delivery_details: (order) => !isGone(order) && (!order.fields.plain_address || order.fields.dt_type === 0),
  await_courier: ({ fields }) => fields.status === 2 && Number(fields.qvDelivery?.orderStatus) >= 15,
  hour_to_delivery: (order) => !isGone(order) && startOf(order) > now() && startOf(order) - now() < HOUR,
  need_feedback: ({ fields }) => fields.status === 3 && !fields.hasUserReview,
};

const IMPORTANT: Record<string, Test> = {
  important: (order) => Object.values(NEEDS).some((test) => test(order)),
  ...NEEDS,
};

const count = (list: Order[], tests: Record<string, Test>) =>
  Object.fromEntries(Object.entries(tests).map(([name, test]) => [name, list.filter(test).length]));

/** New ones first, then what is wanted soonest; what is over comes last, the latest on top. */
const byUrgency = (a: Order, b: Order) =>
  Number(b.fields.status === 1) - Number(a.fields.status === 1) ||
  Number(Boolean(isGone(a))) - Number(Boolean(isGone(b))) ||
  (isGone(a) ? startOf(b) - startOf(a) : startOf(a) - startOf(b));

function listOrders({ user, number, text }: ApiRequest) {
  const own = ordersOf(user);
  const search = text('search').trim().toLowerCase();
  const ofDay = own.filter(DAYS[number('day')] ?? DAYS[0]);
  const found = text('filter')
    ? own.filter(IMPORTANT[text('filter')] ?? (() => false))
    : ofDay
        .filter(Object.values(STATUSES)[number('status')] ?? STATUSES.all)
        .filter(({ fields }) => `${fields.id} ${String(fields.custname).toLowerCase()}`.includes(search));
  const page = number('page') || 1;
  const { all, today, tomorrow } = count(own, { all: DAYS[0], today: DAYS[1], tomorrow: DAYS[2] });
  return ok({
    items: found
      .sort(byUrgency)
      .slice((page - 1) * PAGE, page * PAGE)
      .map(describeOrder),
    actual: currentOrdersOf(user),
    pages: Math.ceil(found.length / PAGE),
    total: { ...count(ofDay, STATUSES), all, today, tomorrow, ...count(own, IMPORTANT) },
  });
}

export const orders: Feature = (api) => {
  api.get('main', 'order/', listOrders);
  api.get(
    'main',
    'order/details/',
    aboutOrder((order) => ok({ data: describeOrder(order), faq: orderHelp })),
  );
};
