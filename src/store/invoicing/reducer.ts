import { combineReducers } from 'redux';

import { INVOICING_ADD_NEW } from '@/core/store/actionTypes';
import { createExtractor, createReducer, createSubmitReducer, fulfilled } from '@/core/store/reducerToolkit';

/** The surcharge invoice that was created last. */
export const invoicing = combineReducers({
  updateStatus: createSubmitReducer(INVOICING_ADD_NEW),
  newInvoiceID: createReducer<string | number>('', {
    [fulfilled(INVOICING_ADD_NEW)]: createExtractor(['id']),
  }),
});
