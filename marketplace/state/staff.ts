import { country, inEach, numberHere } from '../countries';
import { HERE } from '../here';
import { keep } from '../keep';
import { DEMO_SHOP, NEW_SHOP } from './shops';

export const DIRECTOR = 3;
export const MANAGER = 4;
export const COURIER = 6;
const FLORIST = 7;

export type StaffMember = {
  id: number;
  shopId: number;
  name: string;
  phone: string;
  photo: string;
  role: number;
  /** Couriers only: today's orders before and after noon. */
  orders_count?: { current_day_first_half: number; current_day_second_half: number };
};

const PER_SHOP = 100;

/** The person in that place of the country's list. */
function person(place: number, role: number, more: Partial<StaffMember> = {}): StaffMember {
  const id = numberHere(PER_SHOP + place);
  return {
    id,
    shopId: numberHere(DEMO_SHOP),
    name: country().staff[place - 1],
    phone: `${country().mobile}000${id}`,
    photo: `${HERE}/pictures/portrait-${id}.svg`,
    role,
    ...more,
  };
}

const load = (before: number, after: number) => ({
  orders_count: { current_day_first_half: before, current_day_second_half: after },
});

export const staff = keep(() =>
  inEach(() => [
    person(1, DIRECTOR),
    person(2, MANAGER),
    person(3, COURIER, load(2, 3)),
    person(4, COURIER, load(1, 0)),
    person(5, FLORIST),
    person(6, FLORIST),
    person(7, DIRECTOR, { shopId: numberHere(NEW_SHOP) }),
  ]),
);

export const ROLES = [
  { value: DIRECTOR, title: 'Director', desc: 'Sees and changes everything' },
  { value: MANAGER, title: 'Manager', desc: 'Works with orders, chats and products' },
  { value: COURIER, title: 'Courier', desc: 'Sees and delivers the orders given to them' },
  { value: FLORIST, title: 'Florist', desc: 'Sees and assembles orders' },
];
