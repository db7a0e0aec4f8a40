import { ORDERS_STATUS_SAVE } from '@/core/store/actionTypes';
import { createReducer, fulfilled, updateStateWithApiData } from '@/core/store/reducerToolkit';

export interface RateModalState {
  /** The prompt hasn't been asked for in this run. */
  isEnabled: boolean;
  shouldShow: boolean;
}

export const rateModal = createReducer<RateModalState>(
  { isEnabled: true, shouldShow: false },
  {
    [fulfilled(ORDERS_STATUS_SAVE)]: updateStateWithApiData(
      (state, result: { shouldShowAppRate?: boolean } | null) =>
        state.isEnabled && result
          ? { shouldShow: Boolean(result.shouldShowAppRate), isEnabled: !result.shouldShowAppRate }
          : null,
    ),
  },
);
