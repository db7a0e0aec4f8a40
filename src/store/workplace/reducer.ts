import { createReducer, on, take } from '@/core/store/reducerToolkit';
import { kept, ofUser } from '@/core/store/slice';
import { branchSwitch, shopRecord } from '@/store/shop/shopRequests';

/** The branch in which the user works; 0 when the shop has none. It is known before the shop's record has come. */
const reducer = createReducer<number>(
  0,
  take(shopRecord, ({ filial }) => Number(filial?.active?.id) || 0),
  on(branchSwitch, (state, { id }) => Number(id) || state),
);

export const workplace = kept(ofUser(reducer));
