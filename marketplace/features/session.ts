import { fail, ok, type Answer, type Feature } from '../api';
import { within } from '../countries';
import { HERE } from '../here';
import { live } from '../live';
import { currentOrdersOf } from '../orderDesk';
import { push } from '../push';
import { agreementOf } from '../state/termsChangesAgreement';
import { helpArticles } from '../state/help';
import { countryOf, shops } from '../state/shops';
import { findUserByPhone, tokenOf, type User } from '../state/users';

export const CODE = '1234';
const SHORTEST_PHONE = 8;

/** What login, session check and registration answer. */
export const describeSession = (user: User) => within(countryOf(shops[user.shopId]), () => describe(user));

function describe(user: User) {
  const shop = shops[user.shopId];
  return {
    m_id: user.id,
    token: tokenOf(user),
    name: user.name,
    photo: user.photo,
    role: String(user.role),
    currency: shop.currency,
    canSkipStatuses: '0',
    has_new_version: false,
    actual_version: '0.1.0',
    is_deprecated_version: false,
    limits: shop.limits,
    is_ticket_enabled: true,
    isOnlyQvDelivery: shop.isOnlyQvDelivery,
    moderation: shop.moderationStatus !== 2,
    moderation_requested: shop.moderation_requested,
    docs: agreementOf(user),
    zero_commission_blog_link: `${HERE}/pages/selling-without-a-fee`,
    articles: helpArticles,
    orders: { actual: currentOrdersOf(user) },
    shop: {
      id: shop.id,
      name: shop.name,
      phone: shop.phone,
      country: shop.country,
      city: shop.city,
      reg_time: shop.reg_time,
      ban: shop.ban,
      selfBan: shop.selfBan,
      canUnban: shop.canUnban,
      shop_catalog_link: { app_link: shop.url, mobile_link: shop.url },
      offerta_link: `${HERE}/pages/terms-of-service`,
      privacy_link: `${HERE}/pages/personal-data`,
      partners_tg_link: `${HERE}/pages/partner-chat`,
      attributes_link: `${HERE}/pages/shop-merchandise`,
      druvoBannerLink: `${HERE}/pages/partner-chain`,
      qvSchoolBannerLink: `${HERE}/pages/seller-school`,
      sellerBlogLink: `${HERE}/pages/seller-blog`,
      photo: shop.photo,
      chat_id: shop.support_chat_id,
      chat_bot_id: shop.bot_chat_id,
    },
  };
}

const sendCode = (phone: string): Answer => {
  if (phone.length < SHORTEST_PHONE) return fail('Check the phone number');
  console.log(`The code for +${phone} is ${CODE}`);
  return ok(true);
};

export const session: Feature = (api) => {
  api.open.get('second', 'auth/sendSms/', ({ text }) => sendCode(text('phone')));
  api.open.get('second', 'auth/sendWhatsApp/', ({ text }) => sendCode(text('phone')));

  api.open.get('main', 'manager/login/', ({ text }) => {
    if (text('code') !== CODE) return fail('Wrong code. Check it and try again', { hideError: true });
    const user = findUserByPhone(text('phone'));
    return user ? ok(describeSession(user)) : fail('Nobody works under this number');
  });

  api.post('main', 'manager/checkAccess/', ({ user }) => ok(describeSession(user)));
  api.post('main', 'manager/removeToken/', ({ text }) => {
    push.forget(text('token'));
    return ok();
  });

  api.get('second', 'chat/token/', ({ user }) => ok(live.invite(user)));
};
