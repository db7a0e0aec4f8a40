import { combineReducers } from '@/core/store/combineReducers';
import { CHATS_PHOTO_SEND, CHATS_RESET } from '@/core/store/actionTypes';
import { createReducer, createSubmitReducer, take } from '@/core/store/reducerToolkit';
import { ofBranch } from '@/core/store/slice';
import { arriving } from '@/store/chats/arrivingReducer';
import { archivedMessages } from '@/store/chats/archivedMessagesReducer';
import { archive } from '@/store/chats/archiveReducer';
import { chatLists } from '@/store/chats/chatListsReducer';
import type { ChatID } from '@/store/chats/chatRecords';
import {
  chatRecord,
  chatsPage,
  complaint,
  earlierMessages,
  leaving,
  messageSending,
  pictureSending,
  typing,
  unreadCounts,
} from '@/store/chats/chatRequests';
import { ticket } from '@/store/chats/ticketReducer';
import { SESSIONS } from '@/store/sessionRequests';
import type { SessionResult } from '@/store/sessionTypes';

interface ChatReference {
  id?: ChatID;
}

const NO_CHAT: ChatReference = {};

/** A chat that the session names: the one with the support, or the bot's. */
const takeReference = (key: 'chat_id' | 'chat_bot_id') =>
  take<ChatReference, SessionResult, object>(SESSIONS, ({ shop }) =>
    shop?.[key] ? { id: shop[key] } : undefined,
  );

const reducer = combineReducers({
  apisClient: combineReducers({
    chatFetchStatus: createSubmitReducer(chatRecord),
    chatsListFetchStatus: createSubmitReducer(chatsPage),
    imageFetchStatus: createSubmitReducer(pictureSending),
    messageFetchStatus: createSubmitReducer(messageSending),
    chatOnlineStatusFetchStatus: createSubmitReducer(leaving),
    unreadCountsFetchStatus: createSubmitReducer(unreadCounts),
    archivedMessagesFetchStatus: createSubmitReducer(earlierMessages),
    typingStatusFetchStatus: createSubmitReducer(typing),
    chats: chatLists,
    archivedMessages,
    arriving,
  }),
  report: createSubmitReducer(complaint),
  ticket,
  archive,
  photoUploadStatus: createSubmitReducer(CHATS_PHOTO_SEND),
  support: createReducer<ChatReference>(NO_CHAT, takeReference('chat_id')),
  bot: createReducer<ChatReference>(NO_CHAT, takeReference('chat_bot_id'), { [CHATS_RESET]: () => NO_CHAT }),
});

export const chats = ofBranch(reducer);
