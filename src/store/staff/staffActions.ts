import {
  STAFF_APPOINT_COURIER,
  STAFF_APPOINT_FLORIST,
  STAFF_FETCH,
  STAFF_FLUSH_ERROR,
  STAFF_REMOVE,
  STAFF_SAVE,
  STAFF_UPDATE,
} from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import type { RequestAction } from '@/core/store/types';
import { getApiUrl } from '@/store/ordersNew/orderExtractor';
import type { OrderUID, RawOrder } from '@/store/ordersNew/orderTypes';
import type { RoleRecord } from '@/store/role/reducer';
import type { StaffMember } from '@/store/staff/reducer';

interface StaffEntry {
  phone: string;
  role: number;
  isNewUserAdd?: boolean;
}

type StaffAnswer = { staff: StaffMember[]; roles: RoleRecord[] };

export const fetch = (): RequestAction<StaffAnswer> => ({
  type: STAFF_FETCH,
  payload: { endpoint: 'shop/staff/' },
});

export const update = ({ phone, role }: StaffEntry) => ({ type: STAFF_UPDATE, payload: { phone, role } });

export const flushError = () => ({ type: STAFF_FLUSH_ERROR });

export const save = ({ phone, role, isNewUserAdd }: StaffEntry): RequestAction<{ staff: StaffMember }> => ({
  type: STAFF_SAVE,
  payload: {
    endpoint: 'shop/update/',
    data: encodeForm({
      staff: [{ phone: phone.replace(/\D/g, ''), role }],
      add_new_employee: isNewUserAdd || undefined,
    }),
  },
});

export const remove = (id: number): RequestAction<StaffAnswer> => ({
  type: STAFF_REMOVE,
  payload: { endpoint: 'shop/removeStaff/', data: encodeForm({ id }) },
});

/** Gives the order to a courier: to one of the shop's own by id, to one from outside by phone. */
export const appointCourier = (
  orderUID: OrderUID,
  value: number | string,
  by: 'id' | 'phone' = 'id',
  changeStatus: boolean | number = true,
): RequestAction<{ order: { data: RawOrder } }> => ({
  type: STAFF_APPOINT_COURIER,
  payload: {
    endpoint: getApiUrl(orderUID, 'appointCourier/'),
    data: encodeForm({
      order: orderUID.id,
      order_type: orderUID.type,
      change_status: Number(changeStatus),
      [by === 'id' ? 'courier_id' : 'phone']: value,
      withFeedback: 1,
      deliverytype: 1,
    }),
  },
});

export const appointFlorist = (orderUID: OrderUID, floristID: number): RequestAction<{ data: RawOrder }> => ({
  type: STAFF_APPOINT_FLORIST,
  payload: {
    endpoint: getApiUrl(orderUID, 'appointFlorist/'),
    data: encodeForm({ order: orderUID.id, order_type: orderUID.type, florist_id: floristID }),
  },
});
