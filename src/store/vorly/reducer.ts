import { VORLY_SKIP_ORDERS_BANNER } from '@/core/store/actionTypes';
import { createReducer, on } from '@/core/store/reducerToolkit';
import { kept, ofUser } from '@/core/store/slice';
import { shopRecord } from '@/store/shop/shopRequests';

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
const reducer = createReducer<VorlyState>(
  { link: '', skipOrdersBanner: false, showBanner: false, showStatus: false, status: false },
  on(shopRecord, (state, { vorly: link }) => ({
    ...state,
    link: link?.appDeepLink || '',
    showBanner: Boolean(link?.showBannerLink),
    showStatus: Boolean(link?.showStatus),
    status: Boolean(link?.status),
  })),
  { [VORLY_SKIP_ORDERS_BANNER]: (state) => ({ ...state, skipOrdersBanner: true }) },
);

export const vorly = kept(ofUser(reducer));
