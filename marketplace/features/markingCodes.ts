import { fail, ok, type Feature } from '../api';
import { orders } from '../state/orders';
import type { User } from '../state/users';

let lastCode = 100;

const productsOf = (user: User) =>
  orders.filter(({ shopId }) => shopId === user.shopId).flatMap(({ fields }) => fields.products);

const findLine = (user: User, id: number) => productsOf(user).find((product) => product.order_item_id === id);

const findCode = (user: User, id: number) =>
  productsOf(user)
    .flatMap((product) => product.code_nomenclature)
    .find((code) => code.id === id);

/** The codes that some products have to be sold with. */
export const markingCodes: Feature = (api) => {
  api.post('main', 'nomenclature/storeCode/', ({ user, number, text }) => {
    if (!text('code')) return fail('Scan or enter the code');
    const product = findLine(user, number('order_item_id'));
    if (!product) return fail('This item is not part of an order');
    if (product.code_nomenclature.some(({ code }) => code === text('code'))) {
      return fail('This code has been scanned already');
    }
    product.code_nomenclature.push({ id: (lastCode += 1), code: text('code') });
    return ok();
  });
  api.post('main', 'nomenclature/updateCode/', ({ user, number, text }) => {
    const code = findCode(user, number('id'));
    if (!code) return fail('There is no such code');
    code.code = text('code');
    return ok();
  });
};
