import type { RootState } from '@/store/types';

export const getCentrifugeWsURL = (state: RootState) => state.centrifuge.wsURL;
export const getCentrifugeStatus = (state: RootState) => state.centrifuge.status;
