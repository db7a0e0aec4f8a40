import type { ChatMessage } from '@/store/chats/chatRecords';

const PAUSE = 5 * 60 * 1000;

export interface MessagePlace {
  /** The first of several messages that one sender has written in a row. */
  isFirstOfGroup: boolean;
  isLastOfGroup: boolean;
  /** Long after the message before it. */
  tooLongBefore: boolean;
  /** The first one of a day. */
  hasDay: boolean;
}

const isSameUser = (a?: ChatMessage, b?: ChatMessage) =>
  !!a && !!b && a.user?.type === b.user?.type && a.user?.id === b.user?.id;

/** Asked for each row whenever some of them are drawn. */
const isSameDay = ({ createdAt: a }: ChatMessage, { createdAt: b }: ChatMessage) =>
  a.getDate() === b.getDate() && a.getMonth() === b.getMonth() && a.getFullYear() === b.getFullYear();

/** How a message stands among its neighbours. */
export function describePlace(message: ChatMessage, older?: ChatMessage, newer?: ChatMessage): MessagePlace {
  const tooLongBefore = !!older && message.createdAt.getTime() - older.createdAt.getTime() > PAUSE;
  return {
    tooLongBefore,
    isFirstOfGroup: tooLongBefore || !isSameUser(message, older),
    isLastOfGroup: !isSameUser(message, newer),
    hasDay: message.date.isValid() && (!older || !isSameDay(message, older)),
  };
}
