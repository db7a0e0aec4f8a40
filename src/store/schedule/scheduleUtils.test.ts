import {
  formatExclusionTime,
  formatPeriodsToDays,
  generateTimeVariants,
  getExclusionTimePeriodPreview,
  getPeriodByValues,
  getPreviewTimetableByDays,
  getTimeStringByValue,
  isDateInExclusionRange,
  isExclusionRangeValid,
} from '@/store/schedule/scheduleUtils';

const HOURS = [{ from: 540, to: 1260 }];

test.each([
  [{ mode: 'from' as const }, 48, '00:00', '23:30', 1410],
  [{ mode: 'to' as const, fromValue: 1260 }, 19, '21:00', '06:00', 1800],
  [{ mode: 'to' as const, fromValue: 1260, toValue: 1440 }, 7, '21:00', '00:00', 1440],
])('the times offered for %j', (range, count, first, last, lastValue) => {
  const variants = generateTimeVariants(range);
  expect(variants).toHaveLength(count);
  expect(variants[0].label).toBe(first);
  expect(variants.at(-1)).toMatchObject({ label: last, value: lastValue, index: lastValue / 30 });
});

test('an editor without a mode offers nothing', () => expect(generateTimeVariants({})).toEqual([]));

test('a time after midnight reads as the next day’s', () => {
  expect([540, 1440, 1590].map(getTimeStringByValue)).toEqual(['09:00', '00:00', '02:30']);
  expect([getPeriodByValues(0, 1440), getPeriodByValues(0, 1410)]).toEqual(['24h delivery', '00:00–23:30']);
});

test('a day takes its hours from every period that holds it', () => {
  const evening = { from: 1290, to: 1500 };
  const byDay = formatPeriodsToDays([
    { days: [0, 2], times: [evening] },
    { days: [0], times: HOURS },
  ]);
  expect(byDay).toMatchObject({ 0: [...HOURS, evening], 1: null, 2: [evening] });
});

test('only neighbouring days share a row of the preview', () => {
  const preview = (days: number[]) =>
    getPreviewTimetableByDays(formatPeriodsToDays([{ days, times: HOURS }]));
  expect(preview([0, 1, 2, 3, 4])).toEqual([
    { days: 'Mon – Fri', time: '09:00–21:00' },
    { days: 'Sat – Sun', time: 'Non-working day' },
  ]);
  expect(preview([0, 2]).map(({ days }) => days)).toEqual(['Mon', 'Tue', 'Wed', 'Thu – Sun']);
});

describe('an exception', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 10) }));
  afterEach(() => jest.useRealTimers());

  test('tells its days and hours', () => {
    const lunch = [
      { from: 540, to: 780 },
      { from: 840, to: 1080 },
    ];
    expect(formatExclusionTime(lunch)).toBe('09:00–13:00, 14:00–18:00');
    expect(getExclusionTimePeriodPreview({ from: '2024-03-12', to: '2024-03-12' }, lunch)).toBe(
      '12 March Tu – 09:00–13:00, 14:00–18:00',
    );
    const holidays = { from: '2024-12-30', to: '2025-01-02' };
    expect(getExclusionTimePeriodPreview(holidays)).toBe(
      '30 December Mo – 2 January 2025 Th — Non-working day',
    );
    expect(getExclusionTimePeriodPreview(holidays, null, true)).toBe('30 December Mo – Non-working day');
  });

  const taken = [{ date_from: '2024-03-12', date_to: '2024-03-14' }];

  test.each([
    ['2024-03-10', '2024-03-11', true],
    ['2024-03-10', '2024-03-12', false],
    ['2024-03-13', '2024-03-13', false],
    ['2024-03-10', '2024-03-20', false],
    ['2024-03-14', '2024-03-20', false],
    [new Date(2024, 2, 14, 12), new Date(2024, 2, 20, 12), false],
    ['2024-03-15', '2024-03-20', true],
  ])('from %s to %s keeps clear of the others: %s', (start, end, isClear) => {
    expect(isExclusionRangeValid(start, end, taken)).toBe(isClear);
  });

  test('covers both its ends', () => {
    const isTaken = (day: number) => isDateInExclusionRange(new Date(2024, 2, day, 23, 59), taken);
    expect([11, 12, 14, 15].map(isTaken)).toEqual([false, true, true, false]);
  });
});
