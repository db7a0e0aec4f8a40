import type { RootState } from '@/store/types';

export const isVorlyBannerVisible = (state: RootState) => state.vorly.showBanner;
export const isVorlyOrdersBannerHidden = (state: RootState) => Boolean(state.vorly.skipOrdersBanner);
export const getVorlyLink = (state: RootState) => state.vorly.link;
export const getVorlyStatus = (state: RootState) => state.vorly.status;
export const isVorlyStatusVisible = (state: RootState) => state.vorly.showStatus;
