import { encodeForm } from '@/core/request/encodeForm';
import {
  categories,
  creation,
  removal,
  renaming,
} from '@/store/thematicCategories/thematicCategoriesRequests';
import { withNews } from '@/store/withNews';

export const fetchThematicCategories = () => categories({ endpoint: 'shopCategory/list/' });

export const createThematicCategories = (name: string) =>
  creation({ endpoint: 'shopCategory/create/', data: encodeForm({ name }) });

export const updateThematicCategories = (name: string, id: number) =>
  renaming({ endpoint: `shopCategory/update/?${encodeForm({ id })}`, data: encodeForm({ name }) });

export const removeThematicCategories = (id: number) =>
  withNews(removal({ endpoint: `shopCategory/delete/?${encodeForm({ id })}` }), fetchThematicCategories());
