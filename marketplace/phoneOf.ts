import { countries } from './countries';
import type { CountryName } from './countries/Country';

/** The last digit of a phone number that logs in as somebody. */
export const DIGITS = { director: 3, manager: 4, courier: 6, florist: 7, newDirector: 9 } as const;

export type Role = keyof typeof DIGITS;

/** A number that logs in to a country's demo shop. */
export function phoneOf(role: Role = 'director', place: CountryName = 'Spain'): string {
  const { mobile } = countries.find(({ name }) => name === place)!;
  return `${mobile}00000${DIGITS[role]}`;
}
