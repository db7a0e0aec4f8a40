import { AUTH_CHECK, AUTH_LOGIN, REGISTRATION_SUBMIT } from '@/core/store/actionTypes';
import { ROLES, role } from '@/store/role/reducer';
import { updater } from '@/store/updater/reducer';
import { userNew } from '@/store/userNew/reducer';
import { staffList } from '@/store/staff/staffRequests';
import { answerTo } from '@/test/answerTo';

const answer = (type: string, result?: unknown) => ({
  type: `${type}_FULFILLED`,
  payload: { data: { result } },
});

test.each([
  ['1', true],
  [1, true],
  ['0', false],
  [undefined, false],
])('statuses may be skipped with %p: %s', (canSkipStatuses, expected) => {
  expect(userNew(undefined, answer(AUTH_LOGIN, { canSkipStatuses })).canSkipStatuses).toBe(expected);
});

test.each([
  ['//pictures.example/1.png', 'https://pictures.example/1.png'],
  ['https://pictures.example/1.png', 'https://pictures.example/1.png'],
  [undefined, ''],
])('the photo %p is loaded from "%s"', (photo, expected) => {
  expect(userNew(undefined, answer(AUTH_LOGIN, { photo })).photo).toBe(expected);
});

test('an answer without a result changes nothing', () => {
  const user = userNew(undefined, answer(AUTH_LOGIN, { name: 'Olivia', currency: 'EUR' }));
  expect(userNew(user, answer(AUTH_CHECK))).toEqual(user);
});

test('roles are whole numbers', () => {
  expect(role(undefined, answer(AUTH_LOGIN, { role: '7' })).role).toBe(ROLES.FLORIST);
  expect(role(undefined, answer(REGISTRATION_SUBMIT, { role: 3 })).role).toBe(ROLES.SHOP_DIRECTOR);
  const { items } = role(
    undefined,
    answerTo(staffList, { roles: [{ value: '6', title: 'Courier', desc: '' }] }),
  );
  expect(items).toEqual({ 6: { value: 6, title: 'Courier', desc: '' } });
});

test('what an answer doesn’t say about the version stays', () => {
  const old = updater(undefined, answer(AUTH_CHECK, { has_new_version: 1, is_deprecated_version: 1 }));
  expect(updater(old, answer(AUTH_CHECK, { has_new_version: 0 }))).toEqual({
    hasNew: 0,
    actual: '',
    showDeprecatedVersionModal: 1,
  });
});
