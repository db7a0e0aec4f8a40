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
import { defineRequest } from '@/core/request/defineRequest';
import type { ChatID, ServerChat, ServerMessage } from '@/store/chats/chatRecords';

export interface UnreadCounts {
  all: number;
  dispute: number;
  client: number;
  archive: number;
}

export type ChatsListType = 'all' | 'client' | 'dispute' | 'archive';

export interface ChatsListQuery {
  type: ChatsListType;
  page: number;
  limit: number;
  query?: string;
}

export interface ChatsPage {
  chats: ServerChat[];
  counters?: Partial<UnreadCounts>;
}

interface ChatMeta {
  chatId: ChatID;
  isArchive: boolean;
  /** The user opens the chat, and reads it by that. */
  isOnline: boolean;
  /** The newest message that was held when the question went out. */
  newest?: ChatID;
}

/** After a change of the shop's branch nobody waits for the former one's chats. */
const until = [CHATS_RESET];

const hasChats = ({ chats }: ChatsPage) => Array.isArray(chats);

/** A page of what the tab and the search of the moment ask for. */
export const chatsPage = defineRequest<ChatsPage, ChatsListQuery & { chatBotID?: ChatID }>(
  CHATS_APIS_FETCH_CHATS_LIST,
  { about: 'chats list', until, isWhole: hasChats },
);

/** The first page once more, for a list that goes on showing what it has. */
export const chatsRenewal = defineRequest<ChatsPage, ChatsListQuery>(CHATS_APIS_RENEW_CHATS_LIST, {
  about: 'newest chats',
  // Then the list is another one.
  until: [...until, CHATS_APIS_CHANGE_TAB, CHATS_APIS_SEARCH_INPUT],
  isWhole: hasChats,
});

export const chatRecord = defineRequest<ServerChat, ChatMeta>(CHATS_APIS_FETCH_CHAT, {
  about: ({ chatId, isArchive, isOnline }) =>
    `chat ${chatId} ${isArchive ? 'archived' : ''} ${isOnline ? 'open' : ''}`,
  until,
  isWhole: ({ id }) => Boolean(id),
});

export const unreadCounts = defineRequest<Partial<UnreadCounts>>(CHATS_APIS_FETCH_UNREAD_COUNTS, {
  about: 'unread counts',
  until,
});

/** Messages before those that come with a chat, page by page. */
export const earlierMessages = defineRequest<
  { messages?: ServerMessage[] },
  { chatId: string; page: number }
>(CHATS_APIS_FETCH_CHAT_ARCHIVED_MESSAGES, { until });

export const message = defineRequest(CHATS_APIS_CLIENT_SEND_MESSAGE);
export const picture = defineRequest(CHATS_APIS_CLIENT_SEND_IMAGE);
export const typing = defineRequest(CHATS_APIS_SEND_TYPING_STATUS);
export const leaving = defineRequest<unknown, { status: false; chatId: ChatID }>(
  CHATS_APIS_SET_CHAT_ONLINE_STATUS,
);
export const archiving = defineRequest(CHATS_APIS_CHAT_ARCHIVE);
export const restoring = defineRequest(CHATS_APIS_CHAT_UNZIP);
export const complaint = defineRequest(CHATS_REPORT);

export const ticketOpening = defineRequest(CHATS_TICKET_OPEN);
export const ticketRating = defineRequest(CHATS_TICKET_RATE);
export const ticketReopening = defineRequest(CHATS_TICKET_REOPEN);

/** What the live channel asks of those who listen. */
export const channelInvitation = defineRequest<{ token: string; channelName: string }>(
  CENTRIFUGE_TOKEN_FETCH,
  { about: 'live channel', isWhole: ({ token, channelName }) => Boolean(token && channelName) },
);
