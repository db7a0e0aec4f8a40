import { defineChange } from '@/store/changes/defineChange';
import * as staffActions from '@/store/staff/staffActions';

/** Takes an employee off the staff. */
export const memberRemoval = defineChange({
  name: 'employee removal',
  about: (id) => id,
  read: staffActions.fetch,
  record: ({ staff }, id) => staff && { isThere: staff.some((member) => member.id === id) },
  // Whoever removes them has them before their eyes.
  held: () => ({ isThere: true }),
  wish: (_id: number) => ({ isThere: false }),
  send: (id) => staffActions.remove(id),
});
