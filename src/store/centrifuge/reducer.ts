import { combineReducers } from 'redux';

import { CENTRIFUGE_STATUS_UPDATE, SETTING_INIT_FETCH } from '@/core/actionTypes';
import { createReducer, fulfilled } from '@/core/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { ServerSettings } from '@/store/setting/reducer';

export type RealtimeStatus = '' | 'connecting' | 'connected' | 'disconnected';

/** The live channel: its address and the connection's last state. */
export const centrifuge = combineReducers({
  wsURL: createReducer<string>('', {
    [fulfilled(SETTING_INIT_FETCH)]: (state, action) =>
      getResult<ServerSettings>(action)?.chats?.websocketUrl || state,
  }),
  status: createReducer<RealtimeStatus>('', {
    [CENTRIFUGE_STATUS_UPDATE]: (_state, { payload }) => (payload as { status: RealtimeStatus }).status,
  }),
});
