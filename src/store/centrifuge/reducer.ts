import { combineReducers } from 'redux';

import { CENTRIFUGE_STATUS_UPDATE, SETTING_INIT_FETCH } from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';
import { takeFilled } from '@/store/take';

export type RealtimeStatus = '' | 'connecting' | 'connected' | 'disconnected';

/** The live channel: its address and the connection's last state. */
export const centrifuge = combineReducers({
  wsURL: createReducer<string>('', takeFilled([SETTING_INIT_FETCH], 'chats', 'websocketUrl')),
  status: createReducer<RealtimeStatus>('', {
    [CENTRIFUGE_STATUS_UPDATE]: (_state, { payload }) => (payload as { status: RealtimeStatus }).status,
  }),
});
