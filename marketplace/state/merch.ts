import { now } from '../clock';
import { addressOf, country, inEach, numberHere, price } from '../countries';
import { HERE } from '../here';
import { keep } from '../keep';
import { findOffice } from './parcels';
import { DEMO_SHOP } from './shops';

export const NEW = 100;
const ACCEPTED = 200;
const ON_ITS_WAY = 400;
const COMPLETED = 500;
const CANCELED = 600;

const NOT_ASKED = 0;
const PAID = 2;

const COURIER = 100;
const BY_POST = 600;
const TO_PICK_UP_OFFICE = 400;

export type Product = {
  id: number;
  name: string;
  description: string;
  photo: string;
  price: number;
  availableCount?: number;
};

type Item = Omit<Product, 'id'> & { merch_product_id: number; quantity: number };

export type Address = Record<string, unknown> & { result?: string };

export type MerchOrder = {
  id: number;
  shopId: number;
  status: number;
  payment_status: number;
  created_at: number;
  delivery_type: number;
  address: Address;
  recipient_name: string;
  recipient_phone: string;
  comment: string;
  track_number: string;
  refuse_reason_comment: string;
  /** The rest of the items, in a parcel of its own. */
  merch_order_couple_id?: number;
  items: Item[];
};

const product = (
  id: number,
  name: string,
  description: string,
  photo: string,
  euros = 0,
  availableCount?: number,
): Product => ({
  id,
  name,
  description,
  photo: `${HERE}/pictures/${photo}.svg`,
  price: euros,
  availableCount,
});

const PRODUCTS = [
  product(11, 'Greeting cards', 'Fifty cards with envelopes, heavy paper', 'bouquet-cards', 0, 5),
  product(12, 'Spring cards', 'Thirty cards for the season of weddings', 'bouquet-spring', 0, 3),
  product(13, 'Shop window sticker', 'Tells passers-by where to order', 'logo-window', 0, 2),
  product(14, 'Round stickers', 'A roll of 500 to close the wrapping with', 'logo-round', 0, 4),
  product(21, 'Flower food', 'A box of 200 sachets', 'plant-food', 14.9, 20),
  product(22, 'Satin ribbon', 'Twenty-five metres, old rose', 'gift-ribbon', 6.5, 40),
  product(23, 'Kraft bags', 'A pack of 50, for bouquets of up to 60 cm', 'gift-bags', 32.4, 12),
  product(24, 'Florist’s apron', 'Waxed cotton, one size, three pockets', 'portrait-apron', 28, 6),
];

/** What can be ordered, in the shop's money. */
export const listProducts = () => PRODUCTS.map((found) => ({ ...found, price: price(found.price) }));

export function toItem(productId: number, quantity: number): Item[] {
  const found = listProducts().find(({ id }) => id === productId);
  if (!found) return [];
  const { id, ...rest } = found;
  return [{ ...rest, merch_product_id: id, quantity }];
}

const DAY = 24 * 60 * 60;

function addressOfShop(): Address {
  const { cities, streets, postalAddress, regionType } = country();
  const [{ name, region, postalCode }] = cities;
  if (postalAddress) return postalAddress;
  return {
    result: `${name}, ${addressOf(0, 14)}`,
    postal_code: postalCode,
    region_type: regionType,
    region,
    city: name,
    street: streets[0].name,
    house: '14',
    city_fias_id: 'city-1',
    geo_lat: streets[0].lat,
    geo_lon: streets[0].lng,
    courier_reference: 'Green door beside the bakery',
  };
}

const createOrder = (id: number, daysAgo: number, more: Partial<MerchOrder>): MerchOrder => ({
  id,
  shopId: numberHere(DEMO_SHOP),
  status: NEW,
  payment_status: NOT_ASKED,
  created_at: now() - daysAgo * DAY,
  delivery_type: country().postalAddress ? BY_POST : COURIER,
  address: addressOfShop(),
  recipient_name: country().staff[0],
  recipient_phone: `${country().mobile}234500`,
  comment: '',
  track_number: '',
  refuse_reason_comment: '',
  items: [],
  ...more,
});

/** What sets a parcel for a pick-up office apart, where there are any. */
const toOffice = (code: string) =>
  country().postalAddress
    ? {}
    : {
        delivery_type: TO_PICK_UP_OFFICE,
        address: {
          ...addressOfShop(),
          department_code: code,
          department_street: findOffice(code)?.department_street_full,
          department_schedule: findOffice(code)?.department_schedule,
        },
      };

/** Newest first. */
const createOrders = (): MerchOrder[] => [
  createOrder(318, 0, {
    comment: 'Please ring twice, the workshop is at the back',
    items: [...toItem(11, 2), ...toItem(14, 1)],
    merch_order_couple_id: 317,
  }),
  createOrder(317, 0, { items: [...toItem(22, 4), ...toItem(23, 1)], merch_order_couple_id: 318 }),
  createOrder(291, 12, {
    status: ON_ITS_WAY,
    payment_status: PAID,
    track_number: '10048829113',
    items: toItem(24, 2),
    ...toOffice('A3'),
  }),
  createOrder(284, 19, { status: ACCEPTED, items: toItem(13, 1) }),
  createOrder(240, 64, { status: COMPLETED, items: [...toItem(12, 1), ...toItem(14, 2)] }),
  createOrder(226, 90, {
    status: CANCELED,
    refuse_reason_comment: 'The cards had run out. New ones have arrived since.',
    items: toItem(11, 5),
  }),
];

export const merchOrders = keep(() => inEach(createOrders));

const findPayment = (shopId: number, id: number) =>
  merchOrders.find((order) => order.shopId === shopId && order.id === id);

/** Whether the order is paid, and the page where it can be. */
export function checkPayment({ id, shopId, payment_status }: MerchOrder) {
  const isPaid = payment_status === PAID;
  return { isPaid, redirectUrl: isPaid ? '' : `${HERE}/payments/${shopId}/${id}` };
}

/** What the page of a payment shows, after the payment when there is one. */
export function showPayment(path: string, pays: boolean) {
  const order = findPayment(...(path.split('/').map(Number) as [number, number]));
  if (!order) return undefined;
  if (pays) order.payment_status = PAID;
  const total = order.items.reduce((all, { price: each, quantity }) => all + each * quantity, 0);
  return { isPaid: order.payment_status === PAID, title: `Order ${order.id}`, total: total.toFixed(2) };
}
