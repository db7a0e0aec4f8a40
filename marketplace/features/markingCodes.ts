import { fail, ok, type Feature } from '../api';
import { orders } from '../state/orders';

let lastCode = 100;

const findLine = (id: number) =>
  orders.flatMap(({ fields }) => fields.products).find((product) => product.order_item_id === id);

const findCode = (id: number) =>
  orders
    .flatMap(({ fields }) => fields.products.flatMap((product) => product.code_nomenclature))
    .find((code) => code.id === id);

/** The codes that some products have to be sold with. */
export const markingCodes: Feature = (api) => {
  api.post('main', 'nomenclature/storeCode/', ({ number, text }) => {
    const product = findLine(number('order_item_id'));
    if (!product) return fail('This item is not part of an order');
    if (product.code_nomenclature.some(({ code }) => code === text('code'))) {
      return fail('This code has been scanned already');
    }
    product.code_nomenclature.push({ id: (lastCode += 1), code: text('code') });
    return ok();
  });
  api.post('main', 'nomenclature/updateCode/', ({ number, text }) => {
    const code = findCode(number('id'));
    if (!code) return fail('There is no such code');
    code.code = text('code');
    return ok();
  });
};
