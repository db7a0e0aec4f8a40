import {
  FAQ_FETCH_ALL_TO_CHAT,
  FAQ_FETCH_SINGLE_ITEM,
  FAQ_SEARCH_IN_CHAT,
  FAQ_SEND_RATING,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import { fulfilled } from '@/core/store/reducerToolkit';

/** A section of the help centre with its questions. */
export interface FaqSection {
  id: number;
  header: string;
  questions: { id: number; question: string }[];
}

/** A question about the open order, with its answer. It comes with the order. */
export interface FaqOrderEntry {
  id: number;
  title: string;
  text: string;
}

/** The help item that was opened; empty before. */
export interface FaqItem {
  id?: number;
  question?: string;
  answer?: string;
}

// The whole help and what a search finds fill the same list: what was asked for later stays.
export const sections = defineRequest<FaqSection[]>(FAQ_FETCH_ALL_TO_CHAT, {
  about: 'help',
  until: [fulfilled(FAQ_SEARCH_IN_CHAT)],
});
export const foundSections = defineRequest<FaqSection[]>(FAQ_SEARCH_IN_CHAT, {
  about: 'search in the help',
  until: [fulfilled(FAQ_FETCH_ALL_TO_CHAT)],
});
export const helpItem = defineRequest<FaqItem>(FAQ_FETCH_SINGLE_ITEM, { about: 'help item' });
export const helpRating = defineRequest(FAQ_SEND_RATING);
