import {
  CHATS_APIS_CENT_EVENT_ARCHIVED_CHAT_REMOVED,
  CHATS_APIS_CENT_EVENT_CHAT_DISPUTE_UPDATE,
  CHATS_APIS_CENT_EVENT_CHAT_REMOVED,
  CHATS_APIS_CENT_EVENT_NEW_MESSAGE,
  CHATS_APIS_CHANGE_TAB,
  CHATS_APIS_FETCH_CHAT,
  CHATS_APIS_FETCH_CHATS_LIST,
  CHATS_APIS_FETCH_UNREAD_COUNTS,
  CHATS_APIS_SEARCH_INPUT,
  CHATS_APIS_SET_CHAT_ONLINE_STATUS,
  CHATS_RESET,
} from '@/core/store/actionTypes';
import { createReducer, fulfilled, pending, type Handler } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import {
  chatTypeOf,
  extractChat_APIS,
  extractMessage_APIS,
  type ChatID,
  type ChatItem,
  type DisputeRecord,
  type ServerChat,
  type ServerMessage,
} from '@/store/chats/chatRecords';
import { TYPES } from '@/store/chats/chatTypes';

/** Keyed by the id as text, since it comes as a number from the server and as a text from links. */
export type ChatMap = ReadonlyMap<string, ChatItem>;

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

/** What a list request tells the reducer about itself. */
export type ChatsListMeta = ChatsListQuery & { chatBotID?: ChatID };

export interface ChatLists {
  /** The last page has been loaded. */
  isListFull: boolean;
  items: ChatMap;
  archives: ChatMap;
  counts: UnreadCounts;
  /** 0 all, 1 customers, 2 disputes, 3 archive. */
  activeTab: number;
  search: string;
  /** Describes the newest list request, the only one whose answer still counts. */
  awaited?: unknown;
}

const EMPTY: ChatLists = {
  isListFull: false,
  items: new Map(),
  archives: new Map(),
  counts: { all: 0, dispute: 0, client: 0, archive: 0 },
  activeTab: 0,
  search: '',
};

const withChat = (chats: ChatMap, chat: ChatItem): ChatMap => new Map(chats).set(String(chat.id), chat);

function withoutChat(chats: ChatMap, id: ChatID): ChatMap {
  if (!chats.has(String(id))) return chats;
  const rest = new Map(chats);
  rest.delete(String(id));
  return rest;
}

/** Changes a chat of the main list; one that isn't held stays unknown. */
function changeChat(state: ChatLists, id: ChatID, change: (chat: ChatItem) => ChatItem): ChatLists {
  const chat = state.items.get(String(id));
  const changed = chat && change(chat);
  return changed && changed !== chat ? { ...state, items: withChat(state.items, changed) } : state;
}

function addPage(held: ChatMap, chats: ServerChat[], { type, page, chatBotID }: ChatsListMeta): ChatMap {
  const isArchive = type === 'archive';
  const next = new Map(page === 1 ? [] : held);
  const bot = page === 1 && !isArchive && held.get(String(chatBotID));
  if (bot) next.set(String(bot.id), bot);
  chats.forEach((chat) => next.set(String(chat.id), extractChat_APIS(chat, isArchive)));
  return next;
}

const takeList: Handler<ChatLists> = (state, action) => {
  // The tab, the search or the user has changed since.
  if (state.awaited !== action.meta) return state;
  const meta = action.meta as unknown as ChatsListMeta;
  const result = getResult<{ chats?: ServerChat[]; counters?: Partial<UnreadCounts> }>(action);
  const isArchive = meta.type === 'archive';
  const hasCounts = !isArchive && result?.counters?.all != null;
  const chats = result?.chats;
  const key = isArchive ? 'archives' : 'items';
  return {
    ...state,
    ...(hasCounts && { counts: { ...state.counts, ...result.counters } }),
    ...(meta.limit && { isListFull: Boolean(chats && chats.length < meta.limit) }),
    ...(chats && { [key]: addPage(state[key], chats, meta) }),
  };
};

/** The counters that a chat's messages are part of. */
const COUNTERS: Record<string, (keyof UnreadCounts)[]> = {
  [TYPES.CLIENT]: ['all', 'client'],
  [TYPES.DISPUTE]: ['all', 'dispute'],
  [TYPES.SUPPORT]: ['all'],
};

function countAsRead(counts: UnreadCounts, { type, new_messages_count: read }: ServerChat): UnreadCounts {
  const lowered = (COUNTERS[chatTypeOf(type)] ?? []).filter((counter) => read && counts[counter] >= read);
  if (!read || lowered.length === 0) return counts;
  return { ...counts, ...Object.fromEntries(lowered.map((counter) => [counter, counts[counter] - read])) };
}

const takeChat: Handler<ChatLists> = (state, action) => {
  const result = getResult<ServerChat>(action);
  if (!result?.id) return state;
  const isArchive = Boolean(action.meta?.isArchive);
  const isOnline = Boolean(action.meta?.isOnline);
  const chat = { ...extractChat_APIS(result, isArchive), isOnline };
  if (isArchive) return { ...state, archives: withChat(state.archives, chat) };
  return {
    ...state,
    items: withChat(state.items, chat),
    counts: isOnline ? countAsRead(state.counts, result) : state.counts,
  };
};

const OWN_SENDERS = ['shop', 'manager'];

const takeMessage: Handler<ChatLists> = (state, { payload }) => {
  const { chat_id: id, message } = payload as { chat_id?: ChatID; message?: ServerMessage };
  if (!id || !message) return state;
  return changeChat(state, id, (chat) => {
    // An answer that was on its way may have brought the message before its event.
    const isHeld = chat.messages.some(
      (held) => held.message_id != null && held.message_id === message.message_id,
    );
    if (isHeld) return chat;
    const isRead = chat.isOnline || OWN_SENDERS.includes(message.sender_type ?? '');
    return {
      ...chat,
      messages: [extractMessage_APIS(message), ...chat.messages],
      new_messages_count: (chat.new_messages_count ?? 0) + (isRead ? 0 : 1),
    };
  });
};

const takeOnlineStatus: Handler<ChatLists> = (state, { meta }) =>
  changeChat(state, meta?.chatId as ChatID, (chat) => ({
    ...chat,
    isOnline: Boolean(meta?.status),
    ...(!meta?.status &&
      chat.messages.length > 0 && { messages: chat.messages.slice(0, 1), new_messages_count: 0 }),
  }));

const chatOf = (payload: unknown) => payload as { chatID: ChatID };

/** The lists of chats with their counters, tab and search. */
export const chatLists = createReducer<ChatLists>(EMPTY, {
  [pending(CHATS_APIS_FETCH_CHATS_LIST)]: (state, { meta }) => ({ ...state, awaited: meta }),
  [fulfilled(CHATS_APIS_FETCH_CHATS_LIST)]: takeList,
  [fulfilled(CHATS_APIS_FETCH_CHAT)]: takeChat,
  [fulfilled(CHATS_APIS_FETCH_UNREAD_COUNTS)]: (state, action) => {
    const counts = getResult<Partial<UnreadCounts>>(action);
    return counts?.all == null ? state : { ...state, counts: { ...state.counts, ...counts } };
  },
  [pending(CHATS_APIS_SET_CHAT_ONLINE_STATUS)]: takeOnlineStatus,
  [CHATS_APIS_CENT_EVENT_NEW_MESSAGE]: takeMessage,
  [CHATS_APIS_CENT_EVENT_CHAT_REMOVED]: (state, { payload }) => ({
    ...state,
    items: withoutChat(state.items, chatOf(payload).chatID),
  }),
  [CHATS_APIS_CENT_EVENT_ARCHIVED_CHAT_REMOVED]: (state, { payload }) => ({
    ...state,
    archives: withoutChat(state.archives, chatOf(payload).chatID),
  }),
  [CHATS_APIS_CENT_EVENT_CHAT_DISPUTE_UPDATE]: (state, { payload }) =>
    changeChat(state, chatOf(payload).chatID, (chat) => ({
      ...chat,
      dispute: { ...chat.dispute, ...(payload as { dispute?: DisputeRecord }).dispute },
    })),
  [CHATS_APIS_CHANGE_TAB]: (state, { payload }) => ({
    ...state,
    activeTab: (payload as { tab?: number | null }).tab ?? state.activeTab,
  }),
  [CHATS_APIS_SEARCH_INPUT]: (state, { payload }) => ({
    ...state,
    search: (payload as { input: string }).input,
  }),
  [CHATS_RESET]: () => EMPTY,
});
