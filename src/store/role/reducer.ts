import { combineReducers } from 'redux';

import { STAFF_FETCH } from '@/core/store/actionTypes';
import { createReducer, fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import { SESSION_TYPES } from '@/store/sessionTypes';
import { takeNumber } from '@/store/take';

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

export const role = combineReducers({
  role: createReducer<number>(ROLES.SHOP_DIRECTOR, takeNumber(SESSION_TYPES, 'role')),
  items: createReducer<Record<number, RoleRecord>>(
    {},
    {
      [fulfilled(STAFF_FETCH)]: (state, action) => {
        const roles = getResult<{ roles?: RoleRecord[] }>(action)?.roles;
        if (!roles) return state;
        return Object.fromEntries(
          roles.map((record) => [Number(record.value), { ...record, value: Number(record.value) }]),
        );
      },
    },
  ),
});
