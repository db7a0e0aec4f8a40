import { keep } from '../keep';
import type { Chat } from './Chat';
import { createDemoChats } from './demoChats';

/** How many messages come with a chat, and how many earlier ones with a page. */
export const MESSAGES_PER_PAGE = 20;

export const chats = keep(createDemoChats);

const ids = keep(() => ({ message: 1_000_000, ticket: 7301 }));

export const nextMessageID = () => (ids.message += 1);
export const nextTicketID = () => (ids.ticket += 1);

export const chatsOf = (shopId: number) => chats.filter((chat) => chat.shopId === shopId);

const sumUnread = (list: Chat[]) => list.reduce((sum, { unread }) => sum + unread, 0);

/** The bot's notices are counted nowhere: the app never takes them off a counter either. */
export function countUnread(shopId: number) {
  const active = chatsOf(shopId).filter(({ isArchived, type }) => !isArchived && type !== 'shop_bots');
  const ofType = (wanted: Chat['type']) => active.filter(({ type }) => type === wanted);
  return {
    all: sumUnread(active),
    client: sumUnread(ofType('shop_client')),
    dispute: sumUnread(ofType('dispute')),
    archive: 0,
  };
}
