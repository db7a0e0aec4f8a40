import { combineReducers } from 'redux';

import {
  ORDERS_FETCH_ALL,
  ORDERS_FETCH_ONE,
  STAFF_APPOINT_COURIER,
  STAFF_APPOINT_FLORIST,
  STAFF_FETCH,
  STAFF_FLUSH_ERROR,
  STAFF_SAVE,
} from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  fulfilled,
  type Handler,
} from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import { mergeEntries } from '@/store/keepUnchanged';
import { toBlock, toInteger, toPhoneKey, toTrimmedText, toUrl, type RawRecord } from '@/store/readRaw';
import { KNOWN_USER_TYPES, type SessionResult } from '@/store/sessionTypes';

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

const takePeople =
  (find: (result: RawRecord) => unknown): Handler<Staff> =>
  (state, action) =>
    addPeople(state, find(getResult<RawRecord>(action) ?? {}));

export const staff = combineReducers({
  updateStatus: createSubmitReducer([STAFF_SAVE, STAFF_APPOINT_COURIER, STAFF_APPOINT_FLORIST], {
    [STAFF_FLUSH_ERROR]: (state) => ({ ...state, hasError: false }),
  }),
  fetchStatus: createFetchingReducer(STAFF_FETCH),
  items: createReducer<Staff>(
    {},
    {
      [fulfilled(STAFF_FETCH)]: (state, action) => {
        const members = getResult<{ staff?: RawRecord[] }>(action)?.staff;
        return Array.isArray(members) ? toStaff(members.map(toMember)) : state;
      },
      [fulfilled(STAFF_SAVE)]: (state, action) => {
        const member = getResult<{ staff?: RawRecord }>(action)?.staff;
        return member?.id ? { ...state, ...toStaff([toMember(member)]) } : state;
      },
      [fulfilled(STAFF_APPOINT_COURIER)]: takePeople(({ order }) => toBlock(order).data),
      [fulfilled(ORDERS_FETCH_ONE)]: takePeople(({ data }) => data),
      [fulfilled(ORDERS_FETCH_ALL)]: takePeople(({ actual }) => actual),
      ...fulfilled<Staff>(KNOWN_USER_TYPES, (state, action) =>
        addPeople(state, getResult<SessionResult>(action)?.orders?.actual),
      ),
    },
  ),
});
