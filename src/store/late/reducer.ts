import { LATE_HIDE } from '@/core/store/actionTypes';
import { kept, ofUser } from '@/core/store/slice';
import { createHiddenOrdersReducer } from '@/store/createHiddenOrdersReducer';

/** The orders whose lateness notice was put away. */
const reducer = createHiddenOrdersReducer(LATE_HIDE);

export const late = kept(ofUser(reducer));
