/** The kinds of chats, as the server names them. */
export const TYPES = {
  /** About an order, with its customer. */
  ORDER: 'orders',
  SUPPORT: 'shops',
  /** The notifications bot; read only. */
  BOT: 'shop_bots',
  DISPUTE: 'dispute',
  CLIENT: 'client',
  ARCHIVED: 'shop_client_archive',
} as const;

export type ChatType = (typeof TYPES)[keyof typeof TYPES];
