import { combineReducers } from '@/core/store/combineReducers';
import { createFetchingReducer, createReducer, onAsked, onDone, onFailed } from '@/core/store/reducerToolkit';
import { archiving, restoring } from '@/store/chats/chatRequests';

const UNKNOWN_ERROR = 'Unhandled error';

/** The server explains a refusal by a text, or field by field. */
const textOf = (fields: unknown): string =>
  typeof fields === 'object' && fields !== null
    ? Object.values(fields).map(textOf).filter(Boolean).join('\n')
    : String(fields ?? '');

/** Chats on their way into the archive and out of it. */
export const archive = combineReducers({
  archiveFetchStatus: createReducer<string>(
    '',
    onAsked([archiving, restoring], () => ''),
    onFailed([archiving, restoring], (_state, error) => textOf(error?.fields) || UNKNOWN_ERROR),
  ),
  isArchiveActionFetching: createFetchingReducer([archiving, restoring]),
  isExtracting: createReducer<boolean>(
    false,
    onAsked(restoring, () => true),
    onDone(restoring, () => false),
    onFailed(restoring, () => false),
    onAsked(archiving, () => false),
  ),
});
