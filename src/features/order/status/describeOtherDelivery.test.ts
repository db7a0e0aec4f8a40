import { qvDeliveryInfo, type OrderRecord } from '@/store/ordersNew/orderTypes';
import type { StaffMember } from '@/store/staff/reducer';

import { describeOtherDelivery } from './describeOtherDelivery';

const own = { id: 103, name: 'Leo' } as StaffMember;
const outside = { id: 34655, name: 'Taxi', outsource: true } as StaffMember;

const byMarketplace = (search: unknown, orderStatus: number, more: Partial<OrderRecord> = {}) => ({
  isUsingQvDelivery: true,
  qvDelivery: qvDeliveryInfo({ courier: { status: search }, orderStatus }),
  ...more,
});
const only = { isUltraViolence: true };

type Row = [
  name: string,
  order: Partial<OrderRecord>,
  people: { courier?: StaffMember; isUserCourier?: boolean },
  expected: string,
];

// title | content | the complete button | links
test.each<Row>([
  ['own courier', {}, { courier: own }, 'delivery|line||anotherCourier,completeOnOwn'],
  ['outside courier', {}, { courier: outside }, 'delivery|none|complete|anotherCourier'],
  ['seen by another courier', {}, { courier: own, isUserCourier: true }, 'delivery|none|complete|'],
  ['the shop took over', { isDeliveryByShop: true }, { courier: own }, 'delivery|line||completeOnOwn'],
  [
    'the shop took over from the marketplace',
    { ...only, isDeliveryByShop: true },
    { courier: own },
    'delivery|line||completeOnOwn',
  ],
  ['the shop took over, nobody named', { isDeliveryByShop: true }, {}, 'delivery|none|complete|'],
  ['search', byMarketplace(1, 0), {}, 'delivery|searchingBy||stopSearch'],
  ['search, as text', byMarketplace('1', 0), {}, 'delivery|searchingBy||stopSearch'],
  ['found', byMarketplace(2, 15), {}, 'delivery|line|complete|anotherCourier'],
  ['arrived at the customer', byMarketplace(2, 40), {}, 'delivery|line|complete|rate'],
  ['came back', byMarketplace(2, 33), {}, 'return_to_store|returned|complete|anotherCourier'],
  [
    'an old search of an order that goes otherwise',
    byMarketplace(1, 0, { isUsingQvDelivery: false }),
    { courier: outside },
    'delivery|none|complete|anotherCourier',
  ],
  ['marketplace only: search', byMarketplace(1, 0, only), {}, 'delivery|searching||'],
  ['marketplace only: on the way', byMarketplace(2, 30, only), {}, 'delivery|line||'],
  ['marketplace only: done', byMarketplace(2, 40, only), {}, 'delivery|line||rate'],
  [
    'marketplace only: nobody found',
    byMarketplace(0, -20, { ...only, isByShopDeliveryFlow: true }),
    {},
    'delivery_on|proposal||',
  ],
  ['parcel', { isCDEKOrder: true, realStatus: 11 }, {}, 'delivery_on|parcel||'],
  [
    'parcel at the office',
    { isCDEKOrder: true, realStatus: 12 },
    {},
    'status_delivery_title_waiting|parcel||',
  ],
  [
    'parcel with a courier',
    { isCDEKOrder: true, realStatus: 13 },
    {},
    'status_delivery_title_courier|parcel||',
  ],
])('%s', (_name, order, { courier, isUserCourier = false }, expected) => {
  const { title, content, canComplete, links } = describeOtherDelivery({
    order: order as OrderRecord,
    courier,
    isUserCourier,
  });
  const shown = [title.split('.').pop(), content, canComplete ? 'complete' : '', links.join()];
  expect(shown.join('|')).toBe(expected);
});
