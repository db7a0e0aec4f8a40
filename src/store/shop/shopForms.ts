import type { PickedPhoto } from '@/core/request/formWithPhoto';
import { holdsPhone } from '@/store/changes/holds';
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
  isReached: holdsPhone('phone'),
  send: ({ name, nameEN, email, phone, photo }) =>
    shopActions.updateShopInfoAboutData({ name, name_en: nameEN, email, phone }, photo),
});

/** The shop's phone, and its name as long as it has none. */
export const shopProfileForm = defineForm({
  name: 'shop profile',
  read: shopActions.fetch,
  record: (state) => ({ name: getShopName(state), phone: getShopPhone(state) }),
  isReached: holdsPhone('phone'),
  send: ({ name, phone }, { fields }) =>
    'phone' in fields ? shopActions.phoneAndNameUpdate(phone, name) : shopActions.nameUpdate(name),
});
