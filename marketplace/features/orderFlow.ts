import { fail, ok, type ApiRequest, type Feature } from '../api';
import { fromServerTime, midnight, now, toClock, toDay, toServerTime } from '../clock';
import { HERE } from '../here';
import {
  aboutOrder,
  changing,
  currentOrdersOf,
  describeOrder,
  endOrder,
  ordersOf,
  searchCourier,
} from '../orderDesk';
import { CITIES } from '../state/places';
import { orders, type Order } from '../state/orders';
import { shops } from '../state/shops';

const PAGE = 20;
const HOUR = 60 * 60;

// The list

type Test = (order: Order) => unknown;

const startOf = ({ fields }: Order) => fromServerTime(fields.dt_from);
const isOn =
  (day: number): Test =>
  (order) =>
    startOf(order) >= midnight(day) && startOf(order) < midnight(day + 1);
const isGone: Test = ({ fields }) =>
  fields.has_client_refuse || fields.was_transfered || fields.refuse === 5 || fields.status === 3;
const isAssembled: Test = ({ fields }) => fields.flowphoto_prev || fields.flowphoto_prev_skipped;

const DAYS: Record<number, Test> = { 0: () => true, 1: isOn(0), 2: isOn(1) };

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

// An order on its way from new to done

function updateStatus(order: Order, { user, text, number }: ApiRequest) {
  const { fields } = order;
  const shop = shops[user.shopId];
  const status = number('status');
  const isGiven = Boolean(order.courierId) && fields.status !== 4;
  if (fields.status === 1 && status === 2) {
    if (shop.limits < 1) return fail('You have reached your limit of orders for today');
    shop.limits -= 1;
  }
  fields.status = status;
  if (text('real_status')) fields.real_status = number('real_status');
  if (text('deliverytype')) fields.deliverytype = number('deliverytype');
  if (text('qv_delivery_using') === 'true') {
    searchCourier(order, text('qv_delivery_dt_from'), text('qv_delivery_dt_to'));
  }
  if (text('qv_delivery_using') === 'false' && fields.qvDelivery) {
    order.searchedSince = undefined;
    Object.assign(fields.qvDelivery, { courier: undefined, orderStatus: 0 });
  }
  // Whoever sends it out delivers it, unless it was given to a courier before.
  if (status === 4 && fields.deliverytype === 2 && !isGiven) order.courierId = user.id;
  if (status === 3) endOrder(order);
  return ok({ data: describeOrder(order), limits: shop.limits, shouldShowAppRate: status === 3 });
}

function updateTimeAndPlace({ fields }: Order, { body, text, number }: ApiRequest) {
  if (body.dt_from) Object.assign(fields, { dt_from: text('dt_from'), dt_to: text('dt_to'), dt_type: 2 });
  if (body.address) {
    const city = CITIES[number('city_id')] ?? fields.city_name;
    Object.assign(fields, {
      city_name: city,
      city_id: number('city_id'),
      plain_address: `${city}, ${text('address').replace(`${city}, `, '')}`,
      address_geocode: JSON.stringify({ lat: number('lat'), lng: number('lng') }),
    });
  }
  for (const name of ['address_details', 'info', 'shop_additional_info']) fields[name] = text(name);
}

const DAYS_AHEAD = 14;
const FIRST_HOUR = 8;
const LAST_HOUR = 20;

/** "05 05 2026", as the app names a day here. */
const nameDay = (unix: number) => toServerTime(unix).slice(0, 10).split('-').reverse().join(' ');

function listIntervals(_order: Order, { text }: ApiRequest) {
  const days = Array.from({ length: DAYS_AHEAD }, (_, index) => midnight(index));
  const day = days.find((start) => nameDay(start) === text('date'));
  const starts = Array.from(
    { length: (LAST_HOUR - FIRST_HOUR) / 2 + 1 },
    (_, index) => (day ?? 0) + (FIRST_HOUR + index * 2) * HOUR,
  );
  return ok({
    dates: days.map((start) => ({ value: nameDay(start), label: toDay(start), valid: true })),
    intervals: (day ? starts : [])
      .filter((start) => start > now())
      .map((start) => ({
        value: `${toClock(start)}${toClock(start + 2 * HOUR)}`,
        label: `${toClock(start)} - ${toClock(start + 2 * HOUR)}`,
        valid: true,
        from: toServerTime(start),
        to: toServerTime(start + 2 * HOUR),
      })),
  });
}

const PENALTY_SHARE = 0.1;

// Marking codes

let lastCode = 100;

const findLine = (id: number) =>
  orders.flatMap(({ fields }) => fields.products).find((product) => product.order_item_id === id);

const findCode = (id: number) =>
  orders
    .flatMap(({ fields }) => fields.products.flatMap((product) => product.code_nomenclature))
    .find((code) => code.id === id);

export const orderFlow: Feature = (api) => {
  api.get('main', 'order/', listOrders);
  api.get(
    'main',
    'order/details/',
    changing(() => undefined),
  );

  api.post('main', 'order/updateStatus/', aboutOrder(updateStatus));
  api.post(
    'main',
    'order/courierLeft/',
    changing(({ fields }) => void (fields.courier_left = 1)),
  );
  api.post(
    'main',
    'order/noticeNear/',
    changing(({ fields }) => void (fields.is_near_button = 1)),
  );
  api.post(
    'main',
    'order/skippedStatus/',
    changing(({ fields }) => void (fields.flowphoto_prev_skipped = 1)),
  );
  api.post(
    'main',
    'order/uploadPhoto/',
    changing(({ fields }, { text, files }) => {
      if (!files[0]) return fail('The photo did not arrive. Please send it again');
      fields[text('type') || 'flowphoto_prev'] = files[0].url;
    }),
  );
  api.post(
    'main',
    'order/noPhotoWithReceiver/',
    changing(({ fields }) => void (fields.refused_to_take_photo = 1)),
  );
  api.post(
    'main',
    'order/reject/',
    changing(({ fields }, { number, text }) => {
      const reason = number('refuse') === 1 ? 'No flowers for this order' : text('comment');
      Object.assign(fields, { was_transfered: 1, refuse_reason: reason });
    }),
  );
  api.post(
    'main',
    'order/bid/',
    changing(({ fields }, { number }) => void (fields.transfer_prices = { bid: number('price') })),
  );
  api.post(
    'main',
    'order/hideMissed/',
    aboutOrder((order) => {
      orders.splice(orders.indexOf(order), 1);
      return ok();
    }),
  );

  api.post('main', 'order/updateTimeAddress/', changing(updateTimeAndPlace));
  api.post('main', 'order/deliveryIntervals/', aboutOrder(listIntervals));
  api.post(
    'main',
    'order/executionDelay/',
    aboutOrder(({ fields }) => {
      Object.assign(fields, { sms_sent: 1, not_on_time: 0 });
      return ok();
    }),
  );
  api.post(
    'main',
    'order/refuseInfo/',
    aboutOrder(({ fields }) =>
      ok({
        penalty: fields.status === 1 ? 0 : Math.round(Number(fields.sum) * PENALTY_SHARE),
        link: `${HERE}/pages/terms-of-service`,
      }),
    ),
  );

  api.post('main', 'order/appointCourier/', (request) =>
    aboutOrder((order, { number, text }) => {
      order.courierId = number('courier_id') || undefined;
      order.outsider = order.courierId ? undefined : { name: '', phone: text('phone') };
      Object.assign(order.fields, { deliverytype: 1, courier_left: 0 });
      if (number('change_status')) order.fields.status = 4;
      return ok({ order: { data: describeOrder(order) } });
    })(request),
  );
  api.post(
    'main',
    'order/appointFlorist/',
    changing((order, { number }) => void (order.floristId = number('florist_id'))),
  );

  api.post('main', 'nomenclature/storeCode/', ({ number, text }) => {
    const product = findLine(number('order_item_id'));
    if (!product) return fail('This item is not part of an order');
    if (product.code_nomenclature.some(({ code }) => code === text('code'))) {
      return fail('This code has been scanned already');
    }
    product.code_nomenclature.push({ id: (lastCode += 1), code: text('code') });
    return ok();
  });
  api.post('main', 'nomenclature/updateCode/', ({ number, text }) => {
    const code = findCode(number('id'));
    if (!code) return fail('There is no such code');
    code.code = text('code');
    return ok();
  });
};
