import { STAFF_FLUSH_ERROR, STAFF_UPDATE } from '@/core/store/actionTypes';
import {
  courierChoice,
  floristChoice,
  removedMember,
  savedMember,
  staffList,
} from '@/store/staff/staffRequests';
import { encodeForm } from '@/core/request/encodeForm';
import { getApiUrl } from '@/store/ordersNew/orderExtractor';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

interface StaffEntry {
  phone: string;
  role: number;
  isNewUserAdd?: boolean;
}

export const fetch = () => staffList({ endpoint: 'shop/staff/' });

export const update = ({ phone, role }: StaffEntry) => ({ type: STAFF_UPDATE, payload: { phone, role } });

export const flushError = () => ({ type: STAFF_FLUSH_ERROR });

export const save = ({ phone, role, isNewUserAdd }: StaffEntry) =>
  savedMember({
    endpoint: 'shop/update/',
    data: encodeForm({
      staff: [{ phone: phone.replace(/\D/g, ''), role }],
      add_new_employee: isNewUserAdd || undefined,
    }),
  });

export const remove = (id: number) =>
  removedMember({ endpoint: 'shop/removeStaff/', data: encodeForm({ id }) }, { id });

/** Gives the order to a courier: to one of the shop's own by id, to one from outside by phone. */
export const appointCourier = (
  orderUID: OrderUID,
  value: number | string,
  by: 'id' | 'phone' = 'id',
  changeStatus: boolean | number = true,
) =>
  courierChoice({
    endpoint: getApiUrl(orderUID, 'appointCourier/'),
    data: encodeForm({
      order: orderUID.id,
      order_type: orderUID.type,
      change_status: Number(changeStatus),
      [by === 'id' ? 'courier_id' : 'phone']: value,
      withFeedback: 1,
      deliverytype: 1,
    }),
  });

export const appointFlorist = (orderUID: OrderUID, floristID: number) =>
  floristChoice({
    endpoint: getApiUrl(orderUID, 'appointFlorist/'),
    data: encodeForm({ order: orderUID.id, order_type: orderUID.type, florist_id: floristID }),
  });
