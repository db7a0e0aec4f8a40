import { ORDERS_LIMIT_HIDE } from '@/core/store/actionTypes';
import { t } from '@/core/texts/i18n';
import { nowInSeconds } from '@/core/time/nowInSeconds';
import { didSucceed } from '@/core/request/envelope';
import type { Outcome } from '@/core/store/types';
import { dialogs } from '@/platform/dialogs';
import { raisedLimit } from '@/store/ordersLimit/ordersLimitRequests';
import type { AppThunk } from '@/store/types';

/** Lets the shop take some more orders today, and says so. */
export const increaseLimit = (): AppThunk<Promise<Outcome | undefined>> => async (dispatch) => {
  const outcome = await dispatch(raisedLimit({ endpoint: 'manager/addLimit/' }));
  if (didSucceed(outcome)) dialogs.alert(t('orders_limit.limit_increased'));
  return outcome;
};

/** Puts the notice away for today. */
export const hideLimitModalForDay = () => ({
  type: ORDERS_LIMIT_HIDE,
  payload: nowInSeconds(),
});
