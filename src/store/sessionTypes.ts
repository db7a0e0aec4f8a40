/** What counts as yes or no: the server writes numbers, texts and booleans. */
export type Flag = boolean | number | string | null;

/** The shop of a session answer. */
export interface SessionShop {
  id: number;
  name?: string;
  phone?: string;
  country: number | string;
  city?: string;
  reg_time?: number | string;
  ban?: Flag;
  selfBan?: Flag;
  canUnban?: number | string;
  shop_catalog_link?: { app_link?: string; mobile_link?: string };
  offerta_link?: string;
  privacy_link?: string;
  partners_tg_link?: string;
  attributes_link?: string;
  druvoBannerLink?: string;
  qvSchoolBannerLink?: string;
  sellerBlogLink?: string;
  photo?: string;
  chat_id?: string | number;
  chat_bot_id?: string | number;
}

/** The result of a login, a session check and a registration. */
export interface SessionResult {
  m_id?: number | string;
  token?: string;
  name?: string;
  photo?: string;
  role: string | number;
  currency?: string;
  canSkipStatuses?: string | number;
  has_new_version?: Flag;
  actual_version?: string;
  is_deprecated_version?: Flag;
  limits?: number | string;
  is_ticket_enabled?: Flag;
  isOnlyQvDelivery?: Flag;
  card_number?: string;
  moderation?: Flag;
  moderation_requested?: Flag;
  articles?: unknown[];
  docs?: { dismissed_at?: number; dismiss_expire_at?: number; status?: number };
  zero_commission_blog_link?: string;
  orders?: { actual?: Record<string, unknown>[] };
  shop: SessionShop;
}
