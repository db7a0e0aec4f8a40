import type { RootState } from '@/store/types';

export const getNetStatus = (state: RootState) => state.net.status;
export const getNetAction = (state: RootState) => state.net.action;
