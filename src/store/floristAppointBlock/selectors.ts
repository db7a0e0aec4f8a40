import type { RootState } from '@/store/types';

export const isFloristBlockHidden = (state: RootState, order?: { id?: number | string } | null) =>
  state.floristAppointBlock.includes(Number(order?.id));
