import { anything, id, integer, list, needed, or, record, text, type Content } from '@/core/answers/readers';
import {
  FAQ_FETCH_ALL_TO_CHAT,
  FAQ_FETCH_SINGLE_ITEM,
  FAQ_SEARCH_IN_CHAT,
  FAQ_SEND_RATING,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';

/** A section of the help centre with its questions. */
const faqSection = record({
  id: needed(integer),
  header: or(text, ''),
  questions: or(list(record({ id: needed(integer), question: or(text, '') })), []),
});
export type FaqSection = Content<typeof faqSection>;

/** A question about the open order, with its answer. It comes with the order. */
export const faqOrderEntry = record({ id: needed(integer), title: or(text, ''), text: or(text, '') });
export type FaqOrderEntry = Content<typeof faqOrderEntry>;

/** An article that comes with the session. */
export const faqArticle = record({ id: needed(integer), title: or(text, '') });
export type FaqArticle = Content<typeof faqArticle>;

const faqItem = record({ id: needed(id), question: text, answer: text });
export type FaqItem = Content<typeof faqItem>;

/** The whole help and what a search finds fill the same list: what was asked for last stays. */
const forList = { about: 'help', isWhole: Boolean };
export const sections = defineRequest(FAQ_FETCH_ALL_TO_CHAT, list(faqSection), forList);
export const foundSections = defineRequest(FAQ_SEARCH_IN_CHAT, list(faqSection), forList);
export const helpItem = defineRequest(FAQ_FETCH_SINGLE_ITEM, faqItem, {
  about: 'help item',
  isWhole: Boolean,
});
export const helpRating = defineRequest(FAQ_SEND_RATING, anything);
