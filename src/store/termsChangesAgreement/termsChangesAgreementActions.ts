import { agreement, changedTerms, putOff } from '@/store/termsChangesAgreement/termsChangesAgreementRequests';
import { withNews } from '@/store/withNews';

export const fetch = () =>
  changedTerms({ endpoint: 'manager/updatedDocuments/', method: 'get', useAPIS: true });

export const accept = () => agreement({ endpoint: 'manager/documentAgree/', useAPIS: true });

/** Puts the agreement off; the server answers until when. */
export const skip = () => withNews(putOff({ endpoint: 'manager/documentDismiss/', useAPIS: true }), fetch());
