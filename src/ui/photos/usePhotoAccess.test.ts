import { permissionsRecord } from '@/platform/permissions/playedPermissions';
import type { PermissionStatus } from '@/platform/permissions/types';

import { hasPhotoAccess } from './usePhotoAccess';

test.each<[PermissionStatus, PermissionStatus, boolean, number]>([
  ['granted', 'blocked', true, 0],
  ['limited', 'blocked', true, 0],
  ['blocked', 'granted', false, 0],
  ['unavailable', 'granted', false, 0],
  ['denied', 'granted', true, 1],
  ['denied', 'limited', true, 1],
  ['denied', 'denied', false, 1],
])('a library held "%s" whose question is answered "%s"', async (held, answer, hasAccess, questions) => {
  permissionsRecord.asked = [];
  permissionsRecord.states = { photos: held };
  permissionsRecord.answers = { photos: answer };
  expect(await hasPhotoAccess('gallery')).toBe(hasAccess);
  expect(permissionsRecord.asked).toHaveLength(questions);
});
