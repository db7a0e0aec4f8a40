import type { RootState } from '@/store/types';

export const canUserSkipStatuses = (state: RootState) => state.userNew.canSkipStatuses;
export const getUserName = (state: RootState) => state.userNew.name;
export const getUserPhoto = (state: RootState) => state.userNew.photo;
export const getUserStatus = (state: RootState) => state.userNew.status;
export const getUserCurrency = (state: RootState) => state.userNew.currency;
export const getUserRemoveInfo = (state: RootState) => state.userNew.removeUser;
export const isUserRemoveFetching = (state: RootState) => state.userNew.removeUserStatus.isFetching;
