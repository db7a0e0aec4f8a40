import type { RootState } from '@/store/types';

export const getInvoicingUpdateStatus = (state: RootState) => state.invoicing.updateStatus.isFetching;
