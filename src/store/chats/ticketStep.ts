import { defineChange } from '@/store/changes/defineChange';
import { readChat } from '@/store/chats/chatActions';
import type { ChatID, ServerChat, SupportTicket } from '@/store/chats/chatRecords';
import { getTicketData } from '@/store/chats/selectors';
import { rateTicket, reopenTicket } from '@/store/chats/ticketActions';

interface Step {
  /** The support's chat. */
  chatID: ChatID;
  ticketID: ChatID;
  /** From 1 to 5; without it the question is asked once more. */
  rating?: number;
}

/** A question that was rated is over: the chat doesn't name it any more. */
const OVER = 'over';

const describe = ({ ticket_id: id, status }: SupportTicket = {}, { ticketID }: Step) => ({
  status: String(id) === String(ticketID) && status ? status : OVER,
});

/** What the shop says of the support's answer. */
export const ticketStep = defineChange({
  name: 'ticket step',
  about: ({ ticketID }) => ticketID,
  read: readChat,
  record: ({ ticket }: ServerChat, step) => describe(ticket, step),
  held: (state, step) => describe(getTicketData(state), step),
  wish: ({ rating }: Step) => ({ status: rating ? OVER : 'open' }),
  send: ({ ticketID, rating }) => (rating ? rateTicket(ticketID, rating) : reopenTicket(ticketID)),
});
