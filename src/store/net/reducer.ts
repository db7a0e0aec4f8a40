import { NET_STATUS } from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';
import { STATUS, type NetStatus } from '@/core/request/netStatus';
import type { RetryDescription } from '@/core/store/types';
import { ofPhone } from '@/core/store/slice';

export interface NetState {
  status: NetStatus;
  /** The request to repeat while offline. */
  action: RetryDescription;
}

const reducer = createReducer<NetState>(
  { status: STATUS.UNKNOWN, action: { action: 'check', params: [] } },
  {
    [NET_STATUS]: (state, action) => {
      const { status, failedAction } = action.payload as {
        status: NetStatus;
        failedAction?: RetryDescription;
      };
      return { status, action: failedAction ?? state.action };
    },
  },
);

export const net = ofPhone(reducer);
