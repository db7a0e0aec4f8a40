import {
  CHATS_TICKET_RESET_CENT,
  CHATS_TICKET_UPDATE,
  CHATS_TICKET_UPDATE_CENT,
} from '@/core/store/actionTypes';
import type { Told } from '@/core/answers/lay';
import { encodeForm } from '@/core/request/encodeForm';
import type { ChatID, SupportTicket } from '@/store/chats/chatRecords';
import { ticketOpening, ticketRating, ticketReopening } from '@/store/chats/chatRequests';

/** Asks the support a new question; the ticket arrives over the live channel. */
export const createTicket = (questionType: number, message: string) =>
  ticketOpening({
    endpoint: 'ticket/create/',
    data: encodeForm({ message, question_type: questionType }),
    useAPIS: true,
  });

export const reopenTicket = (ticketId: ChatID | undefined) =>
  ticketReopening({ endpoint: `ticket/reopen/?${encodeForm({ ticketId })}`, method: 'put', useAPIS: true });

export const rateTicket = (ticketId: ChatID | undefined, rating: number) =>
  ticketRating({
    endpoint: `ticket/addRating/?${encodeForm({ ticketId, rating })}`,
    method: 'put',
    useAPIS: true,
  });

export const updateTicket = (ticket?: SupportTicket | null) => ({
  type: CHATS_TICKET_UPDATE,
  payload: { data: ticket },
});

/** Takes the changed fields of a ticket from the live channel. */
export const updateTicketCent = (ticket?: Told<SupportTicket>) => ({
  type: CHATS_TICKET_UPDATE_CENT,
  payload: { data: ticket },
});

export const resetTicketCent = () => ({ type: CHATS_TICKET_RESET_CENT });
