import { combineReducers } from '@/core/store/combineReducers';
import { createFetchingReducer, createReducer, onAsked, onDone, onFailed } from '@/core/store/reducerToolkit';
import { archiving, restoring } from '@/store/chats/chatRequests';

const UNKNOWN_ERROR = 'Unhandled error';

/** Chats on their way into the archive and out of it. */
export const archive = combineReducers({
  archiveFetchStatus: createReducer<string>(
    '',
    onAsked([archiving, restoring], () => ''),
    onFailed(
      [archiving, restoring],
      (_state, error) => Object.values(error?.fields ?? {}).join('\n') || UNKNOWN_ERROR,
    ),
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
