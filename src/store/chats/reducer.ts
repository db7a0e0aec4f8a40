import { combineReducers } from 'redux';

import {
  CHATS_APIS_CLIENT_SEND_IMAGE,
  CHATS_APIS_CLIENT_SEND_MESSAGE,
  CHATS_APIS_FETCH_CHAT,
  CHATS_APIS_FETCH_CHATS_LIST,
  CHATS_APIS_FETCH_CHAT_ARCHIVED_MESSAGES,
  CHATS_APIS_FETCH_UNREAD_COUNTS,
  CHATS_APIS_SEND_TYPING_STATUS,
  CHATS_APIS_SET_CHAT_ONLINE_STATUS,
  CHATS_PHOTO_SEND,
  CHATS_REPORT,
  CHATS_RESET,
} from '@/core/store/actionTypes';
import { createReducer, createSubmitReducer, fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import { archivedMessages } from '@/store/chats/archivedMessagesReducer';
import { archive } from '@/store/chats/archiveReducer';
import { chatLists } from '@/store/chats/chatListsReducer';
import type { ChatID } from '@/store/chats/chatRecords';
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
    chatFetchStatus: createSubmitReducer(CHATS_APIS_FETCH_CHAT),
    chatsListFetchStatus: createSubmitReducer(CHATS_APIS_FETCH_CHATS_LIST),
    imageFetchStatus: createSubmitReducer(CHATS_APIS_CLIENT_SEND_IMAGE),
    messageFetchStatus: createSubmitReducer(CHATS_APIS_CLIENT_SEND_MESSAGE),
    chatOnlineStatusFetchStatus: createSubmitReducer(CHATS_APIS_SET_CHAT_ONLINE_STATUS),
    unreadCountsFetchStatus: createSubmitReducer(CHATS_APIS_FETCH_UNREAD_COUNTS),
    archivedMessagesFetchStatus: createSubmitReducer(CHATS_APIS_FETCH_CHAT_ARCHIVED_MESSAGES),
    typingStatusFetchStatus: createSubmitReducer(CHATS_APIS_SEND_TYPING_STATUS),
    chats: chatLists,
    archivedMessages,
  }),
  report: createSubmitReducer(CHATS_REPORT),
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
