import { combineReducers } from 'redux';

import { SHOP_MAIN_DATA_UPDATE, USER_ASK_REMOVE, USER_PROFILE_UPDATE } from '@/core/store/actionTypes';
import {
  createReducer,
  createSubmitReducer,
  fulfilled,
  pending,
  updateStateWithApiData,
} from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import { fixProtocolRelativeUrl } from '@/store/fixProtocolRelativeUrl';
import { KNOWN_USER_TYPES } from '@/store/sessionTypes';
import { take } from '@/store/take';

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
    ...fulfilled<string>(PROFILE_TYPES, (state, action) => {
      const result = getResult<{ photo?: string }>(action);
      return result ? fixProtocolRelativeUrl(result.photo) : state;
    }),
  }),
  name: createReducer<string>('', {
    ...fulfilled<string>(PROFILE_TYPES, (state, action) => {
      const result = getResult<{ name?: string }>(action);
      return result ? (result.name ?? '') : state;
    }),
  }),
  currency: createReducer<string>('RUB', take([...KNOWN_USER_TYPES, SHOP_MAIN_DATA_UPDATE], 'currency')),
  canSkipStatuses: createReducer<boolean>(
    false,
    fulfilled<boolean>(KNOWN_USER_TYPES, (state, action) => {
      const result = getResult<{ canSkipStatuses?: string | number }>(action);
      return result ? Number(result.canSkipStatuses) === 1 : state;
    }),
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
