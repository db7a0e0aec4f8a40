import { LATE_HIDE } from '@/core/store/actionTypes';
import { createHiddenOrdersReducer } from '@/store/createHiddenOrdersReducer';

/** The orders whose lateness notice was put away. */
export const late = createHiddenOrdersReducer(LATE_HIDE);
