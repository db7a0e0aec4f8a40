import { createSelector } from 'reselect';

import { ROLES } from '@/store/role/reducer';
import type { RootState } from '@/store/types';

export const getUserRole = (state: RootState) => state.role.role;

const hasRole =
  (...roles: number[]) =>
  (state: RootState) =>
    roles.includes(getUserRole(state));

export const isUserShopOfficer = hasRole(ROLES.SUPER_ADMIN, ROLES.SHOP_DIRECTOR, ROLES.SHOP_MANAGER);
export const isUserShopDirector = hasRole(ROLES.SUPER_ADMIN, ROLES.SHOP_DIRECTOR);
export const isUserFlorist = hasRole(ROLES.FLORIST);
export const isUserCourier = hasRole(ROLES.COURIER);
export const canUserEditShop = (state: RootState) => getUserRole(state) <= ROLES.SHOP_DIRECTOR;
export const getRolesList = createSelector(
  (state: RootState) => state.role.items,
  (items) => Object.values(items),
);
