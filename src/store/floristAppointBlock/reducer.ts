import { FLORIST_APPOINT_BLOCK_HIDE } from '@/core/store/actionTypes';
import { createHiddenOrdersReducer } from '@/store/createHiddenOrdersReducer';

/** The orders whose offer to name a florist was put away. */
export const floristAppointBlock = createHiddenOrdersReducer(FLORIST_APPOINT_BLOCK_HIDE);
