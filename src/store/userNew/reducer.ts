import { combineReducers } from 'redux';

import {
  AUTH_CHECK,
  AUTH_LOGIN,
  AUTH_LOGOUT,
  SHOP_MAIN_DATA_UPDATE,
  USER_ASK_REMOVE,
  USER_PROFILE_UPDATE,
} from '@/core/actionTypes';
import {
  createExtractor,
  createReducer,
  createSubmitReducer,
  fulfilled,
  pending,
  updateStateWithApiData,
} from '@/core/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import { fixProtocolRelativeUrl } from '@/store/fixProtocolRelativeUrl';
import { KNOWN_USER_TYPES } from '@/store/sessionTypes';

interface RemoveNotice {
  title: string;
  desc: string;
}

const PROFILE_TYPES = [USER_PROFILE_UPDATE, ...KNOWN_USER_TYPES];

const NO_NOTICE: RemoveNotice = { title: '', desc: '' };

/** The signed-in user as the shop sees them. */
export const userNew = combineReducers({
  status: createSubmitReducer(USER_PROFILE_UPDATE),
  photo: createReducer<string>('', {
    ...fulfilled<string>(PROFILE_TYPES, (_state, action) =>
      fixProtocolRelativeUrl(getResult<{ photo?: string }>(action)?.photo),
    ),
    [pending(AUTH_LOGOUT)]: () => '',
  }),
  name: createReducer<string>('', {
    ...fulfilled<string>(PROFILE_TYPES, (_state, action) => getResult<{ name?: string }>(action)?.name ?? ''),
    [pending(AUTH_LOGOUT)]: () => '',
  }),
  currency: createReducer<string>(
    'RUB',
    fulfilled<string>([AUTH_LOGIN, AUTH_CHECK, SHOP_MAIN_DATA_UPDATE], createExtractor(['currency'])),
  ),
  canSkipStatuses: createReducer<boolean>(
    false,
    fulfilled<boolean>(
      KNOWN_USER_TYPES,
      (_state, action) =>
        Number(getResult<{ canSkipStatuses?: string | number }>(action)?.canSkipStatuses) === 1,
    ),
  ),
  removeUser: createReducer<RemoveNotice>(NO_NOTICE, {
    [pending(USER_ASK_REMOVE)]: () => NO_NOTICE,
    [fulfilled(USER_ASK_REMOVE)]: updateStateWithApiData(
      (_state, result: { title?: string; description?: string } | null) =>
        result?.title && result.description ? { title: result.title, desc: result.description } : null,
    ),
  }),
  removeUserStatus: createSubmitReducer(USER_ASK_REMOVE),
});
