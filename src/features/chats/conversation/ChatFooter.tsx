import { useState } from 'react';

import type { ChatItem } from '@/store/chats/chatRecords';
import { TYPES } from '@/store/chats/chatTypes';
import { getChatHelpID, getTicketData, isChatsTicketEnabled } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';

import { EmptyTicketState } from '../ticket/EmptyTicketState';
import { TicketRatingRow } from '../ticket/TicketRatingRow';
import { ChatInput } from './ChatInput';
import { useChatDraft } from './useChatDraft';

/** The support has answered: the shop may rate that, or ask on. */
const ANSWERED = 'answered';

/** Below the messages: the field, or in the support's chat what becomes of a question there. */
export function ChatFooter({ chat: { id, type } }: { chat: ChatItem }) {
  const helpChat = useAppSelector(getChatHelpID);
  const isWithTickets = useAppSelector(isChatsTicketEnabled);
  const ticket = useAppSelector(getTicketData);
  const { text, setText } = useChatDraft(id);

  const isAnswered = ticket.status === ANSWERED;
  // Whoever has something to write then goes on with it, also after having emptied the field.
  const [isWriting, setWriting] = useState(false);
  const isGoingOn = isAnswered && (isWriting || text !== '');
  if (isGoingOn !== isWriting) setWriting(isGoingOn);

  if (isWithTickets && (type === TYPES.SUPPORT || String(id) === String(helpChat))) {
    if (!ticket.status) return <EmptyTicketState inputText={text} />;
    if (isAnswered && !isGoingOn) return <TicketRatingRow chatID={id} ticketID={ticket.ticket_id ?? ''} />;
  }
  return <ChatInput chatID={id} text={text} onTextChanged={setText} />;
}
