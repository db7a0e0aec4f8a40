import type { RawRecord } from '@/core/answers/readers';
import { combineReducers } from '@/core/store/combineReducers';
import {
  on,
  onDone,
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
} from '@/core/store/reducerToolkit';
import { orderDetails, ordersPage } from '@/store/ordersNew/orderRequests';
import { KNOWN_USERS } from '@/store/sessionRequests';
import {
  courierChoice,
  floristChoice,
  person,
  removedMember,
  savedMember,
  staffList,
  type Person,
} from '@/store/staff/staffRequests';

import { STAFF_FLUSH_ERROR } from '@/core/store/actionTypes';
import { ofShop } from '@/core/store/slice';
import { layEntries } from '@/core/answers/lay';
import { phoneKey } from '@/store/staff/phoneKey';

/** Someone who works for the shop, or has come from outside for one of its orders. */
export interface StaffMember extends Person {
  /** The digits of the phone for a courier from outside. */
  id: number;
  /** A courier from outside, known by the phone only. */
  outsource?: boolean;
}

type Staff = Record<number, StaffMember>;

/** Somebody without a name is known by the phone. */
const toMember = (known: Person, id: number): StaffMember => ({
  ...known,
  id,
  name: known.name.trim() || known.phone,
});

const toStaff = (people: Person[] = []): Staff =>
  Object.fromEntries(people.flatMap((known) => (known.id ? [[known.id, toMember(known, known.id)]] : [])));

/** A person of an order: one of the shop's own, else someone from outside, whom only the phone tells apart. */
function toPerson(raw: unknown): StaffMember | undefined {
  const known = person(raw);
  if (known?.id && known.role !== undefined) return toMember(known, known.id);
  const id = phoneKey(known?.phone);
  return known && id ? { ...toMember(known, id), outsource: true } : undefined;
}

/** Adds the people who work on the orders. Only the staff list counts a courier's orders. */
function addPeople(state: Staff, orders: (RawRecord | undefined)[] = []): Staff {
  const people: Staff = {};
  for (const order of orders) {
    for (const member of [toPerson(order?.courier), toPerson(order?.florist)]) {
      if (!member) continue;
      const count = (people[member.id] ?? state[member.id])?.orders_count;
      people[member.id] = { ...(count && { orders_count: count }), ...member };
    }
  }
  return layEntries(state, people);
}

const reducer = combineReducers({
  updateStatus: createSubmitReducer([savedMember, courierChoice, floristChoice], {
    [STAFF_FLUSH_ERROR]: (state) => ({ ...state, hasError: false }),
  }),
  fetchStatus: createFetchingReducer(staffList),
  items: createReducer<Staff>(
    {},
    on(staffList, (state, { staff: members }) => (members ? toStaff(members) : state)),
    on(savedMember, (state, { staff: member }) =>
      member?.id ? layEntries(state, toStaff([member])) : state,
    ),
    onDone(removedMember, (state, { id }) =>
      Object.fromEntries(Object.entries(state).filter(([key]) => Number(key) !== Number(id))),
    ),
    on(courierChoice, (state, { order }) => addPeople(state, [order?.data])),
    on(orderDetails, (state, { data }) => addPeople(state, [data])),
    on(ordersPage, (state, { actual }) => addPeople(state, actual)),
    on(KNOWN_USERS, (state, { orders }) => addPeople(state, orders?.actual)),
  ),
});

export const staff = ofShop(reducer);
