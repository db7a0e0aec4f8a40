import {
  CHATS_APIS_CHANGE_TAB,
  CHATS_APIS_FETCH_CHATS_LIST,
  CHATS_APIS_FETCH_UNREAD_COUNTS,
  CHATS_APIS_SEARCH_INPUT,
} from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import { didSucceed } from '@/core/request/envelope';
import type { RequestAction } from '@/core/store/types';
import { timers } from '@/core/time/timers';
import type { ChatsListQuery, ChatsListType, UnreadCounts } from '@/store/chats/chatListsReducer';
import {
  getChatBotID,
  getChatsActiveTab,
  getChatsSearchInput,
  getChatsSortedLength_APIS,
} from '@/store/chats/selectors';
import { isUserCourier } from '@/store/role/selectors';
import { getShopID } from '@/store/shop/selectors';
import type { AppThunk } from '@/store/types';

/** The timer that asks for the unread counts until the first list has brought them. */
export const UNREAD_TIMER = 'checkUnread';

const LIST_TYPES: ChatsListType[] = ['all', 'client', 'dispute', 'archive'];
const PAGE_SIZE = 15;
const PAUSE = 500;

/** Asks for the next page of the active tab, or for the first one again. */
export const CHATS_APIS_fetchChatsList =
  (refresh = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    if (isUserCourier(state)) return;
    const search = getChatsSearchInput(state);
    const query: ChatsListQuery = {
      type: LIST_TYPES[getChatsActiveTab(state)],
      page: refresh ? 1 : Math.floor(getChatsSortedLength_APIS(state) / PAGE_SIZE) + 1,
      limit: PAGE_SIZE,
      ...(search && { query: search }),
    };
    const outcome = await dispatch({
      type: CHATS_APIS_FETCH_CHATS_LIST,
      payload: { endpoint: `chat/list/?${encodeForm({ ...query })}`, method: 'get', useAPIS: true },
      meta: { ...query, chatBotID: getChatBotID(state) },
    }).catch(() => undefined);
    if (query.type === 'all' && didSucceed(outcome)) timers.clear(UNREAD_TIMER);
  };

export const CHATS_APIS_fetchUnreadCounts = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!getShopID(getState())) {
    timers.clear(UNREAD_TIMER);
    return;
  }
  const request: RequestAction<UnreadCounts> = {
    type: CHATS_APIS_FETCH_UNREAD_COUNTS,
    payload: { endpoint: 'chat/newMessagesCount/', method: 'get', useAPIS: true },
  };
  await dispatch(request).catch(() => undefined);
};

export const CHATS_APIS_changeTab =
  (tab: number): AppThunk =>
  (dispatch) => {
    dispatch({ type: CHATS_APIS_CHANGE_TAB, payload: { tab } });
    timers.startTimeout('chatsTab', PAUSE, () => dispatch(CHATS_APIS_fetchChatsList(true)));
  };

/** Chats are searched by the digits of their orders' numbers. */
export const onSearchInput =
  (text: string): AppThunk =>
  (dispatch) => {
    dispatch({ type: CHATS_APIS_SEARCH_INPUT, payload: { input: text.replace(/\D/g, '') } });
    timers.startTimeout('chatsSearch', PAUSE, () => dispatch(CHATS_APIS_fetchChatsList(true)));
  };
