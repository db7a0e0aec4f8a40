import { createSelector } from 'reselect';

import { ROLES } from '@/store/role/reducer';
import { phoneKey } from '@/store/staff/phoneKey';
import type { StaffMember } from '@/store/staff/reducer';
import type { RootState } from '@/store/types';

const getItems = (state: RootState) => state.staff.items;

/** The shop's own people, by name; couriers from outside come and go with their orders. */
export const getShopStaff = createSelector(getItems, (items) =>
  Object.values(items)
    .filter(({ outsource }) => !outsource)
    .sort((one, other) => one.name.localeCompare(other.name)),
);

/** The one of them with that phone, however it is written. */
export const getMemberByPhone = (state: RootState, phone = ''): StaffMember | undefined => {
  const key = phoneKey(phone);
  return key ? getShopStaff(state).find((member) => phoneKey(member.phone) === key) : undefined;
};

const createRoleSelector = (role: number) =>
  createSelector(getItems, (items) => Object.values(items).filter((member) => Number(member.role) === role));

const STAFF_OF_KIND: Record<string, (state: RootState) => StaffMember[]> = {
  florist: createRoleSelector(ROLES.FLORIST),
  courier: createRoleSelector(ROLES.COURIER),
};

/** By id, or by the digits of the phone for a courier from outside. */
export const getStaffItem = (state: RootState, id?: number | string | null): StaffMember | undefined =>
  getItems(state)[Number(id)];

export const getNewStaffSelectorItems = (state: RootState, kind: string): StaffMember[] | null =>
  STAFF_OF_KIND[kind]?.(state) ?? null;

export const getStaffFetchStatus = (state: RootState) => state.staff.fetchStatus;
export const getStaffUpdateStatus = (state: RootState) => state.staff.updateStatus;
