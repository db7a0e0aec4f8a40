import {
  AUTH_LOGIN,
  PERMISSIONS_GEO_REPORT,
  PERMISSIONS_GEO_REQUEST,
  PERMISSIONS_GEO_UPDATE,
  PERMISSIONS_NOTIF_REQUEST,
  PERMISSIONS_NOTIF_SKIP,
  PERMISSIONS_NOTIF_UPDATE,
} from '@/core/store/actionTypes';
import type { AppAction } from '@/core/store/types';
import { permissions, type PermissionsState } from '@/store/permissions/reducer';
import { isPermissionNotifRequestableByTime, shouldShowNotifBanner } from '@/store/permissions/selectors';
import type { RootState } from '@/store/types';

const HOUR = 60 * 60 * 1000;

const after = (...actions: AppAction[]) =>
  actions.reduce<PermissionsState | undefined>(permissions, undefined) as PermissionsState;
const rootOf = (state: PermissionsState) => ({ permissions: state }) as RootState;

beforeEach(() => jest.useFakeTimers({ now: 1_700_000_000_000 }));
afterEach(() => jest.useRealTimers());

test('a granted permission settles the banner for good', () => {
  const granted = after({ type: PERMISSIONS_NOTIF_REQUEST, payload: { status: 'granted' } });
  const revoked = permissions(granted, { type: PERMISSIONS_NOTIF_UPDATE, payload: { status: 'denied' } });
  expect(revoked.notif).toMatchObject({ status: 'denied', bannerShowed: true });
  expect(shouldShowNotifBanner(rootOf(revoked))).toBe(false);
});

test.each([
  [71, false],
  [72, true],
])('%i hours after a refusal the question may be put again: %s', (hours, expected) => {
  const state = after({ type: PERMISSIONS_NOTIF_SKIP });
  jest.advanceTimersByTime(hours * HOUR);
  expect(isPermissionNotifRequestableByTime(rootOf(state))).toBe(expected);
});

test('a way through the system’s settings keeps the status, a report without one keeps the reported', () => {
  const report = (meta?: AppAction['meta']) => ({ type: `${PERMISSIONS_GEO_REPORT}_FULFILLED`, meta });
  const state = after(
    { type: PERMISSIONS_GEO_UPDATE, payload: { status: 'blocked' } },
    { type: PERMISSIONS_GEO_REQUEST, payload: { skipped: true } },
    report({ status: 2 }),
    report(),
  );
  expect(state.geo).toEqual({ status: 'blocked', isSkipped: true, reportedStatus: 2 });
  // The server still has to learn it of the next user of the phone.
  const next = permissions(state, { type: `${AUTH_LOGIN}_FULFILLED` });
  expect(next.geo).toEqual({ status: 'blocked', isSkipped: true, reportedStatus: 0 });
});
