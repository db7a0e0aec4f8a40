import { HERE } from '../here';
import { keep } from '../keep';
import { DEMO_SHOP, NEW_SHOP } from './shops';

export const DIRECTOR = 3;
export const MANAGER = 4;
export const COURIER = 6;
export const FLORIST = 7;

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

const person = (
  id: number,
  role: number,
  name: string,
  phone: string,
  more: Partial<StaffMember> = {},
): StaffMember => ({
  id,
  shopId: DEMO_SHOP,
  name,
  phone,
  photo: `${HERE}/pictures/portrait-${id}.svg`,
  role,
  ...more,
});

const load = (before: number, after: number) => ({
  orders_count: { current_day_first_half: before, current_day_second_half: after },
});

export const staff = keep((): StaffMember[] => [
  person(101, DIRECTOR, 'Olivia Marsh', '34600000103'),
  person(102, MANAGER, 'Hugo Ferrer', '34600000104'),
  person(103, COURIER, 'Leo Vidal', '34600000106', load(2, 3)),
  person(104, COURIER, 'Nina Costa', '34600000116', load(1, 0)),
  person(105, FLORIST, 'Alba Reyes', '34600000107'),
  person(106, FLORIST, 'Marc Soler', '34600000117'),
  person(107, DIRECTOR, 'Iris Blanco', '34600000109', { shopId: NEW_SHOP }),
]);

export const ROLES = [
  { value: DIRECTOR, title: 'Director', desc: 'Sees and changes everything' },
  { value: MANAGER, title: 'Manager', desc: 'Works with orders, chats and products' },
  { value: COURIER, title: 'Courier', desc: 'Sees and delivers the orders given to them' },
  { value: FLORIST, title: 'Florist', desc: 'Sees and assembles orders' },
];
