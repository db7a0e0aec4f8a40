import { dayjs } from '@/core/time/dayjs';
import { serverClock } from '@/platform/http/serverClock';
import { t } from '@/core/texts/i18n';
import type { MeasureValue } from '@/store/products/types';

/** The unit of production times that is counted in days. */
const DAYS = 9;

/** From which day on the product can be had, when making it takes days. */
export function describeReadyDay({ val, measure }: MeasureValue): string | undefined {
  const days = Number(val);
  if (!val || Number.isNaN(days) || Number(measure) !== DAYS) return undefined;
  return t('product_fields.productionTimeHint', {
    date: dayjs(serverClock.now()).add(days, 'day').format('D MMMM'),
  });
}
