import { keep } from '../keep';
import { staff, type StaffMember } from './staff';

export type User = StaffMember;

/** A phone number's last digit chooses who logs in; every other digit is the director. */
const USER_BY_DIGIT: Record<string, number> = { 4: 102, 6: 103, 7: 105, 9: 107 };
const DEMO_DIRECTOR = 101;

// Tokens of an older round are lost. A restarted server counts from the same start again,
// so a developer stays logged in.
const sessions = keep(() => ({ round: 1 }));

export const findUserByPhone = (phone: string) => {
  const digits = phone.replace(/\D/g, '');
  return (
    staff.find((member) => member.phone === digits) ??
    staff.find((member) => member.id === (USER_BY_DIGIT[digits.slice(-1)] ?? DEMO_DIRECTOR))
  );
};

export const tokenOf = (user: User) => `session-${sessions.round}-${user.id}`;

export const findUser = (id: string, token: string): User | undefined =>
  staff.find((member) => String(member.id) === id && tokenOf(member) === token);

export const endSessions = () => {
  sessions.round += 1;
};
