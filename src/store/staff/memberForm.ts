import type { StaffMember } from '@/store/staff/reducer';
import { getMemberByPhone, getStaffItem } from '@/store/staff/selectors';
import * as staffActions from '@/store/staff/staffActions';
import { holdsPhone } from '@/store/changes/holds';
import { defineForm } from '@/store/unfinished/defineForm';

interface Member {
  phone: string;
  /** 0 while none is chosen. */
  role: number;
}

const describe = ({ phone = '', role = 0 }: Partial<StaffMember> = {}): Member => ({ phone, role });

/** Takes somebody on by phone number, or gives an employee another role. */
export const memberForm = defineForm({
  name: 'employee',
  read: staffActions.fetch,
  record: (state, id: number | undefined, typed?: Partial<Member>): Member | undefined => {
    if (!id) return describe(getMemberByPhone(state, typed?.phone));
    const known = getStaffItem(state, id);
    return known && describe(known);
  },
  isReached: holdsPhone('phone'),
  send: ({ phone, role }) => staffActions.save({ phone, role }),
});
