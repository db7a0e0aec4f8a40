import { currencyName } from './currencyName';

const translated = ['BYN', 'KZT', 'GEL', 'AMD', 'HUF', 'CZK', 'PLN', 'AZN', 'BRL'];

export const currencySymbols: Record<string, string> = {
  RUB: '₽',
  USD: '$',
  EUR: '€',
  UAH: '₴',
  GBP: '£',
  ...Object.fromEntries(translated.map((code) => [code, currencyName(code)])),
};

const BEFORE = ['USD', 'EUR', 'GBP', 'BRL'];

const readAmount = (value: string | number) =>
  typeof value === 'number' ? value : Number.parseFloat(value.replace(/\s/g, '').replace(',', '.'));

/** To the nearest hundredth as the number is written, so that 1.005 isn't taken for a little less. */
const roundToCents = (amount: number) => {
  const cents = Math.round(Number(`${amount}e2`));
  return (Number.isNaN(cents) ? Math.round(amount * 100) : cents) / 100;
};

/** An amount of money as text, or nothing when there is no amount. */
export function formatPrice(value: string | number | null | undefined, currency = ''): string | undefined {
  if (value == null) return undefined;
  const amount = roundToCents(readAmount(value));
  if (!Number.isFinite(amount)) return undefined;
  const [whole, cents] = String(Math.abs(amount)).split('.');
  const digits = whole.replace(/\B(?=(\d{3})+$)/g, ' ') + (cents ? `.${cents}` : '');
  const code = currency.toUpperCase();
  const symbol = currencySymbols[code] ?? code;
  const parts = BEFORE.includes(code) ? [symbol, digits] : [digits, symbol];
  return `${amount < 0 ? '-' : ''}${parts.join(' ').trim()}`;
}
