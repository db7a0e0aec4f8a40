import { fail, ok, type Feature } from '../api';
import { now } from '../clock';
import { HERE } from '../here';
import { aboutOrder, changing, describeOrder, searchCourier } from '../orderDesk';
import { chargePromoCode, financeOf } from '../state/finance';
import { orders } from '../state/orders';

const CUSTOMER = 1;

const TEMPLATES = {
  customer: [
    {
      id: 1,
      title: 'Bouquet is ready',
      template: 'Your bouquet is ready. Have a look at the photo in the app!',
    },
    { id: 2, title: 'We need the address', template: 'Please send us the recipient’s address in the chat.' },
  ],
  recipient: [
    {
      id: 3,
      title: 'We have something for you',
      template: 'Flowers are waiting for you! When are you at home?',
    },
    { id: 4, title: 'Courier at the door', template: 'Our courier is at your door. Please open.' },
  ],
};

const SMALLEST_PROMO = 1;

let lastInvoice = 300;

/** Everybody that an order is about: customer, recipient, the marketplace's courier, and who pays. */
export const orderContacts: Feature = (api) => {
  api.get(
    'second',
    'order/getContactPhone/',
    aboutOrder((order, { number }) =>
      ok(number('contactType') === CUSTOMER ? order.customerPhone : order.recipientPhone),
    ),
  );
  api.get(
    'second',
    'order/getOrderMessageTemplates/',
    aboutOrder((_order, { number }) =>
      ok({ templates: number('contactType') === CUSTOMER ? TEMPLATES.customer : TEMPLATES.recipient }),
    ),
  );
  api.post(
    'second',
    'order/sendOrderMessageTemplate/',
    aboutOrder(() => ok(true)),
  );
  api.get('main', 'order/callReasons/', () =>
    ok({ sender_call_reasons: ['Ask for details'], recipient_call_reasons: ['Agree on a time'] }),
  );
  api.post(
    'main',
    'order/callReason/',
    aboutOrder(() => ok()),
  );

  api.post(
    'main',
    'order/sendPromo/',
    aboutOrder(({ fields, shopId }, { number }) => {
      const value = number('value');
      if (value < SMALLEST_PROMO) return fail('Enter an amount', { hideError: true });
      if (value > Number(fields.sum))
        return fail('The gift is worth more than the order', { hideError: true });
      chargePromoCode(financeOf(shopId), value);
      return ok();
    }),
  );
  api.post(
    'main',
    'surcharge/add/',
    aboutOrder((order, { text, number }) => {
      if (number('sum') <= 0) return fail('Enter an amount above zero');
      const invoice = {
        id: (lastInvoice += 1),
        type: 'shop',
        status: 'new',
        is_deleted: '0',
        sum: number('sum'),
        currency: text('currency'),
      };
      order.fields.surcharge = [...order.fields.surcharge, invoice];
      return ok({ id: invoice.id, data: describeOrder(order) });
    }),
  );

  api.post(
    'main',
    'order/userReview/',
    aboutOrder((order, { number }) => {
      Object.assign(order.fields, { hasUserReview: 1, userReviewRating: number('rate') });
      return ok(describeOrder(order));
    }),
  );
  api.post('main', 'review/answer/', ({ user, text, number }) => {
    const reviews = orders
      .filter(({ shopId }) => shopId === user.shopId)
      .flatMap(({ fields }) => Object.values(fields.reviews));
    const found = reviews.find((review) => review?.id === number('review_id'));
    if (!found) return fail('This review is gone');
    found.answer = text('answer').trim();
    return ok();
  });

  // The marketplace's own couriers
  api.post(
    'main',
    'review/addQvDelivery/',
    aboutOrder(({ fields }, { number }) => {
      if (fields.qvDelivery?.courier) fields.qvDelivery.courier.rating = number('rating');
      return ok();
    }),
  );
  api.post(
    'main',
    'order/deliveryStaticMap/',
    aboutOrder(({ fields }) =>
      fields.qvDelivery?.showCourierMap
        ? ok({ comment: 'The courier is 10 minutes away', url: `${HERE}/pictures/map-${fields.id}.svg` })
        : ok({ comment: '', url: '' }),
    ),
  );
  api.post(
    'main',
    'order/callbackDelivery/',
    aboutOrder(() => ok()),
  );
  api.post('main', 'shop/updateLandmark/', ({ user, text }) => {
    for (const { shopId, fields } of orders) {
      if (shopId === user.shopId && fields.qvDelivery) fields.qvDelivery.shopLandmark = text('landmark');
    }
    return ok();
  });
  api.post(
    'main',
    'order/updateCourierIncomingTime/',
    changing(({ fields }, { text }) => {
      if (!fields.qvDelivery) return fail('No courier comes for this order');
      Object.assign(fields.qvDelivery.courierTime, { from: text('from'), to: text('to') });
    }),
  );
  api.post(
    'second',
    'order/delivery-by-shop/',
    aboutOrder((order, { number }) => {
      order.fields.is_by_shop_delivery_flow = 0;
      if (number('answer') === 20) searchCourier(order);
      else {
        Object.assign(order.fields, { is_delivery_by_shop: 1, deliverytype: 1 });
        Object.assign(order.fields.qvDelivery ?? {}, { isAvailable: false, isUltraViolence: false });
      }
      return ok();
    }),
  );
  api.post(
    'main',
    'order/savePosition/',
    aboutOrder((order, { number }) => {
      order.fields.last_position = { lat: number('lat'), lng: number('lng'), at: now() };
      return ok();
    }),
  );
};
