import { STATUS } from '@/store/ordersNew/orderConstants';
import { qvDeliveryInfo, type OrderRecord } from '@/store/ordersNew/orderTypes';
import type { StaffMember } from '@/store/staff/reducer';

import { listOffers, type OfferFacts } from './listOffers';

const accepted = {
  uid: { id: 1, type: 'crm' },
  inAppStatus: STATUS.ACCEPTED,
  requiredPrevPhoto: true,
} as OrderRecord;
const ready = { inAppStatus: STATUS.PHOTO };
const underWay = { inAppStatus: STATUS.DELIVERY_COURIER, courierID: 103 };
const done = { inAppStatus: STATUS.COMPLETED };
const byMarketplace = { qvDelivery: qvDeliveryInfo({ isAvailable: true }) };
const nobodyFound = { ...byMarketplace, isByShopDeliveryFlow: true };
const leo = { id: 103, name: 'Leo' } as StaffMember;

const PEOPLE = {
  director: { userID: 101, isUserShopOfficer: true },
  florist: { userID: 105, isUserFlorist: true },
  courier: { userID: 103, isUserCourier: true },
};

type Row = [keyof typeof PEOPLE, string, Partial<OrderRecord>, string, Partial<OfferFacts>?];

const SHOP = 'giveToFlorist invoice reject changeDelivery';

test.each<Row>([
  ['director', 'a new order', { inAppStatus: STATUS.NEW }, 'accept reject'],
  ['florist', 'a new order', { inAppStatus: STATUS.NEW }, 'accept reject'],
  ['director', 'an accepted order', {}, `photograph giveToCourier ${SHOP}`],
  ['director', 'an order without a photo', { requiredPrevPhoto: false }, `assemble giveToCourier ${SHOP}`],
  ['florist', 'an accepted order', {}, 'photograph invoice changeDelivery'],
  ['courier', 'an accepted order', {}, ''],
  [
    'director',
    'an order that no courier was found for',
    nobodyFound,
    `decideDelivery giveToCourier ${SHOP} askMarketplace`,
  ],
  [
    'director',
    'an order that the shop has taken over from the marketplace',
    { ...nobodyFound, isDeliveryByShop: true },
    'photograph invoice reject changeDelivery askMarketplace',
  ],
  ['director', 'an assembled order', ready, `giveToCourier complete deliver ${SHOP}`],
  ['director', 'an assembled order with its courier', { ...ready, courierID: 103 }, `deliver ${SHOP}`],
  [
    'director',
    'an order to be fetched',
    { ...ready, isPickup: true },
    'offerPickup giveToFlorist invoice changeDelivery',
  ],
  [
    'florist',
    'a photographed order that is left to the marketplace',
    { ...ready, isUltraViolence: true, photoBeforeDelivery: 'bouquet.jpg' },
    'photograph invoice changeDelivery',
  ],
  [
    'courier',
    'a photographed order that is left to the marketplace',
    { ...ready, isUltraViolence: true, photoBeforeDelivery: 'bouquet.jpg' },
    '',
  ],
  ['director', 'an order under way', underWay, `complete giveToCourier ${SHOP}`, { courier: leo }],
  [
    'director',
    'an order that gets another courier',
    { ...underWay, ...ready },
    `giveToCourier complete deliver ${SHOP}`,
    { isChangingCourier: true },
  ],
  ['courier', 'their order', { ...underWay, ...byMarketplace, isNotOnTime: true }, 'setOff'],
  ['courier', 'their order on its way', { ...underWay, courierLeft: true }, 'noticeNear'],
  ['courier', 'their order at the door', { ...underWay, courierLeft: true, isNear: true }, 'complete'],
  ['director', 'a late order', { isNotOnTime: true }, `photograph giveToCourier ${SHOP} settleLate`],
  ['director', 'a delivered order', { ...done, ...byMarketplace, isNotOnTime: true }, ''],
  ['courier', 'a delivered order', done, ''],
])('a %s may do to %s: %s', (who, _name, fields, expected, more = {}) => {
  const user = { isUserCourier: false, isUserFlorist: false, isUserShopOfficer: false, ...PEOPLE[who] };
  const order = { ...accepted, ...fields };
  expect(listOffers({ ...user, canSkipStatuses: false, ...more, order }).join(' ')).toBe(expected);
});
