import { exclusionsAnswer, weekAnswer } from '@/store/schedule/types';

const HOURS = [{ from: 540, to: 1260 }];

test('the server’s week is read by its first days', () => {
  const hours = [{ from: '540', to: 1260 }];
  const read = (schedule: unknown) => weekAnswer({ schedule })?.schedule;
  const periods = [
    { days: [1], times: HOURS },
    { days: [4, 0], times: HOURS },
  ];
  expect(read([{ friday: hours, monday: hours }, { tuesday: hours }])).toEqual(periods);
  expect(read({ 1: { tuesday: { 1: hours[0] } }, 2: { friday: hours, monday: hours } })).toEqual(periods);
  expect([read([]), read(null), read(undefined)]).toEqual([[], [], null]);
});

const endless = [{ monday: [{ from: 540, to: 'Infinity' }] }];

test.each([['soon'], [[null]], [[{}]], [[{ monday: 5 }]], [[{ someday: HOURS }]], [endless]])(
  'a week like %j is not taken for another one',
  (schedule) => expect(weekAnswer({ schedule })).toBeUndefined(),
);

test('exceptions are only taken with days and hours that can be read', () => {
  const days = { id: '31', date_from: '2024-03-12', date_to: '2024-03-14' };
  const read = (time: unknown, dates = {}) =>
    exclusionsAnswer({ excludes: [{ ...days, ...dates, time }] })?.excludes;
  expect(read([{ from: '540', to: '1260' }])).toEqual([{ ...days, id: 31, name: '', time: HOURS }]);
  expect(read(undefined)).toMatchObject([{ time: null }]);
  expect(read([...HOURS, { from: '540', to: 'late' }])).toBeUndefined();
  expect(read(HOURS, { date_to: 'soon' })).toBeUndefined();
});
