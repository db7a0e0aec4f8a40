import {
  anything,
  dictionary,
  flag,
  id,
  integer,
  list,
  record,
  text,
  type Content,
} from '@/core/answers/readers';
import { faqArticle } from '@/store/faq/faqRequests';

/** The shop of a session answer. */
export const sessionShop = record({
  id: integer,
  name: text,
  phone: text,
  country: integer,
  city: text,
  reg_time: integer,
  ban: flag,
  selfBan: flag,
  canUnban: flag,
  shop_catalog_link: record({ app_link: text, mobile_link: text }),
  offerta_link: text,
  privacy_link: text,
  partners_tg_link: text,
  attributes_link: text,
  druvoBannerLink: text,
  qvSchoolBannerLink: text,
  sellerBlogLink: text,
  photo: text,
  chat_id: id,
  chat_bot_id: id,
});
export type SessionShop = Content<typeof sessionShop>;

/** The result of a login, a session check and a registration. */
export const sessionResult = record({
  m_id: integer,
  token: text,
  name: text,
  photo: text,
  role: integer,
  currency: text,
  canSkipStatuses: flag,
  has_new_version: flag,
  actual_version: text,
  is_deprecated_version: flag,
  limits: integer,
  is_ticket_enabled: flag,
  isOnlyQvDelivery: flag,
  card_number: text,
  moderation: flag,
  moderation_requested: flag,
  articles: list(faqArticle),
  docs: record({ dismissed_at: text, dismiss_expire_at: text, status: integer }),
  zero_commission_blog_link: text,
  /** Only their ids are read here. */
  orders: record({ actual: list(dictionary(anything)) }),
  shop: sessionShop,
});
export type SessionResult = Content<typeof sessionResult>;
