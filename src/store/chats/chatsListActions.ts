import { CHATS_APIS_CHANGE_TAB, CHATS_APIS_SEARCH_INPUT } from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import { didSucceed } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import type { Outcome } from '@/core/store/types';
import { timers } from '@/core/time/timers';
import {
  chatsPage,
  chatsRenewal,
  unreadCounts,
  type ChatsListQuery,
  type ChatsListType,
  type ChatsPage,
  type UnreadCounts,
} from '@/store/chats/chatRequests';
import {
  countChatsSent,
  getChatBotID,
  getChatsActiveTab,
  getChatsSearchInput,
  hasChatsList,
} from '@/store/chats/selectors';
import { isUserCourier } from '@/store/role/selectors';
import { getShopID } from '@/store/shop/selectors';
import type { AppThunk, RootState } from '@/store/types';

/** The timer that asks for the unread counts until the first list has brought them. */
export const UNREAD_TIMER = 'checkUnread';

const LIST_TYPES: ChatsListType[] = ['all', 'client', 'dispute', 'archive'];
const PAGE_SIZE = 15;
const PAUSE = 500;

const describePage = (state: RootState, page: number): ChatsListQuery => {
  const search = getChatsSearchInput(state);
  return {
    type: LIST_TYPES[getChatsActiveTab(state)],
    page,
    limit: PAGE_SIZE,
    ...(search && { query: search }),
  };
};

const toRequest = (query: ChatsListQuery) => ({
  endpoint: `chat/list/?${encodeForm({ ...query })}`,
  method: 'get',
  useAPIS: true,
});

/** Asks for the next page of the active tab, or for the first one again. */
export const CHATS_APIS_fetchChatsList =
  (refresh = false): AppThunk<Promise<Outcome<ChatsPage> | undefined>> =>
  async (dispatch, getState) => {
    const state = getState();
    if (isUserCourier(state)) return undefined;
    const next = Math.floor(countChatsSent(state) / PAGE_SIZE) + 1;
    const query = describePage(state, refresh ? 1 : next);
    const outcome = await dispatch(chatsPage(toRequest(query), { ...query, chatBotID: getChatBotID(state) }));
    if (query.type === 'all' && didSucceed(outcome)) timers.clear(UNREAD_TIMER);
    return outcome;
  };

/** Brings the newest chats of a list that is held into it, without taking the further pages away. */
export const renewChatsList =
  (): AppThunk<Promise<Outcome<ChatsPage> | undefined>> => async (dispatch, getState) => {
    const state = getState();
    if (!hasChatsList(state)) return undefined;
    const query = describePage(state, 1);
    return dispatch(chatsRenewal({ ...toRequest(query), isBackground: true }, query));
  };

export const CHATS_APIS_fetchUnreadCounts =
  (): AppThunk<Promise<Outcome<Partial<UnreadCounts>> | undefined>> => async (dispatch, getState) => {
    if (!getShopID(getState())) {
      timers.clear(UNREAD_TIMER);
      return undefined;
    }
    return dispatch(
      unreadCounts({
        endpoint: 'chat/newMessagesCount/',
        method: 'get',
        useAPIS: true,
        isBackground: true,
      }),
    );
  };

const refreshSoon =
  (timer: string): AppThunk =>
  (dispatch) =>
    timers.startTimeout(timer, PAUSE, () =>
      // The list shows by its state what has become of it.
      dispatch(insist(CHATS_APIS_fetchChatsList(true))).catch(() => undefined),
    );

export const CHATS_APIS_changeTab =
  (tab: number): AppThunk =>
  (dispatch) => {
    dispatch({ type: CHATS_APIS_CHANGE_TAB, payload: { tab } });
    dispatch(refreshSoon('chatsTab'));
  };

/** Chats are searched by the digits of their orders' numbers. */
export const onSearchInput =
  (text: string): AppThunk =>
  (dispatch) => {
    dispatch({ type: CHATS_APIS_SEARCH_INPUT, payload: { input: text.replace(/\D/g, '') } });
    dispatch(refreshSoon('chatsSearch'));
  };
