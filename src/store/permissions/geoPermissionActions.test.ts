import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { readGeoStatus } from '@/store/permissions/geoPermissionActions';
import { store } from '@/store/store';

test.each<[typeof device.platform, PermissionStatus, PermissionStatus, PermissionStatus]>([
  ['ios', 'blocked', 'granted', 'granted'],
  ['ios', 'blocked', 'denied', 'blocked'],
  // It can still be asked for.
  ['ios', 'denied', 'granted', 'denied'],
  ['android', 'blocked', 'granted', 'blocked'],
])('on %s, "always" %s and "in use" %s count as %s', async (platform, always, inUse, expected) => {
  jest.replaceProperty(device, 'platform', platform);
  jest
    .spyOn(permissions, 'check')
    .mockImplementation(async (kind) => (kind === 'locationAlways' ? always : inUse));
  expect(await store.dispatch(readGeoStatus())).toBe(expected);
});
