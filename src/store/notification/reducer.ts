import { combineReducers } from 'redux';

import { AUTH_LOGOUT, NOTIFICATION_SAVE_TOKEN } from '@/core/store/actionTypes';
import { createReducer, fulfilled } from '@/core/store/reducerToolkit';

/** The push token that the server knows. */
export const notification = combineReducers({
  token: createReducer<string>('', {
    [fulfilled(NOTIFICATION_SAVE_TOKEN)]: (state, { meta }) => (meta?.token as string | undefined) ?? state,
    [fulfilled(AUTH_LOGOUT)]: () => '',
  }),
});
