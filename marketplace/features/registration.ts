import { fail, ok, type Feature } from '../api';
import { countryOfPhone, within } from '../countries';
import { createNewShop, shops } from '../state/shops';
import { DIRECTOR, staff } from '../state/staff';
import { CODE, describeSession } from './session';

const nextId = (ids: number[]) => Math.max(...ids) + 1;

export const registration: Feature = (api) => {
  api.open.post('main', 'shop/register2/', ({ text }) => {
    const phone = text('phone');
    if (text('code') !== CODE) return fail('Wrong code. Check it and try again', { hideError: true });
    if (staff.some((member) => member.phone === phone)) {
      return fail('This number already works in a shop. Log in instead', { hideError: true });
    }
    const shopId = nextId(Object.values(shops).map(({ id }) => id));
    const shop = within(countryOfPhone(phone), () => createNewShop(shopId));
    shops[shop.id] = { ...shop, phone };
    const id = nextId(staff.map((member) => member.id));
    const director = { id, shopId: shop.id, name: '', phone, photo: '', role: DIRECTOR };
    staff.push(director);
    return ok(describeSession(director));
  });
};
