import { periodStats, prevDayStats, salesDetails } from '@/store/progress/types';

test('figures that an answer lacks are unknown, and none of them is 0', () => {
  const series = { comparison: { period: '' }, data: [] };
  const nothing = {
    revenue: series,
    average_check: series,
    conversion: {},
    clients: {},
    repeated_purchases: {},
  };
  expect(periodStats([])).toEqual(nothing);
  expect(
    periodStats({
      completed_orders_count: 7,
      average_mark: 'NaN',
      revenue: { value: 90, data: { 1: { value: '45.5', full_date: 'Monday' } }, comparison: [] },
      conversion: { percentage: 0, list_views: 0 },
      clients: null,
    }),
  ).toEqual({
    ...nothing,
    completed_orders_count: '7',
    revenue: { ...series, value: '90', data: [{ value: 45.5, short_date: '', full_date: 'Monday' }] },
    conversion: { list_views: '0' },
  });
  expect(prevDayStats({ main: [], categories: null })).toEqual({
    main: { diff: { isPositive: false } },
    categories: [],
  });
  expect(salesDetails({ commission: { currentValue: null }, bonuses: { currentValue: '5' } })).toEqual({
    bonuses: { currentValue: 5, minValue: 0, maxValue: 100 },
  });
});
