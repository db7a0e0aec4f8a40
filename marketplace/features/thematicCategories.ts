import { fail, ok, type Feature } from '../api';
import { thematicCategories as categories } from '../state/products';

const listCategories = (shopId: number) =>
  ok(categories.filter((category) => category.shopId === shopId).map(({ id, name }) => ({ id, name })));

/** Every change is answered with the whole list. */
export const thematicCategories: Feature = (api) => {
  api.post('main', 'shopCategory/list/', ({ user }) => listCategories(user.shopId));
  api.post('main', 'shopCategory/create/', ({ user, text }) => {
    if (!text('name').trim()) return fail('Give the category a name');
    const id = Math.max(0, ...categories.map((category) => category.id)) + 1;
    categories.push({ id, shopId: user.shopId, name: text('name').trim() });
    return listCategories(user.shopId);
  });
  api.post('main', 'shopCategory/update/', ({ user, text, number }) => {
    const found = categories.find(({ id, shopId }) => id === number('id') && shopId === user.shopId);
    if (!found) return fail('This category does not exist any more');
    found.name = text('name').trim() || found.name;
    return listCategories(user.shopId);
  });
  api.post('main', 'shopCategory/delete/', ({ user, number }) => {
    const at = categories.findIndex(({ id, shopId }) => id === number('id') && shopId === user.shopId);
    if (at >= 0) categories.splice(at, 1);
    return listCategories(user.shopId);
  });
};
