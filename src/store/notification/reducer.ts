import { combineReducers } from '@/core/store/combineReducers';
import { createReducer, onDone } from '@/core/store/reducerToolkit';
import { savedToken } from '@/store/notification/notificationRequests';
import { logout } from '@/store/sessionRequests';

/** The push token that the server knows. */
export const notification = combineReducers({
  token: createReducer<string>(
    '',
    onDone(savedToken, (state, { token }) => token ?? state),
    onDone(logout, () => ''),
  ),
});
