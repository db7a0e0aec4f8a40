import { ORDERS_FETCH_ALL } from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import { extractOrders } from '@/store/ordersNew/extractOrders';
import type { RawOrder } from '@/store/ordersNew/orderTypes';
import { ordersNew } from '@/store/ordersNew/reducer';
import type { RootState } from '@/store/types';

import { describeCard, type CardText } from './describeCard';

// 22:30 at the shop, 20:30 in Greenwich.
beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2026, 4, 5, 20, 30) }));
afterEach(() => jest.useRealTimers());

const STAFF = { 3: { id: 3, name: 'Leo', photo: 'leo.jpg' }, 7: { id: 7, name: 'Alba', photo: '' } };

const BASE: RawOrder = {
  id: 42,
  status: 2,
  dt_offset: 120,
  dt_type: 2,
  dt_from: '2026-05-05 10:00:00',
  dt_to: '2026-05-05 12:00:00',
  city_name: 'Valencia',
  plain_address: 'Valencia, Sorni 14',
};

function describeRaw(more: RawOrder): CardText {
  const state = {
    auth: { id: 5 },
    staff: { items: STAFF },
    userNew: { currency: 'EUR' },
    ordersNew: ordersNew(undefined, {
      type: fulfilled(ORDERS_FETCH_ALL),
      payload: { extracted: extractOrders([{ ...BASE, ...more }]) },
      meta: { page: 1 },
    }),
  } as unknown as RootState;
  return describeCard(state, state.ordersNew.items[0]);
}

const byMarketplaceOnly = (orderStatus: number, more: object = {}) => ({
  deliverytype: 5,
  qvDelivery: {
    isUltraViolence: true,
    orderStatus,
    courier: { name: 'Mario' },
    courierTime: { from: '09:30', to: '10:00', stringDate: '6 May' },
    ...more,
  },
});
const parcel = { deliverytype: 31, delivery_settings: { date_send_to_post: '2026-05-04' } };
const sentParcel = (from: string, to: string) => ({
  status: 4,
  deliverytype: 31,
  delivery_settings: { date_from: from, date_to: to },
});

test.each<[string, RawOrder, Partial<CardText>]>([
  [
    'a new order of the marketplace',
    { status: 1, is_marketplace: 1, sum: '1200' },
    { status: 'New order', number: '42', isMarketplace: true, footBold: '€ 1 200', isNew: true },
  ],
  [
    'an order for today',
    {},
    {
      status: 'Order accepted',
      lead: 'Deliver:',
      dayWord: 'Today, ',
      day: '5 May',
      time: '10:00 - 12:00',
      address: 'Valencia, Sorni 14',
    },
  ],
  [
    'a time to be agreed',
    { dt_type: 0 },
    { time: 'Confirm the delivery time with the recipient', address: 'Valencia, Sorni 14' },
  ],
  [
    'a time and a place to be agreed',
    { dt_type: 0, plain_address: '' },
    { time: 'Confirm the delivery time and address with the recipient', address: '' },
  ],
  [
    'a place to be agreed',
    { plain_address: '' },
    { address: 'Confirm the delivery address with the recipient' },
  ],
  [
    'a pickup that waits for the customer',
    { status: 7, deliverytype: 4 },
    { status: 'Ready for self pick-up', lead: 'Self-pickup', address: '' },
  ],
  [
    'a refused pickup',
    { status: 4, deliverytype: 4, refuse: 5 },
    { status: 'Order cancelled', icon: 'close', lead: '', outcome: 'none' },
  ],
  [
    'an order that the customer cancelled',
    { refuse_type_reason: 'client', refuse_reason: 'No party', florist: { id: 7 }, courier: { id: 3 } },
    {
      status: 'Customer cancelled',
      reason: 'No party',
      lead: '',
      florist: '',
      footBefore: '',
      outcome: 'lost',
    },
  ],
  ['an order that went to another shop', { was_transfered: 1 }, { status: 'Order cancelled', number: '' }],
  [
    'a courier of the marketplace on the way to the shop',
    byMarketplaceOnly(15),
    {
      lead: 'Hand the order over to the courier',
      dayWord: '',
      day: '6 May',
      time: 'In 09:30',
      address: '',
      footBold: 'Mario',
      footAfter: ' On their way to the shop',
    },
  ],
  [
    'a courier of the marketplace without a time',
    byMarketplaceOnly(0, { courierTime: undefined }),
    { lead: 'Deliver:', day: '5 May', time: '10:00 - 12:00', footBold: '', hasMarketplaceCourier: true },
  ],
  ['a courier who brings the order back', byMarketplaceOnly(33), { status: 'Return to store' }],
  [
    'a courier of the shop who has set off',
    { status: 4, courier: { id: 3 }, courier_left: 1, florist: { id: 7 } },
    { florist: 'Alba', courierPhoto: 'leo.jpg', footBold: 'Leo', footAfter: ' delivering order' },
  ],
  [
    'a courier of the shop who has not',
    { status: 4, courier: { id: 3 } },
    { footBefore: 'Leo', footBold: '' },
  ],
  [
    'a parcel to be sent',
    parcel,
    { lead: 'Deliver by post', address: 'To be handed over to CDEK delivery service by 4 May' },
  ],
  ['a parcel on its way', sentParcel('2026-05-05', '2026-05-07'), { address: 'Delivery 5-7 May' }],
  [
    'a parcel on its way across months',
    sentParcel('2026-04-30', '2026-05-02'),
    { address: 'Delivery 30 April-2 May' },
  ],
  ['a parcel without dates', sentParcel('', ''), { address: 'Delivery ' }],
  [
    'a delivered order',
    { status: 3, delivered_time: '15:20', courier: { id: 3 } },
    { outcome: 'review', lead: '', courier: '', footBefore: 'Order delivered ', footBold: '15:20' },
  ],
  ['an open dispute', { status: 3, hasDispute: true, disputeState: 1 }, { outcome: 'dispute' }],
  ['a closed dispute', { status: 3, hasDispute: true, disputeState: 0 }, { outcome: 'review' }],
])('the card of %s', (_name, raw, expected) => {
  expect(describeRaw(raw)).toMatchObject(expected);
});
