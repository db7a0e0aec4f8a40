import { isDeepEqual } from '@/core/store/isDeepEqual';
import type { ChatItem, ChatMessage, ChatUser } from '@/store/chats/chatRecords';

const OWN_SENDERS = ['shop', 'manager'];

/** The shop's own messages are never unread. */
export const isOwnSender = (type?: string) => OWN_SENDERS.includes(type ?? '');

/** Another person's messages stand on the other side, also a colleague's. */
export const isWrittenBy = (viewer: number, user?: ChatUser) =>
  isOwnSender(user?.type) && user?.id === viewer;

/**
 * The received messages between those that have come since they were asked for and the earlier ones. Nothing when the
 * two have no message in common: then some may be missing between them.
 */
function joinMessages(held: ChatMessage[], received: ChatMessage[]): ChatMessage[] | undefined {
  const heldByID = new Map(held.map((message) => [message.message_id, message]));
  const ids = new Set(received.map(({ message_id: id }) => id));
  const isReceived = ({ message_id: id }: ChatMessage) => ids.has(id);
  const first = held.findIndex(isReceived);
  if (first < 0) return undefined;
  /** What is drawn already need not be drawn again. */
  const keep = (message: ChatMessage) => {
    const former = heldByID.get(message.message_id);
    const isSame = former && former.text === message.text && isDeepEqual(former.user, message.user);
    return isSame ? former : message;
  };
  return [...held.slice(0, first), ...received.map(keep), ...held.slice(held.findLastIndex(isReceived) + 1)];
}

/**
 * A chat as an answer describes it, with the messages that are held of it. Lists and previews bring only the last one:
 * they take nothing from a chat that the user is in.
 */
export function renewChat(held: ChatItem | undefined, chat: ChatItem, isOpening = false): ChatItem {
  if (!held) return { ...chat, isOnline: isOpening };
  const isOpen = held.isOnline && !isOpening;
  const messages = joinMessages(held.messages, chat.messages) ?? (isOpen ? held.messages : chat.messages);
  const hasNewer = messages[0]?.message_id !== chat.messages[0]?.message_id;
  return {
    ...chat,
    isOnline: isOpening || held.isOnline,
    messages,
    new_messages_count:
      isOpen || (hasNewer && !isOpening) ? held.new_messages_count : chat.new_messages_count,
  };
}
