import { countSent } from '@/core/answers/readers';
import { CHATS_RESET } from '@/core/store/actionTypes';
import { createReducer, on, onAsked } from '@/core/store/reducerToolkit';
import { extractMessage_APIS, type ChatMessage } from '@/store/chats/chatRecords';
import { chatRecord, earlierMessages, leaving } from '@/store/chats/chatRequests';
import { shopRecord } from '@/store/shop/shopRequests';

/** Earlier messages of one chat, which are loaded page by page. */
export interface ArchivedMessages {
  perPage: number;
  isFull: boolean;
  /** Newest first. */
  items: ChatMessage[];
  /** How many pages have come. */
  pages: number;
  /** The chat that they belong to, as text; empty while there are none. */
  chatID: string;
}

const EMPTY: ArchivedMessages = { perPage: 20, isFull: false, items: [], pages: 0, chatID: '' };

const emptied = ({ perPage }: ArchivedMessages): ArchivedMessages => ({ ...EMPTY, perPage });

export const archivedMessages = createReducer<ArchivedMessages>(
  EMPTY,
  onAsked(earlierMessages, (state, { chatId }) =>
    state.chatID === chatId ? state : { ...emptied(state), chatID: chatId },
  ),
  on(earlierMessages, (state, { messages }, { chatId, page }) => {
    // The user has gone on to another chat, or has left this one and come back.
    if (chatId !== state.chatID || page !== state.pages + 1) return state;
    // Messages that came meanwhile have pushed some of the last page into this one.
    const held = new Set(state.items.map(({ message_id: id }) => id));
    const added = messages.filter(({ message_id: id }) => !held.has(id));
    return {
      ...state,
      items: [...state.items, ...added.map(extractMessage_APIS)],
      pages: page,
      isFull: state.isFull || countSent(messages) < state.perPage,
    };
  }),
  on(chatRecord, (state, { messages }, { chatId, newest }) => {
    // So much was written while nobody listened that the chat no longer joins on to its earlier messages.
    const isApart =
      newest != null && messages?.length && !messages.some(({ message_id: id }) => id === newest);
    return isApart && state.chatID === String(chatId) ? emptied(state) : state;
  }),
  on(shopRecord, (state, { misc }) => {
    const perPage = misc?.chat?.chat_message_pagination;
    return perPage && perPage !== state.perPage ? { ...state, perPage } : state;
  }),
  { [CHATS_RESET]: () => EMPTY },
  onAsked(leaving, (state, { chatId }) => (state.chatID === String(chatId) ? emptied(state) : state)),
);
