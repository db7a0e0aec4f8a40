import { SHOP_FETCH, VORLY_SKIP_ORDERS_BANNER } from '@/core/store/actionTypes';
import { createReducer, fulfilled, updateStateWithApiData } from '@/core/store/reducerToolkit';
import type { ShopRecord } from '@/store/shop/shopRecord';

/** The shop's link to the accounting system. */
export interface VorlyState {
  link: string;
  /** The banner of the orders list was closed, for good. */
  skipOrdersBanner: boolean;
  showBanner: boolean;
  showStatus: boolean;
  status: boolean;
}

// The restore isn't handled here, so that the stored record replaces this one whole: a closed banner stays closed.
export const vorly = createReducer<VorlyState>(
  { link: '', skipOrdersBanner: false, showBanner: false, showStatus: false, status: false },
  {
    [fulfilled(SHOP_FETCH)]: updateStateWithApiData(
      (_state, result: ShopRecord | null) =>
        result && {
          link: result.vorly?.appDeepLink || '',
          showBanner: Boolean(result.vorly?.showBannerLink),
          showStatus: Boolean(result.vorly?.showStatus),
          status: Boolean(result.vorly?.status),
        },
    ),
    [VORLY_SKIP_ORDERS_BANNER]: (state) => ({ ...state, skipOrdersBanner: true }),
  },
);
