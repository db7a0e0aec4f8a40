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

  // Whoever is writing when the question counts as answered finishes that first.
  const [status, setStatus] = useState(ticket.status);
  const isWriting = !!status && status !== ANSWERED && ticket.status === ANSWERED && text !== '';
  if (status !== ticket.status && !isWriting) setStatus(ticket.status);

  if (isWithTickets && (type === TYPES.SUPPORT || String(id) === String(helpChat))) {
    if (!status) return <EmptyTicketState inputText={text} />;
    if (status === ANSWERED) return <TicketRatingRow ticket={ticket} />;
  }
  return <ChatInput chatID={id} text={text} onTextChanged={setText} />;
}
