import { ROLES } from '@/store/role/reducer';
import type { RootState } from '@/store/types';
import { PullUp } from '@/ui/windows/PullUp';

import { chooseSheet } from './chooseSheet';

const { PERMISSIONS_GEO_REQUEST: GEO, PERMISSIONS_NOTIF_REQUEST: NOTIF } = PullUp.UID;
const { COURIER, SHOP_DIRECTOR } = ROLES;

test.each([
  ['a courier without either', COURIER, 'denied', 'denied', false, GEO],
  ['a courier who can be followed', COURIER, 'granted', 'denied', false, NOTIF],
  ['a courier with both', COURIER, 'granted', 'granted', false, undefined],
  ['a director, who is never followed', SHOP_DIRECTOR, 'denied', 'denied', true, NOTIF],
  ['a director whose shop isn’t known yet', SHOP_DIRECTOR, 'denied', 'denied', false, undefined],
  ['a director with notifications', SHOP_DIRECTOR, 'denied', 'granted', true, undefined],
])('%s is asked for the permission that is missed most', (_who, role, geo, notif, isKnown, sheet) => {
  const state = {
    role: { role },
    permissions: { geo: { status: geo }, notif: { status: notif, lastCheck: 0 } },
    shop: { moderation: { wasModerationFetched: isKnown } },
  };
  expect(chooseSheet(state as unknown as RootState)).toBe(sheet);
});
