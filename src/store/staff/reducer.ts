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
  removedMember,
  savedMember,
  staffList,
} from '@/store/staff/staffRequests';

import { STAFF_FLUSH_ERROR } from '@/core/store/actionTypes';
import { mergeEntries } from '@/store/keepUnchanged';
import { toBlock, toInteger, toPhoneKey, toTrimmedText, toUrl, type RawRecord } from '@/store/readRaw';

/** Someone who works for the shop, as the server describes them, with these fields made regular. */
export interface StaffMember {
  /** The digits of the phone for a courier from outside. */
  id: number;
  /** The phone when the server knows no name. */
  name: string;
  phone: string;
  photo: string;
  role: number;
  /** A courier from outside, known by the phone only. */
  outsource?: boolean;
  /** Couriers: today's orders before and after noon. */
  orders_count?: { current_day_first_half: number; current_day_second_half: number };
}

type Staff = Record<number, StaffMember>;

function toMember(person: RawRecord): StaffMember {
  const phone = String(person.phone ?? '');
  return {
    ...person,
    phone,
    name: toTrimmedText(person.name) || phone,
    photo: toUrl(person.photo),
    role: toInteger(person.role),
  } as StaffMember;
}

const toStaff = (members: StaffMember[]): Staff =>
  Object.fromEntries(members.map((member) => [member.id, member]));

/** A person of an order: one of the shop's own, else someone from outside, whom only the phone tells apart. */
function toPerson(value: unknown): StaffMember | undefined {
  const person = toBlock(value);
  if (Number(person.id) && !Number.isNaN(toInteger(person.role))) return toMember(person);
  const id = toPhoneKey(person.phone);
  return id ? { ...toMember(person), id, outsource: true } : undefined;
}

/** Adds the people who work on the orders. What else is known of them stays, such as a courier's number of orders. */
function addPeople(state: Staff, orders: unknown): Staff {
  const people: Staff = {};
  for (const order of Array.isArray(orders) ? orders : [orders]) {
    const { courier, florist } = toBlock(order);
    for (const person of [toPerson(courier), toPerson(florist)]) {
      if (person) people[person.id] = { ...state[person.id], ...people[person.id], ...person };
    }
  }
  return mergeEntries(state, people);
}

export const staff = combineReducers({
  updateStatus: createSubmitReducer([savedMember, courierChoice, floristChoice], {
    [STAFF_FLUSH_ERROR]: (state) => ({ ...state, hasError: false }),
  }),
  fetchStatus: createFetchingReducer(staffList),
  items: createReducer<Staff>(
    {},
    on(staffList, (state, { staff: members }) =>
      Array.isArray(members) ? toStaff(members.map(toMember)) : state,
    ),
    on(savedMember, (state, { staff: member }) =>
      member?.id ? { ...state, ...toStaff([toMember(member)]) } : state,
    ),
    onDone(removedMember, (state, { id }) =>
      Object.fromEntries(Object.entries(state).filter(([key]) => Number(key) !== Number(id))),
    ),
    on(courierChoice, (state, { order }) => addPeople(state, toBlock(order).data)),
    on(orderDetails, (state, { data }) => addPeople(state, data)),
    on(ordersPage, (state, { actual }) => addPeople(state, actual)),
    on(KNOWN_USERS, (state, { orders }) => addPeople(state, orders?.actual)),
  ),
});
