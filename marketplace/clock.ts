import { country } from './countries';

const DAY = 24 * 60 * 60;

const offsets = new Map<string, number>();

function measureOffset(zone: string) {
  const name = new Intl.DateTimeFormat('en', { timeZone: zone, timeZoneName: 'longOffset' })
    .formatToParts(new Date())
    .find(({ type }) => type === 'timeZoneName')?.value;
  const [, sign, hours, minutes] = /([+-])(\d+):(\d+)/.exec(name ?? '') ?? ['', '+', 0, 0];
  return (Number(hours) * 60 + Number(minutes)) * (sign === '-' ? -1 : 1);
}

/** Minutes ahead of UTC on the shop's wall clock. Everything that the server writes down as a text is read from it. */
export function offset(): number {
  const { zone } = country();
  const minutes = offsets.get(zone) ?? measureOffset(zone);
  offsets.set(zone, minutes);
  return minutes;
}

export const now = () => Math.floor(Date.now() / 1000);

const wall = (unix: number) => new Date((unix + offset() * 60) * 1000);

/** As the server writes moments: "2026-05-05 14:30:00". */
export const toServerTime = (unix: number) => wall(unix).toISOString().slice(0, 19).replace('T', ' ');

export const fromServerTime = (text: string) =>
  Date.parse(`${text.replace(' ', 'T')}Z`) / 1000 - offset() * 60;

/** "14:30" */
export const toClock = (unix: number) => toServerTime(unix).slice(11, 16);

let language = 'en-GB';

/** Days are written in the language of whoever asks. */
export const speak = (lang: unknown) => {
  language = /^[a-z]{2}$/.test(String(lang)) && lang !== 'en' ? String(lang) : 'en-GB';
};

/** "5 May" */
export const toDay = (unix: number) =>
  wall(unix).toLocaleDateString(language, { day: 'numeric', month: 'long', timeZone: 'UTC' });

/** "Today, 5 May" */
export const todayInWords = () => {
  const word = new Intl.RelativeTimeFormat(language, { numeric: 'auto' }).format(0, 'day');
  return `${word[0].toUpperCase()}${word.slice(1)}, ${toDay(now())}`;
};

/** Midnight of a day, 0 being today. */
export const midnight = (days = 0) =>
  Math.floor((now() + offset() * 60) / DAY) * DAY - offset() * 60 + days * DAY;
