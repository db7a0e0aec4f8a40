import { createReducer, on, onAsked, onDone, onFailed } from '@/core/store/reducerToolkit';
import { kept, ofUser } from '@/core/store/slice';
import { login } from '@/store/sessionRequests';
import { branchSwitch, shopRecord } from '@/store/shop/shopRequests';

/**
 * The branch in which the user works; 0 when the shop has none. It is known before the shop's record has come. While
 * another one is asked for it is below zero: nothing is sent then that belongs to the former one. When that fails, only
 * the marketplace knows it.
 */
const reducer = createReducer<number>(
  0,
  // A new session may begin in another branch.
  onDone(login, () => 0),
  on(shopRecord, (state, { filial }) => (state < 0 ? state : Number(filial?.active?.id) || 0)),
  onAsked(branchSwitch, (state) => 0 - Math.abs(state)),
  onFailed(branchSwitch, () => 0),
  onDone(branchSwitch, () => 0),
  on(branchSwitch, (state, { id }) => Number(id) || state),
);

export const workplace = kept(ofUser(reducer));
