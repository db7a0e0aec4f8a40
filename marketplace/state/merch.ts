import { now } from '../clock';
import { HERE } from '../here';
import { keep } from '../keep';
import { DEMO_SHOP } from './shops';

export const NEW = 100;
const ACCEPTED = 200;
const ON_ITS_WAY = 400;
const COMPLETED = 500;
const CANCELED = 600;

const NOT_ASKED = 0;
const PAID = 2;

const COURIER = 100;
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
  price = 0,
  availableCount?: number,
): Product => ({ id, name, description, photo: `${HERE}/pictures/${photo}.svg`, price, availableCount });

export const PRODUCTS = [
  product(11, 'Greeting cards', 'Fifty cards with envelopes, heavy paper', 'bouquet-cards', 0, 5),
  product(12, 'Spring cards', 'Thirty cards for the season of weddings', 'bouquet-spring', 0, 3),
  product(13, 'Shop window sticker', 'Tells passers-by where to order', 'logo-window', 0, 2),
  product(14, 'Round stickers', 'A roll of 500 to close the wrapping with', 'logo-round', 0, 4),
  product(21, 'Flower food', 'A box of 200 sachets', 'plant-food', 14.9, 20),
  product(22, 'Satin ribbon', 'Twenty-five metres, old rose', 'gift-ribbon', 6.5, 40),
  product(23, 'Kraft bags', 'A pack of 50, for bouquets of up to 60 cm', 'gift-bags', 32.4, 12),
  product(24, 'Florist’s apron', 'Waxed cotton, one size, three pockets', 'portrait-apron', 28, 6),
];

export function toItem(productId: number, quantity: number): Item[] {
  const found = PRODUCTS.find(({ id }) => id === productId);
  if (!found) return [];
  const { id, ...rest } = found;
  return [{ ...rest, merch_product_id: id, quantity }];
}

const DAY = 24 * 60 * 60;

const SHOP_ADDRESS: Address = {
  result: 'Valencia, Carrer de la Pau, 14',
  postal_code: '46003',
  region_type: 'province',
  region: 'Valencia',
  city: 'Valencia',
  street: 'Carrer de la Pau',
  house: '14',
  city_fias_id: 'city-1',
  geo_lat: 39.4736,
  geo_lon: -0.3733,
  courier_reference: 'Green door beside the bakery',
};

const createOrder = (id: number, daysAgo: number, more: Partial<MerchOrder>): MerchOrder => ({
  id,
  shopId: DEMO_SHOP,
  status: NEW,
  payment_status: NOT_ASKED,
  created_at: now() - daysAgo * DAY,
  delivery_type: COURIER,
  address: SHOP_ADDRESS,
  recipient_name: 'Olivia Marsh',
  recipient_phone: '34961234500',
  comment: '',
  track_number: '',
  refuse_reason_comment: '',
  items: [],
  ...more,
});

/** Newest first. */
export const merchOrders = keep((): MerchOrder[] => [
  createOrder(318, 0, {
    comment: 'Please ring twice, the workshop is at the back',
    items: [...toItem(11, 2), ...toItem(14, 1)],
    merch_order_couple_id: 317,
  }),
  createOrder(317, 0, { items: [...toItem(22, 4), ...toItem(23, 1)], merch_order_couple_id: 318 }),
  createOrder(291, 12, {
    status: ON_ITS_WAY,
    payment_status: PAID,
    delivery_type: TO_PICK_UP_OFFICE,
    track_number: '10048829113',
    address: {
      ...SHOP_ADDRESS,
      department_code: 'VLC3',
      department_street: 'Valencia, Carrer de Colom, 20',
      department_schedule: 'Mon–Sat 9:00–20:00',
    },
    items: toItem(24, 2),
  }),
  createOrder(284, 19, { status: ACCEPTED, items: toItem(13, 1) }),
  createOrder(240, 64, { status: COMPLETED, items: [...toItem(12, 1), ...toItem(14, 2)] }),
  createOrder(226, 90, {
    status: CANCELED,
    refuse_reason_comment: 'The cards had run out. New ones have arrived since.',
    items: toItem(11, 5),
  }),
]);

const PAYING_TIME = 50_000;
const askedToPay = keep((): Record<number, number> => ({}));

/** Nobody can pay here: the money comes by itself a while after the app first got the link. */
export function checkPayment(order: MerchOrder) {
  askedToPay[order.id] ??= Date.now();
  if (Date.now() - askedToPay[order.id] > PAYING_TIME) order.payment_status = PAID;
  const isPaid = order.payment_status === PAID;
  return { isPaid, redirectUrl: isPaid ? '' : `${HERE}/pages/pay-for-order-${order.id}` };
}
