import { SHOP_MAIN_DATA_FORGET_EDITS, SHOP_MAIN_DATA_KEEP_EDITS } from '@/core/store/actionTypes';
import { createReducer, onDone } from '@/core/store/reducerToolkit';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import { mainData } from '@/store/shop/shopRequests';

export interface MainDataEdits {
  name?: string;
  hasPickup?: boolean;
  address?: GeocoderAddress;
}

const NO_EDITS: MainDataEdits = {};

/** What a new shop has said about itself and not sent yet: a phone may end the app while its owner does something else. */
export const mainDataEdits = createReducer<MainDataEdits>(
  NO_EDITS,
  onDone(mainData, () => NO_EDITS),
  {
    [SHOP_MAIN_DATA_KEEP_EDITS]: (state, { payload }) => ({ ...state, ...(payload as MainDataEdits) }),
    [SHOP_MAIN_DATA_FORGET_EDITS]: () => NO_EDITS,
  },
);
