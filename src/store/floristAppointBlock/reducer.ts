import { FLORIST_APPOINT_BLOCK_HIDE } from '@/core/store/actionTypes';
import { kept, ofUser } from '@/core/store/slice';
import { createHiddenOrdersReducer } from '@/store/createHiddenOrdersReducer';

/** The orders whose offer to name a florist was put away. */
const reducer = createHiddenOrdersReducer(FLORIST_APPOINT_BLOCK_HIDE);

export const floristAppointBlock = kept(ofUser(reducer));
