import { defineChange } from '@/store/changes/defineChange';
import { getThematicCategoriesItems } from '@/store/thematicCategories/selectors';
import {
  fetchThematicCategories,
  removeThematicCategories,
} from '@/store/thematicCategories/thematicCategoriesActions';
import type { ShopThematicCategory } from '@/store/thematicCategories/thematicCategoriesRequests';

const findIn = (categories: ShopThematicCategory[], id: number) => ({
  isThere: categories.some((category) => category.id === id),
});

export const categoryRemoval = defineChange({
  name: 'category removal',
  about: (id) => id,
  read: fetchThematicCategories,
  record: findIn,
  held: (state, id) => findIn(getThematicCategoriesItems(state), id),
  wish: (_id: number) => ({ isThere: false }),
  send: (id) => removeThematicCategories(id),
});
