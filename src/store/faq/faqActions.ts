import {
  FAQ_FETCH_ALL_TO_CHAT,
  FAQ_FETCH_SINGLE_ITEM,
  FAQ_SEARCH_IN_CHAT,
  FAQ_SEND_RATING,
} from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import type { RequestAction } from '@/core/store/types';
import type { FaqItem, FaqSection } from '@/store/faq/reducer';

export const fetchAllToChat = (): RequestAction<FaqSection[]> => ({
  type: FAQ_FETCH_ALL_TO_CHAT,
  payload: { endpoint: 'faq/index/' },
});

export const onSearchInChat = (text: string): RequestAction<FaqSection[]> => ({
  type: FAQ_SEARCH_IN_CHAT,
  payload: { endpoint: `faq/find/?${encodeForm({ q: text })}` },
});

export const fetchOneToChat = (id: number | string): RequestAction<FaqItem> => ({
  type: FAQ_FETCH_SINGLE_ITEM,
  payload: { endpoint: `faq/view/?${encodeForm({ id })}` },
});

/** 1: the item was useful, 2: it was not. */
export const sendRating = (id: number | string, value: 1 | 2): RequestAction => ({
  type: FAQ_SEND_RATING,
  payload: { endpoint: 'faq/setUseful/', data: encodeForm({ value, id }) },
});
