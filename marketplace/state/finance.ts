import type { Fields } from '../Fields';
import { midnight, now } from '../clock';
import { country, price, sum } from '../countries';
import { keep } from '../keep';
import { createOldOrder } from './demoOrders';
import { findOrderOf } from './orders';
import { isDemoShop } from './shops';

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

function createDay(shopId: number, daysAgo: number): Day {
  const date = midnight(-daysAgo);
  const entry = (hour: number, title: string, amount: number, more: Partial<Entry>): Entry => ({
    title,
    sum: amount.toFixed(2),
    currency: country().currency,
    time: date + hour * HOUR + ((daysAgo * 17 + hour * 7) % 60) * 60,
    status: 2,
    type: 1,
    paytype: 'for orders',
    ...more,
  });
  const earnings = ordersOfDay(daysAgo).flatMap((id, index) => {
    const order = findOrderOf(shopId, id) ?? createOldOrder(id);
    if (!order) return [];
    const { products, sum_income: income } = order.fields;
    const status = daysAgo < DAYS_FROZEN ? 1 : 2;
    return [entry(18 - index * 3, `Order ${id}, ${products[0].name}`, Number(income), { status })];
  });
  const more = [
    daysAgo % 7 === 4 && entry(9, 'Payout to the bank account', sum(380 + (daysAgo % 5) * 42.5), { type: 0 }),
    daysAgo === 12 &&
      entry(11, 'Payout to the bank account', price(250), { type: 0, status: 3, disableModal: true }),
    daysAgo === 9 && entry(13, 'The shop cancelled an order', price(12), { penalty: true }),
    daysAgo === 16 && entry(15, 'Promo code for a customer', price(8.5), { outgoings: true }),
    daysAgo === 6 && entry(12, 'Surcharge for a bigger bouquet', price(15), { surcharge: true }),
  ].filter((found) => found !== false);
  return { date, details: [...earnings, ...more] };
}

/** Every key is there from the start, without a value. */
const emptyRequisites = () =>
  Object.fromEntries(
    Object.entries(country().requisites).map(([name, value]) => [name, Array.isArray(value) ? [] : '']),
  );

const createEmpty = (): Finance => ({
  requisites: emptyRequisites(),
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
  requisites: { email: 'accounts@peonyandfern.example', ...country().requisites },
  card: '4821',
  cardHolder: 'OLIVIA MARSH',
  paypal: 'pay@peonyandfern.example',
  chosen: 'rs',
  balance: sum(1284.6),
  history: Array.from({ length: DAYS_OF_HISTORY }, (_, daysAgo) => createDay(shopId, daysAgo)),
});

const finances = keep((): Record<number, Finance> => ({}));

export const financeOf = (shopId: number): Finance =>
  (finances[shopId] ??= isDemoShop(shopId) ? createDemo(shopId) : createEmpty());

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

/** Takes the sum off the balance and notes under today what for. */
function takeOff(finance: Finance, amount: number, entry: Omit<Entry, 'sum' | 'currency' | 'time'>) {
  const date = midnight();
  if (finance.history[0]?.date !== date) finance.history.unshift({ date, details: [] });
  finance.history[0].details.unshift({
    ...entry,
    sum: amount.toFixed(2),
    currency: country().currency,
    time: now(),
  });
  finance.balance -= amount;
}

export const chargePromoCode = (finance: Finance, amount: number) =>
  takeOff(finance, amount, {
    title: 'Promo code for a customer',
    status: 2,
    type: 1,
    outgoings: true,
    paytype: 'for orders',
  });

export function payOut(finance: Finance, amount: number) {
  takeOff(finance, amount, {
    title: finance.chosen === 'rs' ? 'Payout to the bank account' : `Payout by ${finance.chosen}`,
    status: 1,
    type: 0,
    paytype: 'on request',
  });
  if (finance.chosen === 'card') finance.paidToCard += amount;
}
