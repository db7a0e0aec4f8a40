import type { RootState } from '@/store/types';

export const getOpalProgramData = (state: RootState) => state.opalProgram.details;
export const isOpalProgramFetching = (state: RootState) => state.opalProgram.fetchStatus.isLoading;
