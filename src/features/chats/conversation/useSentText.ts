import { useMemo, useRef } from 'react';

import { dropSent } from '@/store/chatDrafts/chatDraftActions';
import type { ChatID } from '@/store/chats/chatRecords';
import { getChatItemLastMessage_APIS } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useChange } from '@/ui/time/useChange';

interface Sent {
  text: string;
  /** As it stood in the field. */
  typed: string;
  hasArrived?: boolean;
  isLost?: boolean;
}

/**
 * A text whose answer was lost may have arrived all the same. Then the chat shows it, before or after the loss, and the
 * field must not offer it once more.
 */
export function useSentText(chatID: ChatID) {
  const dispatch = useAppDispatch();
  const sent = useRef<Sent>(undefined);
  const last = useAppSelector((state) => getChatItemLastMessage_APIS(state, chatID));

  useChange(last, () => {
    if (!sent.current || last?.text !== sent.current.text) return;
    sent.current.hasArrived = true;
    if (sent.current.isLost) dispatch(dropSent(chatID, sent.current.typed));
  });
  return useMemo(
    () => ({
      begin(text: string, typed: string) {
        sent.current = { text, typed };
      },
      lose() {
        if (!sent.current) return;
        sent.current.isLost = true;
        if (sent.current.hasArrived) dispatch(dropSent(chatID, sent.current.typed));
      },
    }),
    [chatID, dispatch],
  );
}
