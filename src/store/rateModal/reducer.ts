import { createReducer, on } from '@/core/store/reducerToolkit';
import { ofPhone } from '@/core/store/slice';
import { statusChange } from '@/store/ordersNew/orderRequests';

export interface RateModalState {
  /** The prompt hasn't been asked for in this run. */
  isEnabled: boolean;
  shouldShow: boolean;
}

const reducer = createReducer<RateModalState>(
  { isEnabled: true, shouldShow: false },
  on(statusChange, (state, { shouldShowAppRate }) =>
    state.isEnabled ? { shouldShow: Boolean(shouldShowAppRate), isEnabled: !shouldShowAppRate } : state,
  ),
);

export const rateModal = ofPhone(reducer);
