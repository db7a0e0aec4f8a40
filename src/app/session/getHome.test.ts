import { getHome } from '@/app/session/enterApp';
import { ROLES } from '@/store/role/reducer';
import type { RootState } from '@/store/types';

test.each([
  ['a director', ROLES.SHOP_DIRECTOR, false, 'Main'],
  ['a florist', ROLES.FLORIST, false, 'FloristMain'],
  ['a courier', ROLES.COURIER, false, 'CourierMain'],
  ['a new shop’s director', ROLES.SHOP_DIRECTOR, true, 'RegistrationEmailRef'],
  ['a courier who has just signed up', ROLES.COURIER, true, 'CourierMain'],
])('%s begins at their own place', (_, role, isNewShop, home) => {
  expect(getHome({ role: { role } } as RootState, isNewShop)).toBe(home);
});
