import { combineReducers } from '@/core/store/combineReducers';
import { createReducer, createSubmitReducer, take } from '@/core/store/reducerToolkit';
import { invoice } from '@/store/invoicing/invoiceRequests';

/** The surcharge invoice that was created last. */
export const invoicing = combineReducers({
  updateStatus: createSubmitReducer(invoice),
  newInvoiceID: createReducer<string | number>(
    '',
    take(invoice, ({ id }) => id),
  ),
});
