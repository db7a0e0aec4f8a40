import type { RootState } from '@/store/types';

export const getSmsConfirmationStatus = (state: RootState) => state.smsConfirmation.status;
export const getSmsSubmitStatus = (state: RootState) => state.smsConfirmation.updateStatus;
export const getSmsErrorMsg = (state: RootState) => state.smsConfirmation.errorMsg;
