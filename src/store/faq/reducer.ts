import { combineReducers } from '@/core/store/combineReducers';
import { createReducer, on, take } from '@/core/store/reducerToolkit';
import { list } from '@/core/answers/readers';
import { ofBranch } from '@/core/store/slice';
import {
  faqOrderEntry,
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

const reducer = combineReducers({
  orders: createReducer<FaqOrderEntry[]>(
    [],
    take(orderDetails, ({ faq }) => list(faqOrderEntry)(faq)),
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
  /** The help item that was opened last. */
  singleFaqItem: createReducer<FaqItem | null>(
    null,
    on(helpItem, (_state, item) => item),
  ),
  articles: createReducer<FaqArticle[]>(
    [],
    take(SESSIONS, ({ articles }) => articles),
  ),
});

export const faq = ofBranch(reducer);
