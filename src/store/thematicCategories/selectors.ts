import type { RootState } from '@/store/types';

export const getThematicCategoriesItems = (state: RootState) => state.thematicCategories.items;
export const isThematicCategoriesFetching = (state: RootState) =>
  state.thematicCategories.fetchStatus.isLoading;
export const isThematicCategoriesUpdating = (state: RootState) =>
  state.thematicCategories.updateStatus.isFetching;
