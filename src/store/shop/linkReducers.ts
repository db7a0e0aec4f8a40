import { createReducer, on, take } from '@/core/store/reducerToolkit';
import { SESSIONS } from '@/store/sessionRequests';
import { shopRecord } from '@/store/shop/shopRequests';
import type { Banners } from '@/store/shop/shopRecord';

/** The shop's own document; empty where the one of the settings holds. */
const documentLink = (field: 'offerta_link' | 'privacy_link') =>
  createReducer<string>(
    '',
    take(SESSIONS, ({ shop }) => shop?.[field] || undefined),
  );

export const offertaLink = documentLink('offerta_link');
export const privacyLink = documentLink('privacy_link');

const withoutEmpty = (links: Partial<Banners>) =>
  Object.fromEntries(Object.entries(links).filter(([, link]) => link)) as Partial<Banners>;

export const banners = createReducer<Banners>(
  {
    attributes: false,
    partnersTg: false,
    druvoBanner: false,
    qvSchoolBanner: false,
    partnersTgLink: '',
    attributesLink: '',
    druvoBannerLink: '',
    qvSchoolBannerLink: '',
    sellerBlogLink: '',
  },
  take(shopRecord, ({ banners: shown }) => shown),
  on(SESSIONS, (state, { shop }) => ({
    ...state,
    ...withoutEmpty({
      partnersTgLink: shop?.partners_tg_link,
      attributesLink: shop?.attributes_link,
      druvoBannerLink: shop?.druvoBannerLink,
      qvSchoolBannerLink: shop?.qvSchoolBannerLink,
      sellerBlogLink: shop?.sellerBlogLink,
    }),
  })),
);
