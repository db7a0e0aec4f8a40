import { NO_PERIOD } from '@/store/progress/statsReducer';
import type { PeriodStats } from '@/store/progress/types';

import { completeStats } from './completeStats';

test('what an answer lacks is empty, and what it has stays', () => {
  const answer = {
    completed_orders_count: 7,
    revenue: { value: '90', data: [], comparison: { is_available: true, percentage: '3' } },
    clients: null,
  } as unknown as PeriodStats;
  expect(completeStats(answer)).toEqual({
    ...NO_PERIOD,
    completed_orders_count: 7,
    revenue: {
      value: '90',
      data: [],
      comparison: { ...NO_PERIOD.revenue.comparison, is_available: true, percentage: '3' },
    },
  });
});
