import { PRODUCTS_RENT_HIDE_MODAL, REHYDRATE } from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';
import { kept, ofPhone } from '@/core/store/slice';

/** The introduction to renting is still to be shown. */
const reducer = createReducer<boolean>(true, {
  [REHYDRATE]: (state, { payload }) => {
    const stored = (payload as { rentInitialModal?: unknown } | undefined)?.rentInitialModal;
    return stored === undefined ? state : Boolean(stored);
  },
  [PRODUCTS_RENT_HIDE_MODAL]: () => false,
});

export const rentInitialModal = kept(ofPhone(reducer));
