import type { ChatID, ChatMessage } from '@/store/chats/chatRecords';
import { isOwnSender } from '@/store/chats/renewChat';

/** The oldest unread message. The shop may have written below it while the chat was being opened. */
export const findFirstUnread = (
  newestFirst: Pick<ChatMessage, 'message_id' | 'sender_type'>[],
  unread: number,
): ChatID | undefined =>
  newestFirst.filter(({ sender_type: sender }) => !isOwnSender(sender))[unread - 1]?.message_id;
