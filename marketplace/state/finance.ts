import type { Fields } from '../api';
import { midnight, now } from '../clock';
import { keep } from '../keep';
import { createOldOrder } from './demoOrders';
import { orders } from './orders';
import { DEMO_SHOP, shops } from './shops';

export type Method = 'rs' | 'card' | 'paypal';

type Entry = {
  title: string;
  sum: string;
  currency: string;
  time: number;
  /** 1 on its way, 2 done, 3 cancelled. */
  status: 1 | 2 | 3;
  /** 0 money that leaves for the shop's bank, 1 money earned with an order. */
  type: 0 | 1;
  paytype: string;
  penalty?: boolean;
  outgoings?: boolean;
  surcharge?: boolean;
  disableModal?: boolean;
};

type Day = { date: number; details: Entry[] };

export type Finance = {
  requisites: Fields;
  /** The shop's entry in the trade register. */
  legalInfo: Fields;
  card: string;
  cardHolder: string;
  paypal: string;
  chosen: Method | '';
  paidToCard: number;
  balance: number;
  /** Newest first. */
  history: Day[];
};

const HOUR = 60 * 60;
const DAYS_OF_HISTORY = 38;
/** An order's money is the shop's own after so many days. */
const DAYS_FROZEN = 3;

const NEWEST_ORDERS = [[50380], [50377, 50375, 50371], [50365]];
const NEWEST_OLD_ORDER = 50364;
const OLD_ORDERS_A_DAY = 8;

/** Some of the orders that were done on a day. */
const ordersOfDay = (daysAgo: number) =>
  NEWEST_ORDERS[daysAgo] ??
  Array.from(
    { length: 1 + ((daysAgo * 5) % 3) },
    (_, index) => NEWEST_OLD_ORDER - (daysAgo - NEWEST_ORDERS.length) * OLD_ORDERS_A_DAY - index * 3,
  );

function createDay(daysAgo: number, currency: string): Day {
  const date = midnight(-daysAgo);
  const entry = (hour: number, title: string, sum: number, more: Partial<Entry>): Entry => ({
    title,
    sum: sum.toFixed(2),
    currency,
    time: date + hour * HOUR + ((daysAgo * 17 + hour * 7) % 60) * 60,
    status: 2,
    type: 1,
    paytype: 'for orders',
    ...more,
  });
  const earnings = ordersOfDay(daysAgo).flatMap((id, index) => {
    const order = orders.find(({ fields }) => fields.id === id) ?? createOldOrder(id);
    if (!order) return [];
    const { products, sum_income: income } = order.fields;
    const status = daysAgo < DAYS_FROZEN ? 1 : 2;
    return [entry(18 - index * 3, `Order ${id}, ${products[0].name}`, Number(income), { status })];
  });
  const more = [
    daysAgo % 7 === 4 && entry(9, 'Payout to the bank account', 380 + (daysAgo % 5) * 42.5, { type: 0 }),
    daysAgo === 12 &&
      entry(11, 'Payout to the bank account', 250, { type: 0, status: 3, disableModal: true }),
    daysAgo === 9 && entry(13, 'The shop cancelled an order', 12, { penalty: true }),
    daysAgo === 16 && entry(15, 'Promo code for a customer', 8.5, { outgoings: true }),
    daysAgo === 6 && entry(12, 'Surcharge for a bigger bouquet', 15, { surcharge: true }),
  ].filter((found) => found !== false);
  return { date, details: [...earnings, ...more] };
}

const SPAIN_REQUISITES: Fields = {
  business_form: '2',
  legal_name: 'Peony and Fern S.L.',
  cif_nif: 'B98765432',
  vat_eu: 'ESB98765432',
  email: 'accounts@peonyandfern.example',
  face: 'Olivia Marsh',
  legal_country: 'Spain',
  legal_postal_code: '46003',
  legal_city: 'Valencia',
  legal_address_line: 'Carrer de la Pau, 14',
  permanent_establishment: ['185'],
  nds: '21',
  iban: 'ES9121000418450200051332',
  swift: 'CAIXESBBXXX',
  bank: 'Banco del Turia',
};

const RUSSIA_REQUISITES: Fields = {
  business_form: '6',
  inn: '770123456789',
  last_name: 'Marsh',
  first_name: 'Olivia',
  middle_name: '',
  legal_name: 'Olivia Marsh',
  face: 'Olivia Marsh',
  email: 'accounts@peonyandfern.example',
  legal_address: 'Moscow, Tsvetochnaya Street, 12',
  mailing_address: 'Moscow, Tsvetochnaya Street, 12',
  nds: '0',
  bank: 'Garden Bank',
  bik: '044525000',
  rs: '40802810900000012345',
};

const OTHER_REQUISITES: Fields = {
  business_form: '2',
  legal_name: 'Peony and Fern',
  face: 'Olivia Marsh',
  email: 'accounts@peonyandfern.example',
  legal_address: 'Flower Street, 14',
  nds: '0',
  bank: 'Garden Bank',
  rs: '40802810900000012345',
};

const RUSSIA = 1;
const SPAIN = 87;

const REQUISITES: Record<number, Fields> = { [RUSSIA]: RUSSIA_REQUISITES, [SPAIN]: SPAIN_REQUISITES };

const createEmpty = (): Finance => ({
  requisites: { legal_name: '', face: '' },
  legalInfo: { trade_number: '', trade_date: '' },
  card: '',
  cardHolder: '',
  paypal: '',
  chosen: '',
  paidToCard: 0,
  balance: 0,
  history: [],
});

const createDemo = (shopId: number): Finance => ({
  ...createEmpty(),
  requisites: REQUISITES[shops[shopId].country] ?? OTHER_REQUISITES,
  card: '4821',
  cardHolder: 'OLIVIA MARSH',
  paypal: 'pay@peonyandfern.example',
  chosen: 'rs',
  balance: 1284.6,
  history: Array.from({ length: DAYS_OF_HISTORY }, (_, daysAgo) =>
    createDay(daysAgo, shops[shopId].currency),
  ),
});

const finances = keep((): Record<number, Finance> => ({}));

export const financeOf = (shopId: number): Finance =>
  (finances[shopId] ??= shopId === DEMO_SHOP ? createDemo(shopId) : createEmpty());

const entriesOf = ({ history }: Finance) => history.flatMap(({ details }) => details);

const earned = (entries: Entry[]) =>
  entries
    .filter(({ type, penalty, outgoings }) => type === 1 && !penalty && !outgoings)
    .reduce((sum, entry) => sum + Number(entry.sum), 0);

export const frozenOf = (finance: Finance) => earned(entriesOf(finance).filter(({ status }) => status === 1));

export const earnedThisMonth = (finance: Finance) => {
  const month = new Date().getMonth();
  return earned(entriesOf(finance).filter(({ time }) => new Date(time * 1000).getMonth() === month));
};

/** Takes the sum off the balance and notes the payout under today. */
export function payOut(finance: Finance, sum: number, currency: string) {
  const date = midnight();
  if (finance.history[0]?.date !== date) finance.history.unshift({ date, details: [] });
  finance.history[0].details.unshift({
    title: finance.chosen === 'rs' ? 'Payout to the bank account' : `Payout by ${finance.chosen}`,
    sum: sum.toFixed(2),
    currency,
    time: now(),
    status: 1,
    type: 0,
    paytype: 'on request',
  });
  finance.balance -= sum;
  if (finance.chosen === 'card') finance.paidToCard += sum;
}
