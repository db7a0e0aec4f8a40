import { QV_DELIVERY_FORCED_MODAL_SHOWED, REHYDRATE } from '@/core/store/actionTypes';
import { createReducer, on } from '@/core/store/reducerToolkit';
import { kept, ofUser } from '@/core/store/slice';
import { KNOWN_USERS } from '@/store/sessionRequests';
import { shopRecord } from '@/store/shop/shopRequests';

export interface QvDeliveryState {
  /** The shop's orders go with the marketplace's own couriers only. */
  isOnlyQVDelivery: boolean;
  /** The notice about that has been seen on this device. */
  isForcedModalShowed: boolean;
}

const readDelivery = (
  state: QvDeliveryState,
  { isOnlyQvDelivery }: { isOnlyQvDelivery?: boolean | null },
) => ({
  ...state,
  isOnlyQVDelivery: !!isOnlyQvDelivery,
});

const reducer = createReducer<QvDeliveryState>(
  { isOnlyQVDelivery: false, isForcedModalShowed: false },
  on(KNOWN_USERS, readDelivery),
  on(shopRecord, readDelivery),
  {
    [QV_DELIVERY_FORCED_MODAL_SHOWED]: (state) => ({ ...state, isForcedModalShowed: true }),
    // Only what the user has seen: how the shop delivers comes anew with each session.
    [REHYDRATE]: (state, { payload }) => {
      const stored = (payload as { qvDelivery?: Partial<QvDeliveryState> } | undefined)?.qvDelivery;
      return { ...state, isForcedModalShowed: Boolean(stored?.isForcedModalShowed) };
    },
  },
);

export const qvDelivery = kept(ofUser(reducer));
