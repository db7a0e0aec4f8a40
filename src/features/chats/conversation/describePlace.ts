import { dayjs } from '@/core/time/dayjs';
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

export const isSameUser = (a?: ChatMessage, b?: ChatMessage) =>
  !!a && !!b && a.user?.type === b.user?.type && String(a.user?.id) === String(b.user?.id);

const isSameDay = (a: ChatMessage, b: ChatMessage) => dayjs(a.createdAt).isSame(b.createdAt, 'day');

/** How a message stands among its neighbours. */
export function describePlace(message: ChatMessage, older?: ChatMessage, newer?: ChatMessage): MessagePlace {
  const tooLongBefore = !!older && message.createdAt.getTime() - older.createdAt.getTime() > PAUSE;
  return {
    tooLongBefore,
    isFirstOfGroup: tooLongBefore || !isSameUser(message, older),
    isLastOfGroup: !isSameUser(message, newer),
    hasDay: !older || !isSameDay(message, older),
  };
}
