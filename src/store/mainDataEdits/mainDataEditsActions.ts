import {
  SHOP_ADDRESS_AUTOCOMPLETE_SET_ADDRESS,
  SHOP_MAIN_DATA_FORGET_EDITS,
  SHOP_MAIN_DATA_KEEP_EDITS,
} from '@/core/store/actionTypes';
import type { MainDataEdits } from '@/store/mainDataEdits/reducer';
import { getShopAddressAutocompleteAddressFull, getShopAddressUpdateStatus } from '@/store/shop/selectors';
import type { AppThunk } from '@/store/types';

export const keep = (edits: MainDataEdits) => ({ type: SHOP_MAIN_DATA_KEEP_EDITS, payload: edits });

/** What is on its way stays until the server has taken it. */
export const forget = (): AppThunk => (dispatch, getState) => {
  if (!getShopAddressUpdateStatus(getState()).isFetching) dispatch({ type: SHOP_MAIN_DATA_FORGET_EDITS });
};

/** Chooses the address again that was chosen before the app ended. */
export const restoreAddress = (): AppThunk => (dispatch, getState) => {
  const { address } = getState().mainDataEdits;
  const chosen = getShopAddressAutocompleteAddressFull(getState());
  if (!address || Object.keys(chosen).length) return;
  dispatch({ type: SHOP_ADDRESS_AUTOCOMPLETE_SET_ADDRESS, payload: { address } });
};
