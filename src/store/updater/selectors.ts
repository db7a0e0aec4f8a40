import type { RootState } from '@/store/types';

export const updater = (state: RootState) => state.updater;
