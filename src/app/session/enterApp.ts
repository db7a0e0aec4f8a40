import { NavigationService } from '@/core/NavigationService';
import { initChatsClient } from '@/store/chats/chatsClientActions';
import * as financeActions from '@/store/financeNew/financeActions';
import * as productActions from '@/store/products/productActions';
import { isUserCourier, isUserFlorist } from '@/store/role/selectors';
import { getShopAddressCity, getShopModeration } from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import * as shopAddressActions from '@/store/shop/shopAddressActions';
import type { AppThunk } from '@/store/types';

/**
 * Opens the app for the user whose session was just confirmed. Nothing waits for the first requests: the screens show
 * what has arrived.
 */
export const enterApp =
  ({ isNewShop = false } = {}): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (isUserCourier(state)) return NavigationService.navigate('CourierMain');

    dispatch(initChatsClient());
    const { wasModerationFetched, isModerationFetching } = getShopModeration(state);
    // Only a shop that is still finishing its registration needs these at once.
    if (!wasModerationFetched && !isModerationFetching) {
      dispatch(shopAddressActions.fetch());
      if (getShopAddressCity(state)) dispatch(financeActions.fetchAll());
    }
    dispatch(shopActions.fetch());
    dispatch(productActions.fetchAll());

    if (isNewShop) return NavigationService.navigate('RegistrationEmailRef');
    NavigationService.navigate(isUserFlorist(state) ? 'FloristMain' : 'Main');
  };
