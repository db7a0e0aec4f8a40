import type { StaffMember } from '@/store/staff/reducer';

interface Facts {
  /** Whom the form was opened for; nobody when it takes somebody on. */
  member?: Pick<StaffMember, 'id'>;
  /** Whose phone number has been typed for somebody new. */
  typed?: Pick<StaffMember, 'id'>;
  /** As chosen. */
  role: number;
  /** The user. */
  own: Pick<StaffMember, 'id'> & { role: number };
}

/** What the form of an employee, or of somebody new, offers. */
export const describeMember = ({ member, typed, role, own }: Facts) => ({
  /** Nobody takes the own place in the shop away. */
  canBeRemoved: !!member && member.id !== own.id,
  /** With another role one has other tabs, and may not get back. */
  isOwnRole: (member ?? typed)?.id === own.id && role !== own.role,
});
