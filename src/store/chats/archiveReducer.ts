import { combineReducers } from 'redux';

import { CHATS_APIS_CHAT_ARCHIVE, CHATS_APIS_CHAT_UNZIP } from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  fulfilled,
  pending,
  rejected,
  type Handler,
} from '@/core/store/reducerToolkit';
import { getFirstError } from '@/core/request/envelope';

const UNKNOWN_ERROR = 'Unhandled error';

/** The server explains a refusal by a text, or field by field. */
const textOf = (fields: unknown): string =>
  typeof fields === 'object' && fields !== null
    ? Object.values(fields).map(textOf).filter(Boolean).join('\n')
    : String(fields ?? '');

const emptyText = () => '';
const takeError: Handler<string> = (_state, action) => textOf(getFirstError(action)?.fields) || UNKNOWN_ERROR;

/** Chats on their way into the archive and out of it. */
export const archive = combineReducers({
  archiveFetchStatus: createReducer<string>('', {
    [pending(CHATS_APIS_CHAT_ARCHIVE)]: emptyText,
    [pending(CHATS_APIS_CHAT_UNZIP)]: emptyText,
    [rejected(CHATS_APIS_CHAT_ARCHIVE)]: takeError,
    [rejected(CHATS_APIS_CHAT_UNZIP)]: takeError,
  }),
  isArchiveActionFetching: createFetchingReducer([CHATS_APIS_CHAT_ARCHIVE, CHATS_APIS_CHAT_UNZIP]),
  isExtracting: createReducer<boolean>(false, {
    [pending(CHATS_APIS_CHAT_UNZIP)]: () => true,
    [fulfilled(CHATS_APIS_CHAT_UNZIP)]: () => false,
    [rejected(CHATS_APIS_CHAT_UNZIP)]: () => false,
    [pending(CHATS_APIS_CHAT_ARCHIVE)]: () => false,
  }),
});
