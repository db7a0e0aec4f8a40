import {
  THEMATIC_CATEGORIES_CREATE,
  THEMATIC_CATEGORIES_FETCH,
  THEMATIC_CATEGORIES_REMOVE,
  THEMATIC_CATEGORIES_UPDATE,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import { fulfilled } from '@/core/store/reducerToolkit';

export interface ShopThematicCategory {
  id: number;
  name: string;
}

type Categories = ShopThematicCategory[];

export const creation = defineRequest<Categories>(THEMATIC_CATEGORIES_CREATE);
export const renaming = defineRequest<Categories>(THEMATIC_CATEGORIES_UPDATE);
export const removal = defineRequest<Categories>(THEMATIC_CATEGORIES_REMOVE);

/** Each is answered with the whole list. */
export const CHANGES = [creation, renaming, removal];

export const categories = defineRequest<Categories>(THEMATIC_CATEGORIES_FETCH, {
  until: CHANGES.map(({ type }) => fulfilled(type)),
});
