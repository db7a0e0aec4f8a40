import { NavigationService } from '@/core/navigation/NavigationService';
import { attribution } from '@/platform/attribution';
import { getAdjustCluster } from '@/store/adjust/selectors';
import { EVENTS } from '@/store/attributionEvents';
import { getAuthID } from '@/store/auth/selectors';
import { getShopAddressCity, getShopID } from '@/store/shop/selectors';
import type { AppThunk } from '@/store/types';

/** Begins a new product. A shop that hasn't said where it is does that first. */
export const openNewProduct = (): AppThunk => (_dispatch, getState) => {
  const state = getState();
  if (!getShopAddressCity(state)) {
    NavigationService.navigate('RegistrationMainData');
    return;
  }
  attribution.trackEvent(EVENTS.newProduct, {
    shop_id: String(getShopID(state)),
    user_id: String(getAuthID(state)),
    cluster: String(getAdjustCluster(state)),
  });
  NavigationService.navigate('NewProductGroup');
};
