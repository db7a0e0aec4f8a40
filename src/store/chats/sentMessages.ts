import type { Photo } from '@/platform/photos';
import type { OpenChange } from '@/store/changes/reducer';
import type { ChatID, ServerMessage } from '@/store/chats/chatRecords';
import { isWrittenBy } from '@/store/chats/renewChat';

/** By what a text or photo of the user is known again. */
export interface SentMessage {
  chatID: ChatID;
  author: number;
  text?: string;
  photo?: Photo;
  /** The newest message when it was sent. */
  after?: ChatID;
  /** So many equal texts were sent right before, and don't show yet. */
  equals?: number;
}

type Message = Pick<ServerMessage, 'message_id' | 'type' | 'text' | 'user'> & {
  /** The server's stamp, as it sends it or as the phone keeps it. */
  date?: unknown;
  timestamp?: number;
};

/** One photo looks like another here. */
export const isIt = ({ author, text, photo }: SentMessage, message: Message) =>
  isWrittenBy(author, message.user) && (photo ? message.type === 'image' : message.text === text);

/**
 * What was written after a message, of which only the time may have been known; everything when that one isn't there. The
 * newest comes first.
 */
export function listNews<M extends Message>(messages: M[], after: ChatID | undefined): M[] {
  const end = messages.findIndex(({ message_id: id, date, timestamp }) =>
    [id, date, timestamp].includes(after),
  );
  return after === undefined || end < 0 ? messages : messages.slice(0, end);
}

/** Whether what was sent is among the news. */
export const isAmong = (sent: SentMessage, news: Message[]): boolean =>
  news.filter((message) => isIt(sent, message)).length > (sent.equals ?? 0);

/** Whether the messages of its chat already have what is being sent. */
export function isShown({ mark, note }: OpenChange, messages: Message[]): boolean {
  const sent = mark as SentMessage;
  const noted = note as Pick<SentMessage, 'after'> | undefined;
  // A photo goes out once it is known which ones are there.
  if (sent.photo && !noted) return false;
  return isAmong(sent, listNews(messages, sent.after ?? noted?.after));
}
