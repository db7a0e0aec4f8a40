import type { DisputeRecord } from '@/store/chats/chatRecords';

import { DELIVERY_TYPE, getDeliveryType, isOutcomeRefund, isPaidByCash } from './disputeState';
import type { NoticeId } from './DisputeNoticePullUp';

/** What follows now that the shop has agreed: it brings something, or the refund leaves its balance. */
export function findNotice(dispute: DisputeRecord): NoticeId | undefined {
  const delivery = getDeliveryType(dispute);
  if (delivery === DELIVERY_TYPE.REPLACEMENT) return 'DISPUTE_REPLACE';
  if (delivery === DELIVERY_TYPE.COMPLIMENT) return 'DISPUTE_COMPL';
  return isOutcomeRefund(dispute.outcomeInt) && !isPaidByCash(dispute) ? 'DISPUTE_ACCEPT_CASH' : undefined;
}
