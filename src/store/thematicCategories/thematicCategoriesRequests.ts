import {
  THEMATIC_CATEGORIES_CREATE,
  THEMATIC_CATEGORIES_FETCH,
  THEMATIC_CATEGORIES_REMOVE,
  THEMATIC_CATEGORIES_UPDATE,
} from '@/core/store/actionTypes';
import { integer, list, needed, or, record, text, yes, type Content } from '@/core/answers/readers';
import { defineRequest, hasContent } from '@/core/request/defineRequest';
import { fulfilled } from '@/core/store/reducerToolkit';

const category = record({ id: needed(integer), name: or(text, '') });
export type ShopThematicCategory = Content<typeof category>;

const answer = list(category);

export const creation = defineRequest(THEMATIC_CATEGORIES_CREATE, yes(answer));
export const renaming = defineRequest(THEMATIC_CATEGORIES_UPDATE, yes(answer));
export const removal = defineRequest(THEMATIC_CATEGORIES_REMOVE, yes(answer));

/** Each is answered with the whole list. */
export const CHANGES = [creation, renaming, removal];

export const categories = defineRequest(THEMATIC_CATEGORIES_FETCH, answer, {
  until: CHANGES.map(({ type }) => fulfilled(type)),
  isWhole: hasContent,
});
