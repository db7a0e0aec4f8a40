import type { RootState } from '@/store/types';

export type FaqKind = 'chat' | 'orders' | 'articles';

export const getFaqItemsList = <Kind extends FaqKind>(state: RootState, kind: Kind): RootState['faq'][Kind] =>
  state.faq[kind];
export const isFaqListFound = (state: RootState) => state.faq.isFound;
export const getFaqSingleItem = (state: RootState) => state.faq.singleFaqItem;
