import type { RootState } from '@/store/types';

export const getAuthID = (state: RootState) => state.auth.id;
export const getAuthToken = (state: RootState) => state.auth.token;
export const isAuthReady = (state: RootState) => state.auth.isReady;
export const isAuthLoggedIn = (state: RootState) => state.auth.isLoggedIn;
export const isAuthLoggedOut = (state: RootState) => state.auth.isLoggedOut;
export const isAuthFetching = (state: RootState) => state.auth.isFetching;
export const shouldAuthBeRequested = (state: RootState) => !state.auth.isLoggedIn && !state.auth.isFetching;
export const shouldShowInitialBanner = (state: RootState) => !state.auth.isInitialBannerViewed;
export const getAuthErrorMsg = (state: RootState) => state.auth.errorMsg;
