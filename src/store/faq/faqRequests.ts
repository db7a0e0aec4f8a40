import {
  FAQ_FETCH_ALL_TO_CHAT,
  FAQ_FETCH_SINGLE_ITEM,
  FAQ_SEARCH_IN_CHAT,
  FAQ_SEND_RATING,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';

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

/** An article that comes with the session. */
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

/** The whole help and what a search finds fill the same list: what was asked for last stays. */
const forList = {
  about: 'help',
  isWhole: (list: FaqSection[]) =>
    Array.isArray(list) && list.every(({ questions }) => Array.isArray(questions)),
};
export const sections = defineRequest<FaqSection[]>(FAQ_FETCH_ALL_TO_CHAT, forList);
export const foundSections = defineRequest<FaqSection[]>(FAQ_SEARCH_IN_CHAT, forList);
export const helpItem = defineRequest<FaqItem>(FAQ_FETCH_SINGLE_ITEM, {
  about: 'help item',
  isWhole: ({ id }) => Boolean(id),
});
export const helpRating = defineRequest(FAQ_SEND_RATING);
