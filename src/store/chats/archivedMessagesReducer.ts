import {
  CHATS_APIS_FETCH_CHAT_ARCHIVED_MESSAGES,
  CHATS_APIS_SET_CHAT_ONLINE_STATUS,
  CHATS_RESET,
  SHOP_FETCH,
} from '@/core/store/actionTypes';
import { createReducer, fulfilled, pending } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import { extractMessage_APIS, type ChatMessage, type ServerMessage } from '@/store/chats/chatRecords';
import type { ShopWithChat } from '@/store/chats/shopWithChat';

/** Earlier messages of one chat, which are loaded page by page. */
export interface ArchivedMessages {
  perPage: number;
  isFull: boolean;
  /** Newest first. */
  items: ChatMessage[];
  /** The chat that they belong to, as text; empty while there are none. */
  chatID: string;
}

/** What a page's request tells the reducer about itself. */
export interface ArchivePageMeta {
  chatId: string;
  page: number;
}

const EMPTY: ArchivedMessages = { perPage: 20, isFull: false, items: [], chatID: '' };

const emptied = ({ perPage }: ArchivedMessages): ArchivedMessages => ({ ...EMPTY, perPage });

/** The page that follows the loaded ones. */
export const nextPageOf = ({ items, perPage }: ArchivedMessages) => Math.floor(items.length / perPage) + 1;

export const archivedMessages = createReducer<ArchivedMessages>(EMPTY, {
  [pending(CHATS_APIS_FETCH_CHAT_ARCHIVED_MESSAGES)]: (state, { meta }) => {
    const { chatId } = meta as unknown as ArchivePageMeta;
    return state.chatID === chatId ? state : { ...emptied(state), chatID: chatId };
  },
  [fulfilled(CHATS_APIS_FETCH_CHAT_ARCHIVED_MESSAGES)]: (state, action) => {
    const { chatId, page } = action.meta as unknown as ArchivePageMeta;
    // The user has gone on to another chat, or has left this one and come back.
    if (chatId !== state.chatID || page !== nextPageOf(state)) return state;
    const messages = getResult<{ messages?: ServerMessage[] }>(action)?.messages ?? [];
    return {
      ...state,
      items: [...state.items, ...messages.map(extractMessage_APIS)],
      isFull: state.isFull || messages.length < state.perPage,
    };
  },
  [fulfilled(SHOP_FETCH)]: (state, action) => {
    const perPage = Number(getResult<ShopWithChat>(action)?.misc?.chat?.chat_message_pagination);
    return perPage && perPage !== state.perPage ? { ...state, perPage } : state;
  },
  [pending(CHATS_APIS_SET_CHAT_ONLINE_STATUS)]: emptied,
  [CHATS_RESET]: () => EMPTY,
});
