import {
  THEMATIC_CATEGORIES_CREATE,
  THEMATIC_CATEGORIES_FETCH,
  THEMATIC_CATEGORIES_REMOVE,
  THEMATIC_CATEGORIES_UPDATE,
} from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import type { RequestAction } from '@/core/store/types';
import type { ShopThematicCategory } from '@/store/thematicCategories/reducer';

type Categories = ShopThematicCategory[];

export const fetchThematicCategories = (): RequestAction<Categories> => ({
  type: THEMATIC_CATEGORIES_FETCH,
  payload: { endpoint: 'shopCategory/list/' },
});

export const createThematicCategories = (name: string): RequestAction<Categories> => ({
  type: THEMATIC_CATEGORIES_CREATE,
  payload: { endpoint: 'shopCategory/create/', data: encodeForm({ name }) },
});

export const updateThematicCategories = (name: string, id: number): RequestAction<Categories> => ({
  type: THEMATIC_CATEGORIES_UPDATE,
  payload: { endpoint: `shopCategory/update/?${encodeForm({ id })}`, data: encodeForm({ name }) },
});

export const removeThematicCategories = (id: number): RequestAction<Categories> => ({
  type: THEMATIC_CATEGORIES_REMOVE,
  payload: { endpoint: `shopCategory/delete/?${encodeForm({ id })}` },
});
