import { combineReducers } from 'redux';

import { CHATS_PHOTO_SEND, CHATS_RESET } from '@/core/store/actionTypes';
import { createReducer, createSubmitReducer, fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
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
  message,
  picture,
  typing,
  unreadCounts,
} from '@/store/chats/chatRequests';
import { ticket } from '@/store/chats/ticketReducer';
import { SESSION_TYPES, type SessionResult } from '@/store/sessionTypes';

interface ChatReference {
  id?: ChatID;
}

const NO_CHAT: ChatReference = {};
const noChat = () => NO_CHAT;

/** A chat that the session names: the one with the support, or the bot's. */
const takeReference = (key: 'chat_id' | 'chat_bot_id') =>
  fulfilled<ChatReference>(SESSION_TYPES, (state, action) => {
    const id = getResult<SessionResult>(action)?.shop?.[key];
    return id ? { id } : state;
  });

export const chats = combineReducers({
  apisClient: combineReducers({
    chatFetchStatus: createSubmitReducer(chatRecord),
    chatsListFetchStatus: createSubmitReducer(chatsPage),
    imageFetchStatus: createSubmitReducer(picture),
    messageFetchStatus: createSubmitReducer(message),
    chatOnlineStatusFetchStatus: createSubmitReducer(leaving),
    unreadCountsFetchStatus: createSubmitReducer(unreadCounts),
    archivedMessagesFetchStatus: createSubmitReducer(earlierMessages),
    typingStatusFetchStatus: createSubmitReducer(typing),
    chats: chatLists,
    archivedMessages,
  }),
  report: createSubmitReducer(complaint),
  ticket,
  archive,
  photoUploadStatus: createSubmitReducer(CHATS_PHOTO_SEND),
  support: createReducer<ChatReference>(NO_CHAT, {
    ...takeReference('chat_id'),
  }),
  bot: createReducer<ChatReference>(NO_CHAT, {
    ...takeReference('chat_bot_id'),
    [CHATS_RESET]: noChat,
  }),
});
