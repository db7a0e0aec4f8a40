export interface SupportManager {
  id: number | string;
  avatar?: string;
  name?: string;
}

/** What a shop answer says about chats. */
export interface ShopWithChat {
  is_ticket_enabled?: boolean | number | string | null;
  misc?: {
    chat?: {
      /** How many earlier messages a page holds. */
      chat_message_pagination?: number | string;
      managers?: SupportManager[];
    };
  };
}
