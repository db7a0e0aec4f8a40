import { combineReducers } from '@/core/store/combineReducers';
import { createReducer, onDone } from '@/core/store/reducerToolkit';
import { ofPhone } from '@/core/store/slice';
import { savedToken } from '@/store/notification/notificationRequests';
import { logout } from '@/store/sessionRequests';

/** The push token that the server knows. */
const reducer = combineReducers({
  token: createReducer<string>(
    '',
    onDone(savedToken, (state, { token }) => token ?? state),
    onDone(logout, () => ''),
  ),
});

export const notification = ofPhone(reducer);
