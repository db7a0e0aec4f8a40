import { SHOP_EMAIL_FLUSH_ERROR } from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import { insist } from '@/core/request/insist';
import { formWithPhoto, type PickedPhoto } from '@/core/request/formWithPhoto';
import type { Outcome } from '@/core/store/types';
import { read as readSession } from '@/store/auth/sessionActions';
import { answersAwaited } from '@/store/changes/answersAwaited';
import type { AboutShop, Branch, MainData } from '@/store/shop/shopRecord';
import {
  aboutShop,
  branchSwitch,
  mainData,
  moderationWish,
  phoneAndName,
  seenCongratulation,
  shopEmail,
  shopName,
  shopRecord,
} from '@/store/shop/shopRequests';
import type { AppThunk } from '@/store/types';
import { withNews } from '@/store/withNews';

const update = (fields: Record<string, unknown>) => ({ endpoint: 'shop/update/', data: encodeForm(fields) });

export const fetch = () => shopRecord({ endpoint: 'shop/' });

export const nameUpdate = (name: string) => shopName(update({ name }));

export const nameAndRefCodeUpdate = ({ name, refCode = '' }: { name: string; refCode?: string }) =>
  withNews(shopName(update({ name, inviteCode: refCode })), fetch());

export const emailUpdate = (email: string) => shopEmail(update({ email }));

export const phoneAndNameUpdate = (phone: string, name: string) => phoneAndName(update({ phone, name }));

export const updateMainData = (data: MainData) =>
  withNews(mainData(update({ ...data }), { ...data }), readSession());

export const updateShopInfoAboutData = (fields: AboutShop, photo?: PickedPhoto) =>
  aboutShop({ endpoint: 'shop/update/', data: formWithPhoto({ ...fields }, photo) }, { ...fields });

/** Moves the session to another branch of the shop. What was sent before arrives in this one. */
export const switchFilial =
  (id: number): AppThunk<Promise<Outcome<Branch> | undefined>> =>
  async (dispatch, getState) => {
    // What was begun in a branch that isn't known yet would follow the user into the next one.
    if (getState().workplace === 0) await dispatch(insist(fetch()));
    await answersAwaited.end();
    const move = branchSwitch({ endpoint: 'shop/switchFilial/', data: encodeForm({ id }) });
    return dispatch(withNews(move, fetch()));
  };

export const sendModerationRequest = () => moderationWish({ endpoint: 'shop/moderate/' });

export const fetchCongrModalHiding = () =>
  seenCongratulation({ endpoint: 'shop/disableShowModerCongrModal/' });

export const emailFlushError = () => ({ type: SHOP_EMAIL_FLUSH_ERROR });
