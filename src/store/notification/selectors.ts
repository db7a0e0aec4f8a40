import type { RootState } from '@/store/types';

export const getFirebaseToken = (state: RootState) => state.notification.token;
