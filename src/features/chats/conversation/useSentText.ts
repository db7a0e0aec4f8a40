import { useMemo, useRef } from 'react';

import { dropSent } from '@/store/chatDrafts/chatDraftActions';
import type { ChatID, ChatMessage } from '@/store/chats/chatRecords';
import { isOwnSender } from '@/store/chats/renewChat';
import { getChatItemMessages_APIS } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useChange } from '@/ui/time/useChange';

interface Sent {
  text: string;
  /** As it stood in the field. */
  typed: string;
  /** The newest message at that time. */
  after?: ChatID;
  hasArrived?: boolean;
  isLost?: boolean;
}

const isAmong = (messages: ChatMessage[], { text, after }: Sent) => {
  const end = messages.findIndex(({ message_id: id }) => id === after);
  const news = end < 0 ? messages : messages.slice(0, end);
  return news.some((message) => message.text === text && isOwnSender(message.sender_type));
};

/**
 * A text whose answer was lost may have arrived all the same. Then the chat shows it, before or after the loss, and the
 * field must not offer it once more.
 */
export function useSentText(chatID: ChatID) {
  const dispatch = useAppDispatch();
  const sent = useRef<Sent>(undefined);
  const messages = useAppSelector((state) => getChatItemMessages_APIS(state, chatID));
  const newest = useRef(messages[0]);

  useChange(messages, () => {
    [newest.current] = messages;
    if (!sent.current || sent.current.hasArrived || !isAmong(messages, sent.current)) return;
    sent.current.hasArrived = true;
    if (sent.current.isLost) dispatch(dropSent(chatID, sent.current.typed));
  });
  return useMemo(
    () => ({
      begin(text: string, typed: string) {
        sent.current = { text, typed, after: newest.current?.message_id };
      },
      hasArrived: () => !!sent.current?.hasArrived,
      lose() {
        if (!sent.current) return;
        sent.current.isLost = true;
        if (sent.current.hasArrived) dispatch(dropSent(chatID, sent.current.typed));
      },
    }),
    [chatID, dispatch],
  );
}
