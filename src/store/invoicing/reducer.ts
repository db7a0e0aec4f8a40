import { combineReducers } from '@/core/store/combineReducers';
import { createReducer, createSubmitReducer, take } from '@/core/store/reducerToolkit';
import { ofBranch } from '@/core/store/slice';
import { invoice } from '@/store/invoicing/invoiceRequests';

/** The surcharge invoice that was created last. */
const reducer = combineReducers({
  updateStatus: createSubmitReducer(invoice),
  newInvoiceID: createReducer<string | number>(
    '',
    take(invoice, ({ id }) => id),
  ),
});

export const invoicing = ofBranch(reducer);
