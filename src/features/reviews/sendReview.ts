import { didSucceed } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import type { Outcome, RequestAction } from '@/core/store/types';
import { fetchOne } from '@/store/ordersNew/orderActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import type { AppThunk } from '@/store/types';

/** The order asks for its review until it knows of it, also when the user went back to it before the answer came. */
export const sendReview =
  (review: RequestAction, orderUID: OrderUID): AppThunk<Promise<Outcome | undefined>> =>
  async (dispatch) => {
    const outcome = await dispatch(review);
    if (didSucceed(outcome)) dispatch(insist(fetchOne(orderUID))).catch(() => undefined);
    return outcome;
  };
