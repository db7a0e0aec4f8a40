import { ROLES } from '@/store/role/reducer';

import { canRemove, changesOwnRole } from './memberRules';

const { SHOP_DIRECTOR, COURIER } = ROLES;
const me = { id: 101, role: SHOP_DIRECTOR };
const other = { id: 102, role: SHOP_DIRECTOR };

test('everybody can be removed but oneself', () => {
  expect([canRemove(other, me.id), canRemove(me, me.id)]).toEqual([true, false]);
});

test.each([
  ['oneself as before', me, SHOP_DIRECTOR, false],
  ['oneself otherwise', me, COURIER, true],
  ['somebody else otherwise', other, COURIER, false],
  ['somebody new', undefined, COURIER, false],
])('naming %s takes the own rights: %p', (_name, member, role, isOwn) => {
  expect(changesOwnRole(member, role, me.id)).toBe(isOwn);
});
