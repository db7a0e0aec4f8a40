import {
  STAFF_APPOINT_COURIER,
  STAFF_APPOINT_FLORIST,
  STAFF_FETCH,
  STAFF_REMOVE,
  STAFF_SAVE,
} from '@/core/store/actionTypes';
import { integer, list, needed, or, record, text, yes, type Content } from '@/core/answers/readers';
import { defineRequest, telling } from '@/core/request/defineRequest';
import { pictureUrl } from '@/store/fixProtocolRelativeUrl';
import { orderNews } from '@/store/ordersNew/orderAnswers';
import { orderAnswer, orderChange } from '@/store/ordersNew/orderRequests';

/** Somebody who works for the shop or on an order of it. */
export const person = record({
  /** A courier from outside has none. */
  id: integer,
  name: or(text, ''),
  phone: or(text, ''),
  photo: pictureUrl,
  role: integer,
  /** Couriers: today's orders before and after noon. */
  orders_count: record({
    current_day_first_half: or(integer, 0),
    current_day_second_half: or(integer, 0),
  }),
});
export type Person = Content<typeof person>;

/** A role that the shop can give to its staff. */
const roleRecord = record({ value: needed(integer), title: or(text, ''), desc: or(text, '') });
export type RoleRecord = Content<typeof roleRecord>;

export const staffList = defineRequest(STAFF_FETCH, record({ staff: list(person), roles: list(roleRecord) }));
export const savedMember = defineRequest(STAFF_SAVE, yes(record({ staff: person })));
export const removedMember = defineRequest(STAFF_REMOVE, yes(), { meta: telling<{ id: number }>() });
export const courierChoice = defineRequest(STAFF_APPOINT_COURIER, yes(record({ order: orderAnswer })), {
  news: orderNews(STAFF_APPOINT_COURIER),
});
export const floristChoice = orderChange(STAFF_APPOINT_FLORIST);
