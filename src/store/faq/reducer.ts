import { combineReducers } from '@/core/store/combineReducers';
import { createReducer, on, take } from '@/core/store/reducerToolkit';
import {
  foundSections,
  helpItem,
  sections,
  type FaqArticle,
  type FaqItem,
  type FaqOrderEntry,
  type FaqSection,
} from '@/store/faq/faqRequests';
import { orderDetails } from '@/store/ordersNew/orderRequests';
import { SESSIONS } from '@/store/sessionRequests';

export const faq = combineReducers({
  orders: createReducer<FaqOrderEntry[]>(
    [],
    on(orderDetails, (state, { faq }) => faq ?? state),
  ),
  chat: createReducer<FaqSection[]>(
    [],
    on([sections, foundSections], (_state, found) => found),
  ),
  /** The list is what a search has found. */
  isFound: createReducer<boolean>(
    false,
    on(sections, () => false),
    on(foundSections, () => true),
  ),
  singleFaqItem: createReducer<FaqItem>(
    {},
    on(helpItem, (_state, item) => item),
  ),
  articles: createReducer<FaqArticle[]>(
    [],
    take(SESSIONS, ({ articles }) => articles as FaqArticle[] | undefined),
  ),
});
