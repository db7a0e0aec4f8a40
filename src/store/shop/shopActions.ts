import {
  SHOP_ABOUT_INFO_DATA_UPDATE,
  SHOP_EMAIL_FLUSH_ERROR,
  SHOP_EMAIL_UPDATE,
  SHOP_FETCH,
  SHOP_FILIAL_SWITCH,
  SHOP_HIDE_MODER_CONGR_FETCH,
  SHOP_MAIN_DATA_UPDATE,
  SHOP_MODERATION_SEND_REQUEST,
  SHOP_NAME_UPDATE,
  SHOP_PHONE_AND_NAME_UPDATE,
} from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import { formWithPhoto, type PickedPhoto } from '@/core/request/formWithPhoto';
import type { RequestAction } from '@/core/store/types';
import type { SessionShop } from '@/store/sessionTypes';
import type { AboutShop, Branch, MainData, ShopRecord } from '@/store/shop/shopRecord';

interface UpdateAnswer {
  shop?: Partial<SessionShop>;
  currency?: string;
}

const update = (type: string, fields: Record<string, unknown>): RequestAction<UpdateAnswer> => ({
  type,
  payload: { endpoint: 'shop/update/', data: encodeForm(fields) },
});

export const fetch = (): RequestAction<ShopRecord> => ({ type: SHOP_FETCH, payload: { endpoint: 'shop/' } });

export const nameUpdate = (name: string) => update(SHOP_NAME_UPDATE, { name });

export const nameAndRefCodeUpdate = ({ name, refCode = '' }: { name: string; refCode?: string }) =>
  update(SHOP_NAME_UPDATE, { name, inviteCode: refCode });

export const emailUpdate = (email: string) => update(SHOP_EMAIL_UPDATE, { email });

export const phoneAndNameUpdate = (phone: string, name: string) =>
  update(SHOP_PHONE_AND_NAME_UPDATE, { phone, name });

export const updateMainData = (data: MainData): RequestAction<UpdateAnswer> => ({
  ...update(SHOP_MAIN_DATA_UPDATE, { ...data }),
  meta: { ...data },
});

export const updateShopInfoAboutData = (
  fields: AboutShop,
  photo?: PickedPhoto,
): RequestAction<UpdateAnswer> => ({
  type: SHOP_ABOUT_INFO_DATA_UPDATE,
  payload: { endpoint: 'shop/update/', data: formWithPhoto({ ...fields }, photo) },
  meta: { ...fields },
});

/** Moves the session to another branch of the shop. */
export const switchFilial = (id: number): RequestAction<Branch> => ({
  type: SHOP_FILIAL_SWITCH,
  payload: { endpoint: 'shop/switchFilial/', data: encodeForm({ id }) },
});

export const sendModerationRequest = (): RequestAction => ({
  type: SHOP_MODERATION_SEND_REQUEST,
  payload: { endpoint: 'shop/moderate/' },
});

export const fetchCongrModalHiding = (): RequestAction => ({
  type: SHOP_HIDE_MODER_CONGR_FETCH,
  payload: { endpoint: 'shop/disableShowModerCongrModal/' },
});

export const emailFlushError = () => ({ type: SHOP_EMAIL_FLUSH_ERROR });
