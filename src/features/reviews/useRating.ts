import { useState } from 'react';

import type { AnyChange } from '@/store/changes/defineChange';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { useUnfinished } from '@/store/unfinished/useUnfinished';
import { workOf } from '@/store/unfinished/workOf';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';

const NOTHING = { rating: 0, comment: '' };

/** The stars and the words of a rating, which wait until it is known to have arrived. */
export function useRating(change: AnyChange, orderUID: OrderUID | undefined, isBusy: boolean) {
  const { values, change: set, forget, isTouched } = useUnfinished(workOf(change, orderUID?.id), NOTHING);
  const pass = useLeaveGuard(values.comment !== '' && !isBusy, { onDrop: forget });
  // One that has arrived is no unfinished work any more, and is still seen behind the thanks.
  const [sent, setSent] = useState(NOTHING);
  if (isBusy && isTouched && sent !== values) setSent(values);
  return { ...(isTouched ? values : sent), set, pass };
}
