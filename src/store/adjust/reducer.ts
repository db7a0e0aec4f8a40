import { combineReducers } from '@/core/store/combineReducers';
import { ADJUST_SET_ADID, ADJUST_SET_GOOGLEADID, ADJUST_SET_IDFA } from '@/core/store/actionTypes';
import { createReducer, createSubmitReducer, on, onAsked } from '@/core/store/reducerToolkit';
import { ofPhone } from '@/core/store/slice';
import { attributionData } from '@/store/adjust/adjustRequests';
import { serverSettings } from '@/store/sessionRequests';

/** The ids by which the attribution service knows the device. */
export interface AdjustInfo {
  cluster: string;
  /** Sending them has started; it is done once a run, also when it failed. */
  isSended: boolean;
  adid: string;
  idfa: string;
  googleAdid: string;
}

/** What iOS gives in place of the id when the user keeps it to themselves. */
const NO_IDFA = '00000000-0000-0000-0000-000000000000';

const reducer = combineReducers({
  updateStatus: createSubmitReducer(attributionData),
  info: createReducer<AdjustInfo>(
    { cluster: 'ru', isSended: false, adid: '', idfa: '', googleAdid: '' },
    {
      [ADJUST_SET_ADID]: (state, { payload }) => ({ ...state, adid: (payload as { adid: string }).adid }),
      [ADJUST_SET_IDFA]: (state, { payload }) => {
        const { idfa } = payload as { idfa: string };
        return idfa === NO_IDFA ? state : { ...state, idfa };
      },
      [ADJUST_SET_GOOGLEADID]: (state, { payload }) => ({
        ...state,
        googleAdid: (payload as { gAdid: string }).gAdid,
      }),
    },
    onAsked(attributionData, (state) => ({ ...state, isSended: true })),
    on(serverSettings, (state, { cluster }) => (cluster ? { ...state, cluster } : state)),
  ),
});

export const adjust = ofPhone(reducer);
