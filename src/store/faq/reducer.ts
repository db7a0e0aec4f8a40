import { combineReducers } from 'redux';

import {
  FAQ_FETCH_ALL_TO_CHAT,
  FAQ_FETCH_SINGLE_ITEM,
  FAQ_SEARCH_IN_CHAT,
  ORDERS_FETCH_ONE,
} from '@/core/store/actionTypes';
import { createExtractor, createReducer, createSubmitReducer, fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { AppAction } from '@/core/store/types';
import { SESSION_TYPES } from '@/store/sessionTypes';

/** A section of the help centre with its questions. */
export interface FaqSection {
  id: number;
  header: string;
  questions: { id: number; question: string }[];
}

/** A question about the open order, with its answer. */
export interface FaqOrderEntry {
  id: number;
  title: string;
  text: string;
}

export interface FaqArticle {
  id: number;
  title: string;
}

/** The help item that was opened; empty before. */
export interface FaqItem {
  id?: number;
  question?: string;
  answer?: string;
}

const takeWhole = <S>(state: S, action: AppAction): S => getResult<S>(action) ?? state;

export const faq = combineReducers({
  fetchStatus: createSubmitReducer([FAQ_FETCH_ALL_TO_CHAT, FAQ_FETCH_SINGLE_ITEM]),
  orders: createReducer<FaqOrderEntry[]>([], { [fulfilled(ORDERS_FETCH_ONE)]: createExtractor(['faq']) }),
  chat: createReducer<FaqSection[]>(
    [],
    fulfilled<FaqSection[]>([FAQ_FETCH_ALL_TO_CHAT, FAQ_SEARCH_IN_CHAT], takeWhole),
  ),
  singleFaqItem: createReducer<FaqItem>({}, fulfilled<FaqItem>([FAQ_FETCH_SINGLE_ITEM], takeWhole)),
  articles: createReducer<FaqArticle[]>([], fulfilled(SESSION_TYPES, createExtractor(['articles']))),
});
