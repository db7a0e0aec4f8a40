import { fail, ok, type ApiRequest, type Feature } from '../api';
import { answerSoon, say } from '../conversation';
import { live } from '../live';
import { chatsOf, nextTicketID } from '../state/chats';
import type { Chat, Ticket } from '../state/Chat';

const SHORTEST_QUESTION = 10;

const supportChatOf = (shopId: number) => chatsOf(shopId).find(({ type }) => type === 'shops')!;

function change(chat: Chat, ticket: Ticket) {
  chat.ticket = ticket;
  live.publish(chat.shopId, 'ticket-update', { ticket });
}

function open({ user, text }: ApiRequest) {
  const question = text('message').trim();
  if (question.length < SHORTEST_QUESTION)
    return fail('Tell us a little more', { fields: { message: 'Too short' } });
  const chat = supportChatOf(user.shopId);
  change(chat, { ticket_id: nextTicketID(), status: 'open' });
  say(chat, { id: user.id, type: 'manager', name: user.name, photo: user.photo }, question);
  answerSoon(chat);
  return ok();
}

/** Answers with the shop's chat when its ticket is the one that the request names. */
const withTicket =
  (work: (chat: Chat, ticket: Ticket, request: ApiRequest) => void) => (request: ApiRequest) => {
    const chat = supportChatOf(request.user.shopId);
    if (chat.ticket?.ticket_id !== request.number('ticketId')) return fail('This question is closed');
    work(chat, chat.ticket, request);
    return ok();
  };

export const tickets: Feature = (api) => {
  api.post('second', 'ticket/create/', open);
  api.put(
    'second',
    'ticket/reopen/',
    withTicket((chat, ticket) => {
      change(chat, { ...ticket, status: 'open' });
      answerSoon(chat);
    }),
  );
  api.put(
    'second',
    'ticket/addRating/',
    withTicket((chat) => {
      chat.ticket = undefined;
      live.publish(chat.shopId, 'ticket-delete');
    }),
  );
};
