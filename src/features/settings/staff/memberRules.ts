import type { StaffMember } from '@/store/staff/reducer';

type Member = Pick<StaffMember, 'id' | 'role'>;

/** Nobody takes the own place in the shop away. */
export const canRemove = (member: Member, ownID: number) => member.id !== ownID;

/** With another role one has other tabs, and may not get back. */
export const changesOwnRole = (member: Member | undefined, role: number, ownID: number) =>
  !!member && member.id === ownID && role !== member.role;
