import { fail, ok, type ApiRequest, type Feature } from '../api';
import { judgeSoon, updateDispute } from '../conversation';
import { chatsOf } from '../state/chats';
import type { Chat, Dispute } from '../state/Chat';

const DECISIONS = [1, 2];

/** Answers about the open dispute of the order that the request names. */
const withDispute =
  (work: (chat: Chat, dispute: Dispute, request: ApiRequest) => string | void) => (request: ApiRequest) => {
    const chat = chatsOf(request.user.shopId).find(
      ({ dispute }) => Number(dispute?.order_id) === request.number('orderID'),
    );
    if (chat?.dispute?.closed !== '0') return fail('This dispute is closed');
    const refusal = work(chat, chat.dispute, request);
    return refusal ? fail(refusal) : ok();
  };

/** A customer contests an order: the shop decides, settles it and reports, the customer has the last word. */
export const disputes: Feature = (api) => {
  api.post(
    'second',
    'dispute/shopDecision/',
    withDispute((chat, dispute, { number }) => {
      if (!DECISIONS.includes(number('decision'))) return 'Accept or decline';
      if (dispute.shop_agreed !== '0') return 'You have decided already';
      updateDispute(chat, { shop_agreed: String(number('decision')) });
    }),
  );
  api.post(
    'second',
    'dispute/shopSolved/',
    withDispute((chat) => {
      updateDispute(chat, { shop_solved: '1', client_solved: '0' });
      judgeSoon(chat);
    }),
  );
  api.post(
    'second',
    'dispute/shopDelivered/',
    withDispute((chat, dispute) => {
      if (dispute.shop_agreed !== '1') return 'Accept the outcome first';
      updateDispute(chat, { deliver: '1', client_solved: '0' });
      judgeSoon(chat);
    }),
  );
};
