import { id, integer, list, needed, record, text, type Content } from '@/core/answers/readers';

const supportManager = record({ id: needed(id), avatar: text, name: text });
export type SupportManager = Content<typeof supportManager>;

/** What a shop is told about its chats. */
export const chatSettings = record({
  /** How many earlier messages a page holds. */
  chat_message_pagination: integer,
  managers: list(supportManager),
});
