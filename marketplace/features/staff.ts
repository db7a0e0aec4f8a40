import { ok, type Feature } from '../api';
import { ROLES, staff as people } from '../state/staff';

const listStaff = (shopId: number) =>
  ok({ staff: people.filter((member) => member.shopId === shopId), roles: ROLES });

export const staff: Feature = (api) => {
  api.post('main', 'shop/staff/', ({ user }) => listStaff(user.shopId));
  api.post('main', 'shop/removeStaff/', ({ user, number }) => {
    const at = people.findIndex((member) => member.id === number('id'));
    if (at >= 0) people.splice(at, 1);
    return listStaff(user.shopId);
  });
};
