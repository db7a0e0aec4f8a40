import type { AppAction } from '@/core/store/types';
import * as terms from '@/store/termsChangesAgreement/selectors';
import * as termsChangesAgreementActions from '@/store/termsChangesAgreement/termsChangesAgreementActions';
import type { AppThunk, RootState } from '@/store/types';
import { freshShop } from '@/test/freshShop';
import { requestOf } from '@/test/requestOf';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();

/** Sends the request and tells where it went. */
const send = async (action: AppThunk | AppAction) =>
  (await requestOf(() => shop.dispatch(action as AppAction)))?.to;

test('a shop agrees to changed terms', async () => {
  expect(shop.read(terms.getTermsState)).toBe('put off');
  expect(await send(termsChangesAgreementActions.fetch())).toBe('GET second manager/updatedDocuments/');
  expect(shop.read(terms.getTermsChangesAgreementItems)).toHaveLength(3);
  expect(await send(termsChangesAgreementActions.accept())).toBe('POST second manager/documentAgree/');
  expect(shop.read(terms.getTermsState)).toBe('agreed');
  expect(shop.read(terms.getTermsChangesAgreementItems)).toEqual([]);
});

test('changed terms can be put off until a date', async () => {
  await shop.enterAs('manager');
  expect(shop.read(terms.getTermsState)).toBe('new');
  expect(await send(termsChangesAgreementActions.skip())).toBe('POST second manager/documentDismiss/');
  expect(Number(shop.read(terms.getTermsChangesAgreementExpireDate))).toBeGreaterThan(Date.now() / 1000);
});

test.each([
  [1, undefined, 'agreed'],
  [2, undefined, 'new'],
  [2, '1780000000', 'put off'],
  [3, undefined, 'overdue'],
  [3, '1780000000', 'overdue'],
])('changed terms of status %i that may wait until %s are %s', (status, dismiss_expire_at, expected) => {
  const info = { status, dismiss_expire_at };
  expect(terms.getTermsState({ termsChangesAgreement: { info } } as RootState)).toBe(expected);
});
