import {
  CENTRIFUGE_TOKEN_FETCH,
  CHATS_APIS_CHANGE_TAB,
  CHATS_APIS_CHAT_ARCHIVE,
  CHATS_APIS_CHAT_UNZIP,
  CHATS_APIS_CLIENT_SEND_IMAGE,
  CHATS_APIS_CLIENT_SEND_MESSAGE,
  CHATS_APIS_FETCH_CHAT,
  CHATS_APIS_FETCH_CHATS_LIST,
  CHATS_APIS_FETCH_CHAT_ARCHIVED_MESSAGES,
  CHATS_APIS_FETCH_UNREAD_COUNTS,
  CHATS_APIS_RENEW_CHATS_LIST,
  CHATS_APIS_SEARCH_INPUT,
  CHATS_APIS_SEND_TYPING_STATUS,
  CHATS_APIS_SET_CHAT_ONLINE_STATUS,
  CHATS_REPORT,
  CHATS_RESET,
  CHATS_TICKET_OPEN,
  CHATS_TICKET_RATE,
  CHATS_TICKET_REOPEN,
} from '@/core/store/actionTypes';
import {
  anything,
  integer,
  list,
  listed,
  needed,
  record,
  text,
  yes,
  type Content,
} from '@/core/answers/readers';
import { defineRequest, telling } from '@/core/request/defineRequest';
import type { News } from '@/core/store/types';
import { serverChat, serverMessage, type ChatID } from '@/store/chats/chatRecords';

const counts = record({ all: integer, dispute: integer, client: integer, archive: integer });
export type UnreadCounts = Required<Content<typeof counts>>;

export type ChatsListType = 'all' | 'client' | 'dispute' | 'archive';

export interface ChatsListQuery {
  type: ChatsListType;
  page: number;
  limit: number;
  query?: string;
}

const chats = record({ chats: needed(list(serverChat)), counters: counts });
export type ChatsPage = Content<typeof chats>;

interface ChatMeta {
  chatId: ChatID;
  isArchive: boolean;
  /** The user opens the chat, and reads it by that. */
  isOnline: boolean;
  /** The newest message that was held when the question went out. */
  newest?: ChatID;
}

/** A chat has a life of its own in the archive. */
export const chatKey = (id: ChatID, isArchive: boolean) => `${isArchive ? 'archived ' : ''}${id}`;

const ofList: News<ChatsPage, ChatsListQuery> = {
  of: 'chat',
  ids: ({ chats: found }, { type }) => found.map(({ id }) => chatKey(id, type === 'archive')),
};

/** After a change of the shop's branch nobody waits for the former one's chats. */
const until = [CHATS_RESET];

/** A page of what the tab and the search of the moment ask for. */
export const chatsPage = defineRequest(CHATS_APIS_FETCH_CHATS_LIST, chats, {
  meta: telling<ChatsListQuery & { chatBotID?: ChatID }>(),
  about: 'chats list',
  until,
  isWhole: Boolean,
  news: ofList,
});

/** The first page once more, for a list that goes on showing what it has. */
export const chatsRenewal = defineRequest(CHATS_APIS_RENEW_CHATS_LIST, chats, {
  meta: telling<ChatsListQuery>(),
  about: 'newest chats',
  // Then the list is another one.
  until: [...until, CHATS_APIS_CHANGE_TAB, CHATS_APIS_SEARCH_INPUT],
  isWhole: Boolean,
  news: ofList,
});

export const chatRecord = defineRequest(CHATS_APIS_FETCH_CHAT, serverChat, {
  meta: telling<ChatMeta>(),
  about: ({ chatId, isArchive, isOnline }) =>
    `chat ${chatId} ${isArchive ? 'archived' : ''} ${isOnline ? 'open' : ''}`,
  until,
  isWhole: Boolean,
  news: { of: 'chat', ids: ({ id }, { isArchive }) => [chatKey(id, isArchive)] },
});

export const unreadCounts = defineRequest(CHATS_APIS_FETCH_UNREAD_COUNTS, counts, {
  about: 'unread counts',
  until,
});

/** Messages before those that come with a chat, page by page. */
export const earlierMessages = defineRequest(
  CHATS_APIS_FETCH_CHAT_ARCHIVED_MESSAGES,
  record({ messages: listed(serverMessage) }),
  { meta: telling<{ chatId: string; page: number }>(), until },
);

export const messageSending = defineRequest(CHATS_APIS_CLIENT_SEND_MESSAGE, anything);
export const pictureSending = defineRequest(CHATS_APIS_CLIENT_SEND_IMAGE, anything);
export const typing = defineRequest(CHATS_APIS_SEND_TYPING_STATUS, anything);
export const leaving = defineRequest(CHATS_APIS_SET_CHAT_ONLINE_STATUS, anything, {
  meta: telling<{ status: false; chatId: ChatID }>(),
});
export const archiving = defineRequest(CHATS_APIS_CHAT_ARCHIVE, anything);
export const restoring = defineRequest(CHATS_APIS_CHAT_UNZIP, anything);
export const complaint = defineRequest(CHATS_REPORT, anything);

export const ticketOpening = defineRequest(CHATS_TICKET_OPEN, anything);
export const ticketRating = defineRequest(CHATS_TICKET_RATE, yes());
export const ticketReopening = defineRequest(CHATS_TICKET_REOPEN, yes());

/** What the live channel asks of those who listen. */
export const channelInvitation = defineRequest(
  CENTRIFUGE_TOKEN_FETCH,
  record({ token: needed(text), channelName: needed(text) }),
  { about: 'live channel', isWhole: ({ token, channelName }) => Boolean(token && channelName) },
);
