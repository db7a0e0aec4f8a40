import { integer } from '@/core/answers/readers';
import { combineReducers } from '@/core/store/combineReducers';
import { createReducer, take } from '@/core/store/reducerToolkit';
import { ofShop } from '@/core/store/slice';
import { SESSIONS } from '@/store/sessionRequests';
import { staffList, type RoleRecord } from '@/store/staff/staffRequests';

/** The server's numbers of the roles. */
export const ROLES = {
  SUPER_ADMIN: 0,
  ORDERS_ADMIN: 1,
  DELIVERY_ADMIN: 2,
  SHOP_DIRECTOR: 3,
  SHOP_MANAGER: 4,
  TRAINEE_ADMIN: 5,
  COURIER: 6,
  FLORIST: 7,
  TRANSLATOR: 8,
  SEO: 9,
  ACCOUNTANT: 10,
} as const;

const reducer = combineReducers({
  role: createReducer<number>(
    ROLES.SHOP_DIRECTOR,
    take(SESSIONS, ({ role: number }) => integer(number)),
  ),
  items: createReducer<Record<number, RoleRecord>>(
    {},
    take(staffList, ({ roles }) => roles && Object.fromEntries(roles.map((one) => [one.value, one]))),
  ),
});

export const role = ofShop(reducer);
