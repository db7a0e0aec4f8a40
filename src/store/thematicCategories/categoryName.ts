import { defineChange } from '@/store/changes/defineChange';
import {
  createThematicCategories,
  fetchThematicCategories,
  updateThematicCategories,
} from '@/store/thematicCategories/thematicCategoriesActions';
import type { ShopThematicCategory } from '@/store/thematicCategories/thematicCategoriesRequests';

interface Named {
  name: string;
  /** A category that is being added has none. */
  id?: number;
}

/** The name of a new category, or another one for an old. Customers would see one that was added twice. */
export const categoryName = defineChange({
  name: 'category',
  send: ({ name, id }: Named) =>
    id === undefined ? createThematicCategories(name) : updateThematicCategories(name, id),
  mark: (named): Named => named,
  about: ({ id = '' }) => id,
  read: fetchThematicCategories,
  note: (before: ShopThematicCategory[]) => before.map(({ id }) => id),
  find: (categories, { name, id }, before) =>
    categories.some(
      (held) => held.name === name.trim() && (id === undefined ? !before.includes(held.id) : held.id === id),
    ),
});
