import { combineReducers } from 'redux';

import {
  SHOP_ABOUT_INFO_DATA_UPDATE,
  SHOP_CLOSED_STATUS_HIDE,
  SHOP_CLOSED_STATUS_SAVE,
  SHOP_DELIVERY_ZONE_UPDATE,
  SHOP_EMAIL_UPDATE,
  SHOP_FETCH,
  SHOP_FILIAL_SWITCH,
  SHOP_MAIN_DATA_UPDATE,
  SHOP_NAME_UPDATE,
  SHOP_PHONE_AND_NAME_UPDATE,
} from '@/core/store/actionTypes';
import {
  createReducer,
  createSubmitReducer,
  fulfilled,
  updateMultipleFulfilled,
  updateStateWithApiData,
} from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import { KNOWN_USER_TYPES, SESSION_TYPES, type Flag, type SessionShop } from '@/store/sessionTypes';
import { address } from '@/store/shop/addressReducer';
import { banners, offertaLink, privacyLink } from '@/store/shop/linkReducers';
import { moderation, newReg } from '@/store/shop/registrationReducers';
import type { Branch, Branches, JobsOffer, MainData, ShopRecord } from '@/store/shop/shopRecord';
import { take, takeFilled, takeNumber, takeSent } from '@/store/take';

type ShopAnswer = { shop?: Partial<SessionShop> } | null;

interface Ban {
  /** The marketplace has closed the shop. */
  ban: boolean;
  /** The shop has closed itself. */
  selfBan: boolean;
  /** The shop may open itself again. */
  canUnban: boolean;
}

const ban = createReducer<Ban>(
  { ban: false, selfBan: false, canUnban: false },
  updateMultipleFulfilled<Ban>(
    [...SESSION_TYPES, SHOP_CLOSED_STATUS_SAVE, SHOP_CLOSED_STATUS_HIDE],
    (state, result: ShopAnswer) => {
      if (!result) return null;
      const { shop = {} } = result;
      return {
        ban: Boolean(shop.ban ?? state.ban),
        selfBan: Boolean(shop.selfBan ?? state.selfBan),
        canUnban: shop.canUnban == null || Number(shop.canUnban) !== 0,
      };
    },
  ),
);

const delivery = createReducer<{ is_pickup_delivery: number }>(
  { is_pickup_delivery: 0 },
  {
    [fulfilled(SHOP_FETCH)]: updateStateWithApiData((state, result: ShopRecord | null) => ({
      is_pickup_delivery: result?.is_pickup_delivery ?? state.is_pickup_delivery,
    })),
    [fulfilled(SHOP_MAIN_DATA_UPDATE)]: (state, { meta }) => ({
      is_pickup_delivery: (meta as MainData | undefined)?.is_pickup_delivery ?? state.is_pickup_delivery,
    }),
  },
);

const branches = createReducer<Branches>(
  { active: {}, items: [] },
  {
    [fulfilled(SHOP_FETCH)]: updateStateWithApiData((_state, result: ShopRecord | null) => {
      const { active, items = [] } = result?.filial ?? {};
      return active ? { active, items } : null;
    }),
    [fulfilled(SHOP_FILIAL_SWITCH)]: updateStateWithApiData(
      (_state, active: Branch | null) => active && { active: { ...active } },
    ),
  },
);

const jobs = createReducer<JobsOffer>(
  { shouldShow: false, shouldShowLabel: false, link: '' },
  {
    [fulfilled(SHOP_FETCH)]: updateStateWithApiData((_state, result: ShopRecord | null) => {
      const { shouldShow, shouldShowLabel = false, link } = result?.jobs ?? {};
      return shouldShow && link ? { shouldShow, shouldShowLabel, link } : null;
    }),
  },
);

/** The shop that the signed-in user works for. */
export const shop = combineReducers({
  address,
  ban,
  banners,
  catalogLink: createReducer<NonNullable<SessionShop['shop_catalog_link']>>(
    {},
    take(SESSION_TYPES, 'shop', 'shop_catalog_link'),
  ),
  country: combineReducers({
    id: createReducer<number>(0, takeNumber([...SESSION_TYPES, SHOP_MAIN_DATA_UPDATE], 'shop', 'country')),
  }),
  delivery: combineReducers({ value: delivery }),
  deliveryZone: combineReducers({ status: createSubmitReducer(SHOP_DELIVERY_ZONE_UPDATE) }),
  email: combineReducers({
    updateStatus: createSubmitReducer(SHOP_EMAIL_UPDATE),
    value: createReducer<string>('', {
      ...take([SHOP_FETCH], 'email'),
      ...takeSent(SHOP_ABOUT_INFO_DATA_UPDATE, 'email'),
    }),
  }),
  filial: combineReducers({ updateStatus: createSubmitReducer(SHOP_FILIAL_SWITCH), data: branches }),
  id: createReducer<number>(0, {
    ...take(SESSION_TYPES, 'shop', 'id'),
  }),
  jobs,
  liteMode: createReducer<Flag>(false, take([SHOP_FETCH], 'lite_mode')),
  logo: combineReducers({
    updateStatus: createSubmitReducer(SHOP_ABOUT_INFO_DATA_UPDATE),
    value: createReducer<string>('', {
      ...fulfilled<string>(KNOWN_USER_TYPES, (state, action) => {
        const result = getResult<{ shop?: SessionShop }>(action);
        return result ? (result.shop?.photo ?? '') : state;
      }),
      ...take([SHOP_ABOUT_INFO_DATA_UPDATE], 'shop', 'photo'),
    }),
  }),
  mainAssortment: combineReducers({
    data: combineReducers({ can_rent: createReducer<Flag>(false, take([SHOP_FETCH], 'can_rent')) }),
  }),
  moderation,
  name: combineReducers({
    value: createReducer<string>('', {
      ...take([...SESSION_TYPES, SHOP_PHONE_AND_NAME_UPDATE, SHOP_NAME_UPDATE], 'shop', 'name'),
      ...take([SHOP_FETCH], 'name'),
      ...takeSent(SHOP_ABOUT_INFO_DATA_UPDATE, 'name'),
    }),
    value_en: createReducer<string>('', {
      ...take([SHOP_FETCH], 'name_en'),
      ...takeSent(SHOP_ABOUT_INFO_DATA_UPDATE, 'name_en'),
    }),
    status: createSubmitReducer(SHOP_NAME_UPDATE),
  }),
  newReg,
  offertaLink,
  phone: createReducer<string>('', {
    ...take([...KNOWN_USER_TYPES, SHOP_PHONE_AND_NAME_UPDATE], 'shop', 'phone'),
    ...take([SHOP_FETCH], 'phone'),
    ...takeSent(SHOP_ABOUT_INFO_DATA_UPDATE, 'phone'),
  }),
  privacyLink,
  regTime: createReducer<number>(0, takeNumber(SESSION_TYPES, 'shop', 'reg_time')),
  url: createReducer<string>('', take([SHOP_FETCH], 'url')),
  zeroTaxBlogPost: createReducer<string>('', takeFilled(KNOWN_USER_TYPES, 'zero_commission_blog_link')),
});
