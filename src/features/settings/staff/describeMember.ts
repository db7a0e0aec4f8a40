import type { StaffMember } from '@/store/staff/reducer';

type Facts = Pick<StaffMember, 'id' | 'role'>;

/** What the form of an employee, or of somebody new, offers to the user with `ownID`. */
export const describeMember = (member: Facts | undefined, role: number, ownID: number) => ({
  /** Nobody takes the own place in the shop away. */
  canBeRemoved: !!member && member.id !== ownID,
  /** With another role one has other tabs, and may not get back. */
  isOwnRole: !!member && member.id === ownID && role !== member.role,
});
