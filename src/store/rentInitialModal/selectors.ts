import type { RootState } from '@/store/types';

export const shouldSHowRentInitialModal = (state: RootState) => state.rentInitialModal;
