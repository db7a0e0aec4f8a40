import type { RootState } from '@/store/types';

export const shouldShowAppRateModal = (state: RootState) => state.rateModal.shouldShow;
