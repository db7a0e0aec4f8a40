import { anything } from '@/core/answers/readers';
import { defineRequest } from '@/core/request/defineRequest';
import { encodeForm } from '@/core/request/encodeForm';
import { DISPUTE_ACCEPT, DISPUTE_DELIVERED, DISPUTE_REFUSE, DISPUTE_SOLVED } from '@/core/store/actionTypes';
import type { ChatID } from '@/store/chats/chatRecords';

const acceptance = defineRequest(DISPUTE_ACCEPT, anything);
const refusal = defineRequest(DISPUTE_REFUSE, anything);
const solution = defineRequest(DISPUTE_SOLVED, anything);
const delivery = defineRequest(DISPUTE_DELIVERED, anything);

const decide = (decision: 1 | 2, orderID: ChatID) => ({
  endpoint: 'dispute/shopDecision/',
  data: encodeForm({ decision, orderID }),
  useAPIS: true,
});

/** The shop agrees with what the customer wants. */
export const accept = (orderID: ChatID) => acceptance(decide(1, orderID));
export const refuse = (orderID: ChatID) => refusal(decide(2, orderID));

/** The shop says that it is settled; the customer has the last word. */
export const solved = (orderID: ChatID) =>
  solution({ endpoint: 'dispute/shopSolved/', data: encodeForm({ orderID }), useAPIS: true });
export const delivered = (orderID: ChatID) =>
  delivery({ endpoint: 'dispute/shopDelivered/', data: encodeForm({ orderID }), useAPIS: true });
