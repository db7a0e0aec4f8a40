import type { RootState } from '@/store/types';

export const getCurrentRoute = (state: RootState) => state.navigation;
