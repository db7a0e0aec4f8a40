import { countryOfPhone, numberHere, within } from '../countries';
import { keep } from '../keep';
import { DIGITS } from '../phoneOf';
import { staff, type StaffMember } from './staff';

export type User = StaffMember;

/** A phone number's country chooses the shop, its last digit who logs in; every other digit is the director. */
const USER_BY_DIGIT: Record<string, number> = {
  [DIGITS.manager]: 102,
  [DIGITS.courier]: 103,
  [DIGITS.florist]: 105,
  [DIGITS.newDirector]: 107,
};
const DEMO_DIRECTOR = 101;

// Tokens of an older round are lost. A restarted server counts from the same start again,
// so a developer stays logged in.
const sessions = keep(() => ({ round: 1 }));

export const findUserByPhone = (phone: string) => {
  const digits = phone.replace(/\D/g, '');
  const id = within(countryOfPhone(digits), () =>
    numberHere(USER_BY_DIGIT[digits.slice(-1)] ?? DEMO_DIRECTOR),
  );
  return staff.find((member) => member.phone === digits) ?? staff.find((member) => member.id === id);
};

export const tokenOf = (user: User) => `session-${sessions.round}-${user.id}`;

export const findUser = (id: string, token: string): User | undefined =>
  staff.find((member) => String(member.id) === id && tokenOf(member) === token);

export const endSessions = () => {
  sessions.round += 1;
};
