import { ROLES } from '@/store/role/reducer';

import { describeMember } from './describeMember';

const { SHOP_DIRECTOR, COURIER } = ROLES;
const me = { id: 101, role: SHOP_DIRECTOR };
const other = { id: 102, role: SHOP_DIRECTOR };

test.each([
  ['oneself as before', me, SHOP_DIRECTOR, false, false],
  ['oneself otherwise', me, COURIER, false, true],
  ['somebody else as before', other, SHOP_DIRECTOR, true, false],
  ['somebody else otherwise', other, COURIER, true, false],
  ['somebody new', undefined, COURIER, false, false],
])('naming %s', (_name, member, role, canBeRemoved, isOwnRole) => {
  expect(describeMember(member, role, me.id)).toEqual({ canBeRemoved, isOwnRole });
});
