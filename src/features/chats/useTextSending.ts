import { useRef } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { tellFailure } from '@/core/request/tellFailure';
import type { RequestAction } from '@/core/store/types';
import { dropSent } from '@/store/chatDrafts/chatDraftActions';
import { awaitNews, renewOpenChat } from '@/store/chats/chatActions';
import type { ChatID } from '@/store/chats/chatRecords';
import { isOwnSender } from '@/store/chats/renewChat';
import { getChatItemMessages_APIS } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useRequest } from '@/store/useRequest';
import { useChange } from '@/ui/time/useChange';

interface Sent {
  text: string;
  /** As it stood in the field. */
  typed: string;
  /** The newest message at that time. */
  after?: ChatID;
  isLost?: boolean;
  isDone?: boolean;
}

const getNewest =
  (chatID: ChatID): AppThunk<ChatID | undefined> =>
  (_dispatch, getState) =>
    getChatItemMessages_APIS(getState(), chatID)[0]?.message_id;

const isShown =
  (chatID: ChatID, { text, after }: Sent): AppThunk<boolean> =>
  (_dispatch, getState) => {
    const messages = getChatItemMessages_APIS(getState(), chatID);
    const end = messages.findIndex(({ message_id: id }) => id === after);
    const news = end < 0 ? messages : messages.slice(0, end);
    return news.some((message) => message.text === text && isOwnSender(message.sender_type));
  };

/**
 * Sends what was typed for a chat, and takes it out of the draft once it is there. A text whose answer was lost may have
 * arrived all the same. Then the chat shows it, and nobody is asked to send it once more.
 */
export function useTextSending(chatID: ChatID, onSent: () => void) {
  const dispatch = useAppDispatch();
  const last = useRef<Sent>(undefined);
  const send = useRequest({
    async tell(reason) {
      if (!reason) await dispatch(renewOpenChat(chatID));
      if (!last.current || !dispatch(isShown(chatID, last.current))) tellFailure(reason);
    },
  });

  const finish = (sent: Sent) => {
    if (sent.isDone) return;
    sent.isDone = true;
    dispatch(dropSent(chatID, sent.typed));
    onSent();
  };
  const finishLost = () => {
    const sent = last.current;
    if (sent?.isLost && dispatch(isShown(chatID, sent))) finish(sent);
  };
  useChange(
    useAppSelector((state) => getChatItemMessages_APIS(state, chatID)),
    finishLost,
  );

  return async (request: RequestAction, typed: string) => {
    const expectNews = dispatch(awaitNews(chatID));
    const sent: Sent = { text: typed.trim(), typed, after: dispatch(getNewest(chatID)) };
    last.current = sent;
    const answer = await send(request);
    if (didSucceed(answer)) {
      finish(sent);
      expectNews();
    } else if (!answer) {
      sent.isLost = true;
      finishLost();
    }
  };
}
