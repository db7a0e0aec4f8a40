import { createSelector } from 'reselect';

import type { ArchivedMessages } from '@/store/chats/archivedMessagesReducer';
import type { ChatMap } from '@/store/chats/chatListsReducer';
import type { ChatID, ChatItem, ChatMessage } from '@/store/chats/chatRecords';
import { TYPES } from '@/store/chats/chatTypes';
import type { RootState } from '@/store/types';

const NO_MESSAGES: ChatMessage[] = [];

const getLists = (state: RootState) => state.chats.apisClient.chats;

export const getChatsActiveTab = (state: RootState) => getLists(state).activeTab;
export const getChatsSearchInput = (state: RootState) => getLists(state).search;
export const isChatsListFull_APIS = (state: RootState) => getLists(state).isListFull;

const ofTypes =
  (...types: string[]) =>
  ({ type }: ChatItem) =>
    types.includes(type);

/** What a tab shows; every chat when it isn't named here. */
const TAB_FILTERS: Record<number, (chat: ChatItem) => boolean> = {
  1: ofTypes(TYPES.CLIENT, TYPES.ORDER),
  2: ofTypes(TYPES.DISPUTE),
  3: ({ type }) => type !== TYPES.BOT,
};

const ARCHIVE_TAB = 3;
const isBot = ({ type }: ChatItem) => type === TYPES.BOT;

const getTabChats = createSelector(
  [
    (state: RootState) => getLists(state).items,
    (state: RootState) => getLists(state).archives,
    getChatsActiveTab,
    (state: RootState) => (getLists(state).answered ? getLists(state).found : undefined),
  ],
  (items: ChatMap, archives: ChatMap, tab, found) =>
    [...(tab === ARCHIVE_TAB ? archives : items).values()].filter(
      (chat) => (TAB_FILTERS[tab]?.(chat) ?? true) && (!found || isBot(chat) || found.has(String(chat.id))),
    ),
);

export const getChatsSortedLength_APIS = (state: RootState) => getTabChats(state).length;
/** How many chats of the tab have come, also those that can't be shown. */
export const countChatsSent = (state: RootState) =>
  getChatsSortedLength_APIS(state) + getLists(state).unreadable;

const stampOf = ({ messages, timestamp }: ChatItem) => messages[0]?.timestamp || timestamp || 0;

/** The bot's chat first, then by the server's stamps, which grow towards the past. */
export const getChatsSorted_APIS = createSelector([getTabChats], (chats) =>
  [...chats].sort((a, b) => Number(isBot(b)) - Number(isBot(a)) || stampOf(a) - stampOf(b)),
);

/** A page of chats has come, so there is a list to keep fresh. */
export const hasChatsList = (state: RootState) => state.chats.apisClient.chatsListFetchStatus.isSuccessful;

/** More has been written than the list shows, as long as nobody listens. */
export const isChatsListBehind = (state: RootState) => {
  const { counts, listedUnread } = getLists(state);
  return listedUnread !== undefined && listedUnread !== counts.all;
};

/** The chats that the user is in. */
export const getOpenChats = (state: RootState) =>
  [...getLists(state).items.values()].filter(({ isOnline }) => isOnline);

export const getChatItem_APIS = (state: RootState, chatId: ChatID, archived = false): ChatItem | undefined =>
  getLists(state)[archived ? 'archives' : 'items'].get(String(chatId));

export const getChatDispute_APIS = (state: RootState, chatId: ChatID) =>
  getChatItem_APIS(state, chatId)?.dispute ?? null;

export const getChatItemMessages_APIS = (state: RootState, chatId: ChatID, archived = false): ChatMessage[] =>
  getChatItem_APIS(state, chatId, archived)?.messages ?? NO_MESSAGES;

export const getChatItemLastMessage_APIS = (
  state: RootState,
  chatId: ChatID,
  archived = false,
): ChatMessage | undefined => getChatItemMessages_APIS(state, chatId, archived)[0];

export const getChatItemFirstMessage_APIS = (
  state: RootState,
  chatId: ChatID,
  archived = false,
): ChatMessage | null => getChatItemMessages_APIS(state, chatId, archived).at(-1) ?? null;

const getEarlier = (state: RootState) => state.chats.apisClient.archivedMessages;

const getNothingEarlier = createSelector(
  [(state: RootState) => getEarlier(state).perPage],
  (perPage): ArchivedMessages => ({ perPage, isFull: false, items: NO_MESSAGES, pages: 0, chatID: '' }),
);

/** The earlier messages loaded last; with a chat's id, only when they are that chat's. */
export const getChatArchiveInfo_APIS = (state: RootState, chatId?: ChatID): ArchivedMessages =>
  chatId === undefined || getEarlier(state).chatID === String(chatId)
    ? getEarlier(state)
    : getNothingEarlier(state);

export const getChatArchiveMessages_APIS = (state: RootState, chatId?: ChatID): ChatMessage[] =>
  getChatArchiveInfo_APIS(state, chatId).items;

export const getChatWholeMessages_APIS = createSelector(
  [
    getChatItemMessages_APIS,
    (state: RootState, chatId: ChatID, _archived?: boolean) => getChatArchiveMessages_APIS(state, chatId),
  ],
  (messages, earlier) => {
    if (earlier.length === 0) return messages;
    // A chat that was opened again keeps messages that the server counts among the earlier ones by now.
    const ids = new Set(messages.map(({ message_id: id }) => id));
    return [...messages, ...earlier.filter(({ message_id: id }) => !ids.has(id))];
  },
);

export const getChatsUnreadCount_APIS = (state: RootState) => getLists(state).counts;
export const hasChatsUnread_APIS = (state: RootState) => getLists(state).counts.all > 0;

export const isChatsListFetching_APIS = (state: RootState) =>
  state.chats.apisClient.chatsListFetchStatus.isFetching;
/** The chats are still those of another search. */
export const isChatsListOutdated = (state: RootState) => getLists(state).answered !== getLists(state).search;
/** What the tab and the search of the moment ask for is on its way. */
export const isChatsListComing = (state: RootState) =>
  isChatsListFetching_APIS(state) || getLists(state).isDue;
/** The last page that was asked for didn't come. */
export const hasChatsListFailed = (state: RootState) =>
  state.chats.apisClient.chatsListFetchStatus.hasError && !getLists(state).isDue;
export const isChatFetching_APIS = (state: RootState) => state.chats.apisClient.chatFetchStatus.isFetching;
export const isChatOnlineStatusFetching_APIS = (state: RootState) =>
  state.chats.apisClient.chatOnlineStatusFetchStatus.isFetching;
export const isChatArchiveFetching_APIS = (state: RootState) =>
  state.chats.apisClient.archivedMessagesFetchStatus.isFetching;
export const isChatAPISMessageFetching = (state: RootState) =>
  state.chats.apisClient.messageFetchStatus.isFetching;
export const isChatAPISImageFetching = (state: RootState) =>
  state.chats.apisClient.imageFetchStatus.isFetching;

export const isArchiveChatExtracting = (state: RootState) => state.chats.archive.isExtracting;
export const isArchiveActionFetching = (state: RootState) =>
  state.chats.archive.isArchiveActionFetching.isLoading;
export const getArchiveChatExtractingErrorMsg = (state: RootState) => state.chats.archive.archiveFetchStatus;

export const getChatBotID = (state: RootState) => state.chats.bot.id;
export const getChatHelpID = (state: RootState) => state.chats.support.id;

export const isChatsTicketEnabled = (state: RootState) => state.chats.ticket.isEnabled;
export const getTicketData = (state: RootState) => state.chats.ticket.data;
export const getTicketManagers = (state: RootState) => state.chats.ticket.supportManagers;

export const isChatImageUploading = (state: RootState) => state.chats.photoUploadStatus.isFetching;
export const isChatReportFetching = (state: RootState) => state.chats.report.isFetching;
