import { createSelector } from 'reselect';

import { isDeepEqual } from '@/core/store/isDeepEqual';
import type { Id, ProductDraft } from '@/store/products/types';
import type { RootState } from '@/store/types';
import type { Touched } from '@/store/unfinished/reducer';
import { getSubjects } from '@/store/unfinished/unfinishedWork';

/**
 * Items that were begun or changed and not saved are unfinished work: `item/501` holds the changes of an item,
 * `item/new/1700000000000` a new one.
 */
const ITEMS = 'item/';
const NEW_ITEMS = 'item/new/';

/** The subject of the work on an item. */
export const nameWork = (id: Id, isNew: boolean) => `${isNew ? NEW_ITEMS : ITEMS}${id}`;

/** What was typed, by field. */
export const readTyped = (touched: Touched): Record<string, unknown> =>
  Object.fromEntries(Object.entries(touched).map(([name, { now }]) => [name, now]));

const toDraft = (work: string, touched: Touched): ProductDraft => {
  const isReal = !work.startsWith(NEW_ITEMS);
  return {
    ...(readTyped(touched) as Partial<ProductDraft> as ProductDraft),
    id: Number(work.slice((isReal ? ITEMS : NEW_ITEMS).length)),
    catalog_availability: { available: false },
    statistics: {},
    isTemporary: true,
    isReal,
  };
};

/** In the order in which they were begun. */
export const getDrafts = createSelector(
  getSubjects,
  (subjects) =>
    Object.entries(subjects)
      .filter(([work]) => work.startsWith(ITEMS))
      .map(([work, touched]) => toDraft(work, touched)),
  // Work on anything else changes nothing here.
  { memoizeOptions: { resultEqualityCheck: isDeepEqual } },
);

/** The drafts that are being sent, or their videos: they aren't listed meanwhile. */
export const getSentWork = createSelector(
  (state: RootState) => state.changes,
  (changes) => Object.values(changes).map(({ mark }) => (mark as { work?: string } | null)?.work),
);
