import { country, sum } from '../countries';
import { keep } from '../keep';
import { isDemoShop } from './shops';

type Percentage = { currentValue: number; minValue: number; maxValue: number };

type SalesSettings = {
  ovanti: { isActive: boolean; isSwitchDisabled: boolean };
  commission: Percentage;
  bonuses: Percentage;
  acquiring: Percentage;
  /** Takes part in the quality status programme. */
  isSuperstore: boolean;
};

const settings = keep((): Record<number, SalesSettings> => ({}));

export const salesSettingsOf = (shopId: number): SalesSettings =>
  (settings[shopId] ??= {
    ovanti: { isActive: true, isSwitchDisabled: false },
    commission: { currentValue: 18, minValue: 12, maxValue: 35 },
    bonuses: { currentValue: 5, minValue: 0, maxValue: 20 },
    acquiring: { currentValue: 2, minValue: 2, maxValue: 2 },
    isSuperstore: true,
  });

const DAY = 24 * 60 * 60 * 1000;

const format = (date: Date, form: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat('en-GB', { ...form, timeZone: country().zone }).format(date);

/** How a day sells: weekends well, and every few weeks there is something to celebrate. */
function sellDay(daysAgo: number) {
  const date = new Date(Date.now() - daysAgo * DAY);
  const weekend = [1.35, 0.75, 0.8, 0.9, 1, 1.3, 1.6][date.getDay()];
  const feast = daysAgo % 23 === 16 ? 2.1 : 1;
  const chance = 0.85 + ((daysAgo * 37) % 31) / 100;
  const season = 1 + 0.25 * Math.sin((date.getMonth() / 12) * Math.PI * 2);
  const orders = Math.max(1, Math.round(6 * weekend * feast * chance * season));
  const check = Math.round((54 + ((daysAgo * 13) % 17) + feast * 4) * 100) / 100;
  return { orders, revenue: sum(orders * check) };
}

const STEP_DAYS: Record<string, number> = { days: 1, weeks: 7, months: 30 };

type Step = { orders: number; revenue: number; daysAgo: number };

const NO_SALES = { orders: 0, revenue: 0 };

/** So many steps up to yesterday, the oldest first. Only the demo shop has sold anything yet. */
export function sellSteps(shopId: number, count: number, unit: string, skippedSteps = 0): Step[] {
  const length = STEP_DAYS[unit] ?? 1;
  return Array.from({ length: count }, (_, index) => {
    const daysAgo = (count - 1 - index + skippedSteps) * length + 1;
    const days = Array.from({ length }, (__, day) =>
      isDemoShop(shopId) ? sellDay(daysAgo + day) : NO_SALES,
    );
    return {
      daysAgo,
      orders: days.reduce((sum, { orders }) => sum + orders, 0),
      revenue: days.reduce((sum, { revenue }) => sum + revenue, 0),
    };
  });
}

export function nameStep({ daysAgo }: Step, unit: string) {
  const last = new Date(Date.now() - daysAgo * DAY);
  if (unit === 'months') {
    return {
      short_date: format(last, { month: 'short' }),
      full_date: format(last, { month: 'long', year: 'numeric' }),
    };
  }
  const day: Intl.DateTimeFormatOptions = { day: 'numeric', month: 'long' };
  const short_date = format(last, { day: '2-digit', month: '2-digit' });
  if (unit !== 'weeks') return { short_date, full_date: format(last, { ...day, weekday: 'long' }) };
  const first = new Date(last.getTime() - 6 * DAY);
  return { short_date, full_date: `${format(first, day)} – ${format(last, day)}` };
}
