/** The kinds of chats, as the server names them. */
export const TYPES = {
  ORDER: 'orders',
  SUPPORT: 'shops',
  BOT: 'shop_bots',
  DISPUTE: 'dispute',
  CLIENT: 'client',
  ARCHIVED: 'shop_client_archive',
} as const;
