import { dayjs } from '@/core/time/dayjs';
import * as time from '@/core/time/time';

const at = (text: string) => dayjs(text).unix();

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 15, 23, 50) }));
afterEach(() => jest.useRealTimers());

test.each<[string, unknown, unknown]>([
  [
    'a server text at its offset',
    time.unixFromServerDayAndTime('2024-03-05 10:00:00'),
    Date.UTC(2024, 2, 5, 7) / 1000,
  ],
  [
    'a server text of another form',
    time.unixFromServerDayAndTime('05.03.2024 10:00:00', 60, 'DD.MM.YYYY HH:mm:ss'),
    Date.UTC(2024, 2, 5, 9) / 1000,
  ],
  [
    'an instant at an offset',
    time.momentFromTimestamp(Date.UTC(2024, 2, 5, 22) / 1000).format('DD HH:mm'),
    '06 01:00',
  ],
  ['an instant at no offset', time.momentFromTimestamp(0, 0).format('HH:mm'), '00:00'],
  ['minutes as hours', time.parseTimeToHoursAndMin(135), { hours: 2, minutes: 15 }],
  ['seconds as minutes', time.getMinutesSecondsFromSeconds(3661), { minutes: 61, seconds: 1 }],
  ['seconds without whole days', time.getMinutesSecondsFromSeconds(90000), { minutes: 60, seconds: 0 }],
  ['no countdown', time.formatSecToMinAndSec(0), '00:00'],
  ['a countdown', time.formatSecToMinAndSec(65), '01:05'],
  ['a long countdown', time.formatSecToMinAndSec(6000), '100:00'],
])('%s', (_, actual, expected) => expect(actual).toEqual(expected));

test('days are calendar days, minutes are cut', () => {
  expect(time.getDaysDifference(dayjs('2024-03-15T23:59'), dayjs('2024-03-16T00:01'))).toBe(-1);
  expect(time.getMinutesDifference(dayjs('2024-03-15T10:00:00'), dayjs('2024-03-15T10:01:59'))).toBe(-1);
});

test('a deadline that has passed leaves no time', () => {
  expect(time.getTimeLeft(at('2024-03-15T23:51'))).toBe(60);
  expect(time.getTimeLeft(at('2024-03-15T23:49'))).toBe(0);
});

test('a day is named while it is near, also after midnight', () => {
  expect(time.getDayByDate(at('2024-03-15T08:05'))).toBe('Today, 15 March');
  expect(time.getDayByDate(at('2024-03-14T08:05'))).toBe('Yesterday, 14 March');
  expect(time.getDayByDate(at('2023-03-15T08:05'))).toBe('15 March');
  expect(time.yesterdayText()).toBe('14 March');
  jest.setSystemTime(new Date(2024, 2, 16, 0, 10));
  expect(time.yesterdayText()).toBe('15 March');
  expect(time.getDayByDate(at('2024-03-15T08:05'))).toBe('Yesterday, 15 March');
});

/** The tests' own clock is Madrid's. */
test.each<[string, string, string, string]>([
  ['Madrid', '2026-03-29T00:00+01:00', '2026-03-30T00:30+02:00', 'Yesterday, 29 March'],
  ['Moscow, its evening', '2026-05-05T00:00+03:00', '2026-05-05T22:30+03:00', 'Today, 5 May'],
  ['Moscow, where it is tomorrow', '2026-05-05T00:00+03:00', '2026-05-06T00:30+03:00', 'Yesterday, 5 May'],
  ['Kamchatka', '2026-05-05T00:00+12:00', '2026-05-05T09:00+12:00', 'Today, 5 May'],
  ['Brazil', '2026-05-05T00:00-03:00', '2026-05-05T23:30-03:00', 'Today, 5 May'],
  ['Hawaii', '2026-05-05T00:00-10:00', '2026-05-08T00:00-10:00', '5 May'],
  ['a zone of half hours', '2026-05-05T00:00+05:30', '2026-05-05T02:00+05:30', 'Today, 5 May'],
])('a day of a shop in %s is that day on every phone', (_, midnight, now, title) => {
  jest.setSystemTime(new Date(now));
  expect(time.getDayByDate(Date.parse(midnight) / 1000)).toBe(title);
});

test.each([
  ['spring', '2026-03-29T03:30+12:00', 720, '29 03:30'],
  ['spring, an hour that the phone leaves out', '2026-03-29T02:30-03:00', -180, '29 02:30'],
  ['autumn', '2026-10-24T20:30-08:00', -480, '24 20:30'],
])('a clock elsewhere is right when the phone changes its own: %s', (_, moment, offset, shown) => {
  expect(time.momentFromTimestamp(Date.parse(moment) / 1000, offset).format('DD HH:mm')).toBe(shown);
});

test('the time of day in both ways of writing it', () => {
  expect(time.getTime24(at('2024-03-15T15:05'))).toBe('15:05');
  expect(time.getTimeAmPM(at('2024-03-15T15:05'))).toBe('3:05 PM');
});
