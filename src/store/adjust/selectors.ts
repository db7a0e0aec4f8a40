import type { RootState } from '@/store/types';

export const getAdjustInfo = (state: RootState) => state.adjust.info;
export const getADID = (state: RootState) => state.adjust.info.adid;
export const getIDFA = (state: RootState) => state.adjust.info.idfa;
export const getGoogleADID = (state: RootState) => state.adjust.info.googleAdid;
export const getAdjustCluster = (state: RootState) => state.adjust.info.cluster;
export const getAdjustFetchStatus = (state: RootState) => state.adjust.updateStatus.isFetching;
