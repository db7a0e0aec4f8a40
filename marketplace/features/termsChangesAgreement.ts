import { ok, type Feature } from '../api';
import { agree, agreementOf, changedDocuments, NOTHING, putOff } from '../state/termsChangesAgreement';

export const termsChangesAgreement: Feature = (api) => {
  api.get('second', 'manager/updatedDocuments/', ({ user }) => {
    const agreement = agreementOf(user);
    return ok({ ...agreement, docs: agreement.status === NOTHING ? [] : changedDocuments });
  });
  api.post('second', 'manager/documentAgree/', ({ user }) => ok(agree(user)));
  api.post('second', 'manager/documentDismiss/', ({ user }) => ok(putOff(user)));
};
