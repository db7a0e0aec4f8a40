import {
  AUTH_CHECK,
  AUTH_LOGIN,
  QV_DELIVERY_FORCED_MODAL_SHOWED,
  REHYDRATE,
  SHOP_FETCH,
} from '@/core/store/actionTypes';
import { createReducer, fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';

export interface QvDeliveryState {
  /** The shop's orders go with the marketplace's own couriers only. */
  isOnlyQVDelivery: boolean;
  /** The notice about that has been seen on this device. */
  isForcedModalShowed: boolean;
}

export const qvDelivery = createReducer<QvDeliveryState>(
  { isOnlyQVDelivery: false, isForcedModalShowed: false },
  {
    ...fulfilled<QvDeliveryState>([AUTH_LOGIN, AUTH_CHECK, SHOP_FETCH], (state, action) => {
      const result = getResult<{ isOnlyQvDelivery?: unknown }>(action);
      return result ? { ...state, isOnlyQVDelivery: Boolean(result.isOnlyQvDelivery) } : state;
    }),
    [QV_DELIVERY_FORCED_MODAL_SHOWED]: (state) => ({ ...state, isForcedModalShowed: true }),
    // Only what the user has seen: how the shop delivers comes anew with each session.
    [REHYDRATE]: (state, { payload }) => {
      const stored = (payload as { qvDelivery?: Partial<QvDeliveryState> } | undefined)?.qvDelivery;
      return { ...state, isForcedModalShowed: Boolean(stored?.isForcedModalShowed) };
    },
  },
);
