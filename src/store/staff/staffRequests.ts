import {
  STAFF_APPOINT_COURIER,
  STAFF_APPOINT_FLORIST,
  STAFF_FETCH,
  STAFF_REMOVE,
  STAFF_SAVE,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import type { RawOrder } from '@/store/ordersNew/orderTypes';
import type { RawRecord } from '@/store/readRaw';
import type { RoleRecord } from '@/store/role/reducer';

export interface StaffAnswer {
  staff?: RawRecord[];
  roles?: RoleRecord[];
}

export const staffList = defineRequest<StaffAnswer>(STAFF_FETCH);
export const savedMember = defineRequest<{ staff?: RawRecord }>(STAFF_SAVE);
export const removedMember = defineRequest<StaffAnswer, { id: number }>(STAFF_REMOVE);
export const courierChoice = defineRequest<{ order: { data: RawOrder } }>(STAFF_APPOINT_COURIER);
export const floristChoice = defineRequest<{ data: RawOrder }>(STAFF_APPOINT_FLORIST);
