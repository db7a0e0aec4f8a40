import { dayjs, type Dayjs } from '@/core/time/dayjs';
import { t } from '@/core/texts/i18n';
import { serverClock } from '@/platform/http/serverClock';

/** Minutes ahead of UTC of a shop that doesn't say. */
export const DEFAULT_OFFSET = 180;

const DAY = 'D MMMM';

export const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * What the wall clock at the offset shows at an instant, to be written down. It is kept as a time of UTC: `utcOffset`
 * counts by the phone's zone, and is an hour off around the nights in which that one changes its clocks.
 */
export const momentFromTimestamp = (timestamp: number, offset = DEFAULT_OFFSET): Dayjs =>
  dayjs.unix(timestamp + offset * 60).utc();

const SERVER_PATTERN = 'YYYY-MM-DD HH:mm:ss';
const SERVER_TIME = /^(\d{4})-(\d\d)-(\d\d) (\d\d):(\d\d):(\d\d)$/;

/** Of the pattern's fields, those that the text has: one without seconds or without a time is a time as well. */
function readFields(text: string, pattern: string) {
  const values = text.match(/\d+/g) ?? [];
  const names = pattern.match(/[A-Za-z]+/g) ?? [];
  const fields = Object.fromEntries(names.map((name, index) => [name, Number(values[index] ?? 0)]));
  return [fields.YYYY, fields.MM, fields.DD, fields.HH, fields.mm, fields.ss];
}

/** The instant of a wall-clock text that was written at the offset; not a number when the text holds no date. */
export function unixFromServerDayAndTime(
  text: string,
  offset = DEFAULT_OFFSET,
  pattern = SERVER_PATTERN,
): number {
  // Lists bring thousands of these, nearly all of them in one form.
  const found = pattern === SERVER_PATTERN ? SERVER_TIME.exec(text)?.slice(1).map(Number) : undefined;
  const [year, month, day, hours = 0, minutes = 0, seconds = 0] = found ?? readFields(text, pattern);
  if (!year || !month || !day) return NaN;
  return Date.UTC(year, month - 1, day, hours, minutes, seconds) / 1000 - offset * 60;
}

export const parseTimeToHoursAndMin = (minutes: number) => ({
  hours: Math.floor(minutes / 60),
  minutes: minutes % 60,
});

const SECONDS_OF_DAY = 24 * 60 * 60;

/** Whole days are not counted. */
export const getMinutesSecondsFromSeconds = (seconds: number) => ({
  minutes: Math.floor((seconds % SECONDS_OF_DAY) / 60),
  seconds: Math.floor(seconds % 60),
});

/** Seconds to a deadline, 0 once it has come. */
export const getTimeLeft = (deadline: number): number => Math.max(0, deadline - dayjs().unix());

export const getDaysDifference = (a: Dayjs, b: Dayjs): number =>
  // Rounded, since a day with a clock change has 23 or 25 hours.
  Math.round(a.local().startOf('day').diff(b.local().startOf('day'), 'day', true));

export const getMinutesDifference = (a: Dayjs, b: Dayjs): number => a.diff(b, 'minute');

export const formatToDayMonth = (date: Dayjs): string => date.local().format(DAY);

const QUARTER = 15 * 60;

/**
 * The clock by which the marketplace has written down a day. It names one by the midnight that begins it at the shop:
 * on a phone further west that is still the day before. A midnight tells its offset by itself; any other moment is seen
 * by the phone's own clock.
 */
function findClock(timestamp: number): (timestamp: number) => Dayjs {
  const here = dayjs.unix(timestamp);
  if (timestamp % QUARTER !== 0 || here.isSame(here.startOf('day'))) return dayjs.unix;
  const minutes = (timestamp % SECONDS_OF_DAY) / 60;
  const offset = minutes < 12 * 60 ? -minutes : 24 * 60 - minutes;
  return (moment) => momentFromTimestamp(moment, offset);
}

export function getDayByDate(timestamp: number): string {
  const show = findClock(timestamp);
  const date = show(timestamp);
  const today = show(serverClock.now() / 1000);
  const text = date.format(DAY);
  if (date.isSame(today, 'day')) return `${t('finance.today')}, ${text}`;
  if (date.isSame(today.subtract(1, 'day'), 'day')) return `${t('finance.yesterday')}, ${text}`;
  return text;
}

export const getTime24 = (timestamp: number): string => dayjs.unix(timestamp).format('HH:mm');

export const getTimeAmPM = (timestamp: number): string => dayjs.unix(timestamp).locale('en').format('h:mm A');

export const formatSecToMinAndSec = (seconds: number): string =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(Math.floor(seconds % 60))}`;

/** Yesterday's date, worked out when it is read: an app stays open over midnight. */
export const yesterdayText = (): string => formatToDayMonth(dayjs(serverClock.now()).subtract(1, 'day'));

export const unixToDateFormatter = (timestamp?: number): string =>
  (timestamp === undefined ? dayjs() : dayjs.unix(timestamp)).format('DD.MM.YYYY');
