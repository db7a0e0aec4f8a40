import { combineReducers } from '@/core/store/combineReducers';
import { CENTRIFUGE_STATUS_UPDATE } from '@/core/store/actionTypes';
import { createReducer, take } from '@/core/store/reducerToolkit';
import { ofPhone } from '@/core/store/slice';
import { serverSettings } from '@/store/sessionRequests';

export type RealtimeStatus = '' | 'connecting' | 'connected' | 'disconnected';

/** The live channel: its address and the connection's last state. */
const reducer = combineReducers({
  wsURL: createReducer<string>(
    '',
    take(serverSettings, ({ chats }) => chats?.websocketUrl || undefined),
  ),
  status: createReducer<RealtimeStatus>('', {
    [CENTRIFUGE_STATUS_UPDATE]: (_state, { payload }) => (payload as { status: RealtimeStatus }).status,
  }),
});

export const centrifuge = ofPhone(reducer);
