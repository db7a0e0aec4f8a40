import { useRef } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { tellFailure } from '@/core/request/tellFailure';
import type { Outcome, RequestAction } from '@/core/store/types';
import { awaitNews, renewOpenChat } from '@/store/chats/chatActions';
import type { ChatID, ChatMessage } from '@/store/chats/chatRecords';
import { isOwnSender } from '@/store/chats/renewChat';
import { getChatItemMessages_APIS } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useRequest } from '@/store/useRequest';
import { useChange } from '@/ui/time/useChange';

type Request = RequestAction | AppThunk<Promise<Outcome | undefined>>;

interface Sent {
  isIt: (message: ChatMessage) => boolean;
  /** The newest message at that time. */
  after?: ChatID;
  /** Its answer was lost, and it has turned up all the same. */
  onFound: () => void;
  isLost?: boolean;
}

const getNewest =
  (chatID: ChatID): AppThunk<ChatID | undefined> =>
  (_dispatch, getState) =>
    getChatItemMessages_APIS(getState(), chatID)[0]?.message_id;

const isShown =
  (chatID: ChatID, { isIt, after }: Sent): AppThunk<boolean> =>
  (_dispatch, getState) => {
    const messages = getChatItemMessages_APIS(getState(), chatID);
    const end = messages.findIndex(({ message_id: id }) => id === after);
    const news = end < 0 ? messages : messages.slice(0, end);
    return news.some((message) => isOwnSender(message.sender_type) && isIt(message));
  };

/**
 * Sends a message into a chat, and resolves with whether the server has taken it. One whose answer was lost may have
 * arrived all the same. Then the chat shows it, and nobody is asked to send it once more.
 */
export function useChatSending(chatID: ChatID) {
  const dispatch = useAppDispatch();
  const last = useRef<Sent>(undefined);
  const send = useRequest({
    async tell(reason) {
      if (!reason) await dispatch(renewOpenChat(chatID));
      if (!last.current || !dispatch(isShown(chatID, last.current))) tellFailure(reason);
    },
  });

  const findLost = () => {
    const sent = last.current;
    if (!sent?.isLost || !dispatch(isShown(chatID, sent))) return;
    sent.isLost = false;
    sent.onFound();
  };
  useChange(
    useAppSelector((state) => getChatItemMessages_APIS(state, chatID)),
    findLost,
  );

  return async (request: Request, isIt: Sent['isIt'], onFound: () => void): Promise<boolean> => {
    const expectNews = dispatch(awaitNews(chatID));
    const sent: Sent = { isIt, onFound, after: dispatch(getNewest(chatID)) };
    last.current = sent;
    const answer = await send(request);
    if (didSucceed(answer)) {
      expectNews();
      return true;
    }
    sent.isLost = !answer;
    findLost();
    return false;
  };
}
