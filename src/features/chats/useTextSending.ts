import type { RequestAction } from '@/core/store/types';
import { dropSent } from '@/store/chatDrafts/chatDraftActions';
import type { ChatID } from '@/store/chats/chatRecords';
import { useAppDispatch } from '@/store/hooks';

import { useChatSending } from './useChatSending';

/** Sends what was typed for a chat, and takes it out of the draft once it is there. */
export function useTextSending(chatID: ChatID, onSent: () => void) {
  const dispatch = useAppDispatch();
  const send = useChatSending(chatID);
  return async (request: RequestAction, typed: string) => {
    const text = typed.trim();
    const finish = () => {
      dispatch(dropSent(chatID, typed));
      onSent();
    };
    if (await send(request, (message) => message.text === text, finish)) finish();
  };
}
