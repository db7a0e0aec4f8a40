export interface SupportManager {
  id: number | string;
  avatar?: string;
  name?: string;
}

/** What a shop is told about its chats. */
export interface ChatSettings {
  /** How many earlier messages a page holds. */
  chat_message_pagination?: number | string;
  managers?: SupportManager[];
}
