import { appStart } from '@/core/start/appStart';
import { NavigationService } from '@/core/navigation/NavigationService';
import { askUntilAnswered } from '@/store/askUntilAnswered';
import { isAuthLoggedIn } from '@/store/auth/selectors';
import { initChatsClient } from '@/store/chats/chatsClientActions';
import * as financeActions from '@/store/financeNew/financeActions';
import { fetchAhead } from '@/store/ordersNew/listPages';
import * as productActions from '@/store/products/productActions';
import { isProductsListAsked } from '@/store/products/selectors';
import { isUserCourier, isUserFlorist } from '@/store/role/selectors';
import { getShopAddressCity, getShopModeration } from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import * as shopAddressActions from '@/store/shop/shopAddressActions';
import type { AppThunk, RootState } from '@/store/types';

/** Orders that don't come must not hold up everything else. */
const LONGEST_WAIT = 5000;

const fetchShop = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  if (!isAuthLoggedIn(state)) return;
  dispatch(initChatsClient());
  const { wasModerationFetched, isModerationFetching } = getShopModeration(state);
  // Only a shop that is still finishing its registration needs these at once.
  if (!wasModerationFetched && !isModerationFetching) {
    dispatch(shopAddressActions.fetch());
    if (getShopAddressCity(state)) dispatch(financeActions.fetchAll());
  }
  // It tells in which branch the user works.
  void dispatch(askUntilAnswered('shop', shopActions.fetch()));
  // On a slow connection the user may be searching the items already.
  if (!isProductsListAsked(state)) dispatch(productActions.fetchAll()).catch(() => undefined);
};

/** Where the user who is logged in begins: at their tabs, or at the first step of a shop that they have just opened. */
export function getHome(state: RootState, isNewShop = false) {
  if (isUserCourier(state)) return 'CourierMain';
  if (isNewShop) return 'RegistrationEmailRef';
  return isUserFlorist(state) ? 'FloristMain' : 'Main';
}

/** What there is to do for a user who has come home. */
export const serveHome = (): AppThunk => (dispatch, getState) => {
  setTimeout(appStart.end, LONGEST_WAIT);
  // The orders come first: on a poor connection each further request would slow them down.
  if (!isUserCourier(getState())) appStart.after(() => dispatch(fetchShop()));
};

/**
 * Opens the app for the user whose session was just confirmed. Nothing waits for the first requests: the screens show
 * what has arrived.
 */
export const enterApp =
  ({ isNewShop = false } = {}): AppThunk =>
  (dispatch, getState) => {
    if (!isNewShop) void dispatch(fetchAhead());
    NavigationService.navigate(getHome(getState(), isNewShop));
    dispatch(serveHome());
  };
