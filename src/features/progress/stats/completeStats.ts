import { NO_PERIOD } from '@/store/progress/statsReducer';
import type { PeriodStats, StatsSeries } from '@/store/progress/types';

/** Puts an empty value in the place of each that an answer lacks. */
const complete = <T extends object>(value: Partial<T> | null | undefined, empty: T): T => ({
  ...empty,
  ...Object.fromEntries(Object.entries(value ?? {}).filter(([, part]) => part != null)),
});

const completeSeries = (series: StatsSeries) => {
  const whole = complete(series, NO_PERIOD.revenue);
  return { ...whole, comparison: complete(whole.comparison, NO_PERIOD.revenue.comparison) };
};

/** The figures of a period, whatever groups the server has left out. */
export function completeStats(stats: PeriodStats): PeriodStats {
  const whole = complete(stats, NO_PERIOD);
  return {
    ...whole,
    revenue: completeSeries(whole.revenue),
    average_check: completeSeries(whole.average_check),
    conversion: complete(whole.conversion, NO_PERIOD.conversion),
    clients: complete(whole.clients, NO_PERIOD.clients),
    repeated_purchases: complete(whole.repeated_purchases, NO_PERIOD.repeated_purchases),
  };
}
