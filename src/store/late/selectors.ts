import type { RootState } from '@/store/types';

export const isLateHidden = (state: RootState, order?: { id?: number | string } | null) =>
  state.late.includes(Number(order?.id));
