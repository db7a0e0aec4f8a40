import { countSent } from '@/core/answers/readers';
import {
  CHATS_APIS_CENT_EVENT_ARCHIVED_CHAT_REMOVED,
  CHATS_APIS_CENT_EVENT_CHAT_DISPUTE_UPDATE,
  CHATS_APIS_CENT_EVENT_CHAT_REMOVED,
  CHATS_APIS_CENT_EVENT_NEW_MESSAGE,
  CHATS_APIS_CHANGE_TAB,
  CHATS_APIS_SEARCH_INPUT,
  CHATS_RESET,
} from '@/core/store/actionTypes';
import { lay } from '@/core/answers/lay';
import { createReducer, on, onAsked } from '@/core/store/reducerToolkit';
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
import type { Turn } from '@/core/store/types';
import {
  chatKey,
  chatRecord,
  chatsPage,
  chatsRenewal,
  leaving,
  unreadCounts,
  type ChatsListType,
  type UnreadCounts,
} from '@/store/chats/chatRequests';
import { TYPES } from '@/store/chats/chatTypes';
import { isOwnSender, renewChat } from '@/store/chats/renewChat';

/** Keyed by the id as text, since it comes as a number from the server and as a text from links. */
export type ChatMap = ReadonlyMap<string, ChatItem>;

export interface ChatLists {
  /** The last page has been loaded. */
  isListFull: boolean;
  /** How many chats of the list couldn't be read. */
  unreadable: number;
  items: ChatMap;
  archives: ChatMap;
  counts: UnreadCounts;
  /** How many messages were unread when the first page came. */
  listedUnread?: number;
  /** 0 all, 1 customers, 2 disputes, 3 archive. */
  activeTab: number;
  search: string;
  /** The search that the chats are the answer to, and what it has found: others that come meanwhile aren't among it. */
  answered: string;
  found: ReadonlySet<string>;
  /** The list of another tab or search is about to be asked for. */
  isDue: boolean;
  /** Chats that the user has left: an answer to their opening comes too late. */
  left: readonly string[];
}

const EMPTY: ChatLists = {
  isListFull: false,
  unreadable: 0,
  items: new Map(),
  archives: new Map(),
  counts: { all: 0, dispute: 0, client: 0, archive: 0 },
  activeTab: 0,
  search: '',
  answered: '',
  found: new Set(),
  isDue: false,
  left: [],
};

/** As many as come with a chat that is opened. */
const KEPT_MESSAGES = 20;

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

/** A first page replaces what is held, but for the bot's chat and the one that the user is in. */
function addPage(
  held: ChatMap,
  chats: ServerChat[],
  { isOvertaken }: Turn,
  { type, page, chatBotID }: { type: ChatsListType; page: number; chatBotID?: ChatID },
) {
  const isArchive = type === 'archive';
  const isKept = ({ id, isOnline }: ChatItem) =>
    page > 1 || (!isArchive && (isOnline || String(id) === String(chatBotID)));
  const next = new Map([...held].filter(([, chat]) => isKept(chat)));
  chats.forEach((chat) => {
    const id = String(chat.id);
    const known = held.get(id);
    if (!isOvertaken?.(chatKey(id, isArchive)))
      next.set(id, renewChat(known, extractChat_APIS(chat, isArchive)));
    else if (known) next.set(id, known);
  });
  return next;
}

const addFound = (found: ChatLists['found'], chats: ServerChat[]): ChatLists['found'] =>
  new Set([...found, ...chats.map(({ id }) => String(id))]);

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

function takeMessage(state: ChatLists, id: ChatID, message: ServerMessage): ChatLists {
  return changeChat(state, id, (chat) => {
    // An answer that was on its way may have brought the message before its event.
    if (chat.messages.some((held) => held.message_id === message.message_id)) return chat;
    const isRead = chat.isOnline || isOwnSender(message.sender_type);
    return {
      ...chat,
      messages: [extractMessage_APIS(message), ...chat.messages],
      new_messages_count: (chat.new_messages_count ?? 0) + (isRead ? 0 : 1),
    };
  });
}

const chatOf = (payload: unknown) => payload as { chatID: ChatID };

/** The lists of chats with their counters, tab and search. */
export const chatLists = createReducer<ChatLists>(
  EMPTY,
  onAsked(chatsPage, (state) => ({ ...state, isDue: false })),
  on(chatsPage, (state, { chats, counters }, asked, turn) => {
    const { type, page, limit, query = '' } = asked;
    const isArchive = type === 'archive';
    const key = isArchive ? 'archives' : 'items';
    return {
      ...state,
      answered: query,
      found: addFound(page === 1 ? EMPTY.found : state.found, chats),
      ...(!isArchive &&
        counters?.all != null && {
          counts: { ...state.counts, ...counters },
          // A further page brings nothing of what has come to the top since.
          listedUnread: page === 1 ? counters.all : state.listedUnread,
        }),
      ...(limit && { isListFull: countSent(chats) < limit }),
      unreadable: (page === 1 ? 0 : state.unreadable) + countSent(chats) - chats.length,
      [key]: addPage(state[key], chats, turn, asked),
    };
  }),
  on(chatsRenewal, (state, { chats }, { type }, turn) => {
    const key = type === 'archive' ? 'archives' : 'items';
    return {
      ...state,
      found: addFound(state.found, chats),
      // The list keeps what it has.
      [key]: addPage(state[key], chats, turn, { type, page: Infinity }),
    };
  }),
  onAsked(chatRecord, (state, { chatId, isOnline }) =>
    isOnline && state.left.includes(String(chatId))
      ? { ...state, left: state.left.filter((id) => id !== String(chatId)) }
      : state,
  ),
  on(chatRecord, (state, answer, { isArchive, isOnline }) => {
    const id = String(answer.id);
    const isOpening = Boolean(isOnline) && !state.left.includes(id);
    const key = isArchive ? 'archives' : 'items';
    // For the server a chat is read once it has been opened, also when the user has left it by then.
    const told = isOnline && !isOpening ? { ...answer, new_messages_count: 0 } : answer;
    const chat = renewChat(state[key].get(id), extractChat_APIS(told, Boolean(isArchive)), isOpening);
    return {
      ...state,
      [key]: withChat(state[key], chat),
      counts: isOnline && !isArchive ? countAsRead(state.counts, answer) : state.counts,
    };
  }),
  on(unreadCounts, (state, counts) =>
    counts.all == null ? state : { ...state, counts: { ...state.counts, ...counts } },
  ),
  onAsked(leaving, (state, { chatId, status }) => ({
    ...changeChat(state, chatId, (chat) => ({
      ...chat,
      isOnline: Boolean(status),
      // The rest stays, so that the chat stands at once when it is opened again.
      messages: chat.messages.slice(0, KEPT_MESSAGES),
      new_messages_count: 0,
    })),
    left: [...state.left.filter((id) => id !== String(chatId)), String(chatId)],
  })),
  {
    [CHATS_APIS_CENT_EVENT_NEW_MESSAGE]: (state, { payload }) => {
      const { chat_id: id, message } = payload as { chat_id: ChatID; message: ServerMessage };
      return takeMessage(state, id, message);
    },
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
        dispute: lay(chat.dispute, (payload as { dispute: DisputeRecord }).dispute),
      })),
    [CHATS_APIS_CHANGE_TAB]: (state, { payload }) => ({
      ...state,
      activeTab: (payload as { tab?: number | null }).tab ?? state.activeTab,
      isDue: true,
    }),
    [CHATS_APIS_SEARCH_INPUT]: (state, { payload }) => ({
      ...state,
      search: (payload as { input: string }).input,
      isDue: true,
    }),
    [CHATS_RESET]: () => EMPTY,
  },
);
