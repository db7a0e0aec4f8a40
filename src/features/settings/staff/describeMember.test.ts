import { ROLES } from '@/store/role/reducer';

import { describeMember } from './describeMember';

const { SHOP_DIRECTOR, COURIER } = ROLES;
const me = { id: 101, role: SHOP_DIRECTOR };
const other = { id: 102 };

test.each([
  ['oneself as before', { member: me, role: SHOP_DIRECTOR }, false, false],
  ['oneself otherwise', { member: me, role: COURIER }, false, true],
  ['somebody else as before', { member: other, role: SHOP_DIRECTOR }, true, false],
  ['somebody else otherwise', { member: other, role: COURIER }, true, false],
  ['somebody new', { role: COURIER }, false, false],
  ['somebody new with one’s own phone', { typed: me, role: COURIER }, false, true],
  ['somebody new with the phone of somebody else', { typed: other, role: COURIER }, false, false],
])('naming %s', (_name, named, canBeRemoved, isOwnRole) => {
  expect(describeMember({ ...named, own: me })).toEqual({ canBeRemoved, isOwnRole });
});
