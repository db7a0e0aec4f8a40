import type { ChatItem } from '@/store/chats/chatRecords';
import { TYPES } from '@/store/chats/chatTypes';
import { SERVER_STATUS, STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord, OrderStatus } from '@/store/ordersNew/orderTypes';

/** So many unread messages fit below each other: the chat opens with all of them in sight. */
const FEW = 4;

/**
 * The last message is enough to begin with: the others are filled in above it, so that nothing moves. Only a chat that
 * opens further up has to be whole, and the support's, since what stands below it depends on its question.
 */
export const canBegin = ({
  type,
  isOnline,
  messages,
  new_messages_count: unread = 0,
}: Pick<ChatItem, 'type' | 'isOnline' | 'messages' | 'new_messages_count'>): boolean =>
  isOnline || (messages.length > (type === TYPES.SUPPORT ? 1 : 0) && unread <= FEW);

/** Whether a chat may have more messages than came with it: then it came with a full page. */
export const mayHaveEarlier = (count: number, perPage: number): boolean => count >= perPage;

const REFUSED: OrderStatus[] = [STATUS.MISSED_TRANSFER, STATUS.MISSED_REFUSE, STATUS.REFUSED];

/**
 * What a chat with a customer offers: to call them as long as their order is under way, and then to put it away. An order
 * that is still coming may be under way.
 */
export function findChatAction(
  { type, isArchive, is_can_archive: canArchive }: Pick<ChatItem, 'type' | 'isArchive' | 'is_can_archive'>,
  order: OrderRecord | undefined,
  isOrderComing: boolean,
): 'help' | 'call' | 'restore' | 'archive' | undefined {
  if (type === TYPES.DISPUTE) return 'help';
  if (order?.id && Number(order.status) !== SERVER_STATUS.DONE && !REFUSED.includes(order.inAppStatus))
    return 'call';
  if (isArchive) return 'restore';
  return canArchive && !isOrderComing ? 'archive' : undefined;
}

const SHORTEST_QUESTION = 10;

/** Whether the support can do something with a question. */
export const isQuestionComplete = (text: string): boolean => text.trim().length >= SHORTEST_QUESTION;

/** What a badge says of unread messages: no more than its limit, and nothing of none. */
export const describeUnread = (count: number, limit: number): string | undefined =>
  count > 0 ? (count > limit ? `${limit}+` : String(count)) : undefined;
