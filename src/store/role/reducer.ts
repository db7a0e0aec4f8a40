import { combineReducers } from 'redux';

import { STAFF_FETCH } from '@/core/actionTypes';
import { createReducer, fulfilled } from '@/core/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import { SESSION_TYPES, type SessionResult } from '@/store/sessionTypes';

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

/** A role that the shop can give to its staff. */
export interface RoleRecord {
  value: number;
  title: string;
  desc: string;
}

const toInteger = (value: string | number) => parseInt(String(value), 10);

export const role = combineReducers({
  role: createReducer<number>(
    ROLES.SHOP_DIRECTOR,
    fulfilled<number>(SESSION_TYPES, (state, action) => {
      const value = getResult<SessionResult>(action)?.role;
      return value == null ? state : toInteger(value);
    }),
  ),
  items: createReducer<Record<number, RoleRecord>>(
    {},
    {
      [fulfilled(STAFF_FETCH)]: (state, action) => {
        const roles = getResult<{ roles?: RoleRecord[] }>(action)?.roles;
        if (!roles) return state;
        return Object.fromEntries(
          roles.map((record) => [toInteger(record.value), { ...record, value: toInteger(record.value) }]),
        );
      },
    },
  ),
});
