import type { PickedPhoto } from '@/core/request/formWithPhoto';
import * as shopActions from '@/store/shop/shopActions';
import { getShopEmailRef, getShopName, getShopNameEn, getShopPhone } from '@/store/shop/selectors';
import { defineForm } from '@/store/unfinished/defineForm';

interface AboutShop {
  name: string;
  nameEN: string;
  email: string;
  phone: string;
  /** Only one that was just picked. */
  photo?: PickedPhoto;
}

/** What customers see of the shop. */
export const aboutShopForm = defineForm({
  name: 'about shop',
  read: shopActions.fetch,
  record: (state): AboutShop => ({
    name: getShopName(state),
    nameEN: getShopNameEn(state),
    email: getShopEmailRef(state),
    phone: getShopPhone(state),
  }),
  // The marketplace takes each field alone: one that a colleague is just changing isn't sent back as it was.
  send: (_whole, { fields: { nameEN, photo, ...fields } }) =>
    shopActions.updateShopInfoAboutData(
      { ...fields, ...(nameEN !== undefined && { name_en: nameEN }) },
      photo,
    ),
});

/** The shop's phone, and its name as long as it has none. */
export const shopProfileForm = defineForm({
  name: 'shop profile',
  read: shopActions.fetch,
  record: (state) => ({ name: getShopName(state), phone: getShopPhone(state) }),
  send: ({ name, phone }, { fields }) =>
    'phone' in fields ? shopActions.phoneAndNameUpdate(phone, name) : shopActions.nameUpdate(name),
});
