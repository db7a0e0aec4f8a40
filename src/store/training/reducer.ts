import { REHYDRATE, TRAINING_UPDATE } from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';
import { kept, ofPhone } from '@/core/store/slice';

/** A flag is true while its hint is still to be shown. */
const initialState = {
  showFirstOrderHelper: true,
  showFirstApproveOrderHelper: true,
  showFirstAcceptOrderHelper: true,
  showFirstDeliveryOrderHelper: true,
  showFirstFinishedOrderHelper: true,
  showFaqHelper: true,
};

export type TrainingState = typeof initialState;
export type TrainingFlag = keyof TrainingState;

const reducer = createReducer<TrainingState>(initialState, {
  [TRAINING_UPDATE]: (state, { payload }) => {
    const section = (payload as { section?: string } | undefined)?.section ?? '';
    return Object.hasOwn(state, section) ? { ...state, [section]: false } : state;
  },
  // A flag that an older version did not know keeps its hint.
  [REHYDRATE]: (_state, { payload }) => ({
    ...initialState,
    ...(payload as { training?: Partial<TrainingState> } | undefined)?.training,
  }),
});

export const training = kept(ofPhone(reducer));
