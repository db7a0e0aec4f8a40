import { fail, ok, type ApiRequest, type Feature } from '../api';
import { fromServerTime, midnight, now, toClock, toDay, toServerTime } from '../clock';
import { HERE } from '../here';
import { aboutOrder, changing, describeOrder, endOrder, searchCourier } from '../orderDesk';
import { cityOf } from '../state/places';
import { orders } from '../state/orders';
import type { Order } from '../state/Order';
import { shops } from '../state/shops';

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
    const city = cityOf(number('city_id')) ?? fields.city_name;
    Object.assign(fields, {
      city_name: city,
      city_id: number('city_id'),
      plain_address: `${city}, ${text('address').replace(`${city}, `, '')}`,
      address_geocode: JSON.stringify({ lat: number('lat'), lng: number('lng') }),
    });
  }
  for (const name of ['address_details', 'info', 'shop_additional_info']) fields[name] = text(name);
}

const HOUR = 60 * 60;
const DAYS_AHEAD = 14;
const FIRST_HOUR = 8;
const LAST_HOUR = 20;

/** "05 05 2026", as the app names a day here. */
const nameDay = (unix: number) => toServerTime(unix).slice(0, 10).split('-').reverse().join(' ');

const describeInterval = (from: number, to: number) => ({
  value: `${toClock(from)}${toClock(to)}`,
  label: `${toClock(from)} - ${toClock(to)}`,
  valid: true,
  from: toServerTime(from),
  to: toServerTime(to),
});

/** What is still to come of a day, and the order's own time with it. */
function listIntervals({ fields }: Order, { text }: ApiRequest) {
  const days = Array.from({ length: DAYS_AHEAD }, (_, index) => midnight(index));
  const day = days.find((start) => nameDay(start) === text('date'));
  const starts = Array.from(
    { length: (LAST_HOUR - FIRST_HOUR) / 2 + 1 },
    (_, index) => (day ?? 0) + (FIRST_HOUR + index * 2) * HOUR,
  );
  const own = [fromServerTime(fields.dt_from), fromServerTime(fields.dt_to)] as const;
  const offered = (day ? starts : [])
    .filter((start) => start > now() && start !== own[0])
    .map((start) => [start, start + 2 * HOUR] as const);
  const isOwnDay = nameDay(own[0]) === text('date');
  return ok({
    dates: days.map((start) => ({ value: nameDay(start), label: toDay(start), valid: true })),
    intervals: (isOwnDay ? [...offered, own] : offered)
      .sort(([a], [b]) => a - b)
      .map(([from, to]) => describeInterval(from, to)),
  });
}

const PENALTY_SHARE = 0.1;

/** An order on its way from new to done. */
export const orderFlow: Feature = (api) => {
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
      const type = text('type') || 'flowphoto_prev';
      fields[type] = files[0].url;
      // What the customer said was about the former one.
      if (type === 'flowphoto_prev') fields.photo_reaction = 0;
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
};
