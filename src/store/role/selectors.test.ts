import { ROLES } from '@/store/role/reducer';
import {
  canUserEditShop,
  isUserCourier,
  isUserFlorist,
  isUserShopDirector,
  isUserShopOfficer,
} from '@/store/role/selectors';
import type { RootState } from '@/store/types';

const RIGHTS = {
  officer: isUserShopOfficer,
  director: isUserShopDirector,
  edit: canUserEditShop,
  florist: isUserFlorist,
  courier: isUserCourier,
};

test.each<[keyof typeof ROLES, string]>([
  ['SUPER_ADMIN', 'officer director edit'],
  ['DELIVERY_ADMIN', 'edit'],
  ['SHOP_DIRECTOR', 'officer director edit'],
  ['SHOP_MANAGER', 'officer'],
  ['COURIER', 'courier'],
  ['FLORIST', 'florist'],
  ['ACCOUNTANT', ''],
])('%s: %s', (name, rights) => {
  const state = { role: { role: ROLES[name], items: {} } } as RootState;
  const held = Object.entries(RIGHTS).filter(([, has]) => has(state));
  expect(held.map(([right]) => right).join(' ')).toBe(rights);
});
