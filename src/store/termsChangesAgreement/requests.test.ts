import type { AppAction } from '@/core/store/types';
import { AGREEMENT_STATUS } from '@/store/termsChangesAgreement/reducer';
import * as terms from '@/store/termsChangesAgreement/selectors';
import * as termsChangesAgreementActions from '@/store/termsChangesAgreement/termsChangesAgreementActions';
import type { AppThunk } from '@/store/types';
import { freshShop } from '@/test/freshShop';
import { requestOf } from '@/test/requestOf';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();

/** Sends the request and tells where it went. */
const send = async (action: AppThunk | AppAction) =>
  (await requestOf(() => shop.dispatch(action as AppAction)))?.to;

test('a shop agrees to changed terms', async () => {
  expect(shop.read(terms.getTermsChangesAgreementStatus)).toBe(AGREEMENT_STATUS.WAITING);
  expect(await send(termsChangesAgreementActions.fetch())).toBe('GET second manager/updatedDocuments/');
  expect(shop.read(terms.getTermsChangesAgreementItems)).toHaveLength(3);
  expect(await send(termsChangesAgreementActions.accept())).toBe('POST second manager/documentAgree/');
  expect(shop.read(terms.getTermsChangesAgreementStatus)).toBe(AGREEMENT_STATUS.EMPTY);
  expect(shop.read(terms.getTermsChangesAgreementItems)).toEqual([]);
});

test('changed terms can be put off until a date', async () => {
  await shop.enterAs('manager');
  expect(shop.read(terms.getTermsChangesAgreementExpireDate)).toBeUndefined();
  expect(await send(termsChangesAgreementActions.skip())).toBe('POST second manager/documentDismiss/');
  expect(Number(shop.read(terms.getTermsChangesAgreementExpireDate))).toBeGreaterThan(Date.now() / 1000);
});
