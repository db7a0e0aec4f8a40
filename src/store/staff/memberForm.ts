import { phoneKey } from '@/store/staff/phoneKey';
import type { StaffMember } from '@/store/staff/reducer';
import { getShopStaff, getStaffItem } from '@/store/staff/selectors';
import * as staffActions from '@/store/staff/staffActions';
import { holds } from '@/store/changes/holds';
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
    const known = getStaffItem(state, id);
    if (id) return known && describe(known);
    const phone = phoneKey(typed?.phone);
    return describe(
      phone ? getShopStaff(state).find((member) => phoneKey(member.phone) === phone) : undefined,
    );
  },
  isReached: (held, wish, field) =>
    field === 'phone' ? phoneKey(held.phone) === phoneKey(wish.phone) : holds(held[field], wish[field]),
  send: ({ phone, role }) => staffActions.save({ phone, role }),
});
