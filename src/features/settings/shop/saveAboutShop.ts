import { didSucceed } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import type { Outcome } from '@/core/store/types';
import type { Photo } from '@/platform/photos';
import { getShopEmailRef, getShopName, getShopNameEn, getShopPhone } from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import type { AppThunk } from '@/store/types';

import type { AboutShop } from './findErrors';

/** The fields are sent together: what wasn't changed here goes out as a colleague may have left it meanwhile. */
export const saveAboutShop =
  (changed: Partial<AboutShop>, photo?: Photo): AppThunk<Promise<Outcome | undefined>> =>
  async (dispatch, getState) => {
    const latest = await dispatch(insist(shopActions.fetch()));
    // Whoever has left meanwhile sends nothing to another shop.
    if (!didSucceed(latest) || latest?.isOutdated) return latest;
    const state = getState();
    const fields = {
      name: changed.name ?? getShopName(state),
      name_en: changed.nameEN ?? getShopNameEn(state),
      email: changed.email ?? getShopEmailRef(state),
      phone: changed.phone ?? getShopPhone(state),
    };
    return dispatch(shopActions.updateShopInfoAboutData(fields, photo));
  };
