import { envConfig } from '@/core/config/envConfig';
import { i18n } from '@/core/texts/i18n';
import { createReducer, on, take } from '@/core/store/reducerToolkit';
import { SESSIONS, serverSettings } from '@/store/sessionRequests';
import { shopRecord } from '@/store/shop/shopRequests';
import type { Banners } from '@/store/shop/shopRecord';

const FOLDERS: Record<string, string> = { ru: 'ru', uk: 'ua' };

/** The marketplace's own page, until the server names another one. */
const documentPage = (name: string) => `${envConfig.API.HOST}${FOLDERS[i18n.language] ?? 'en'}/docs/${name}/`;

const documentLink = (page: string, field: 'offerta_link' | 'privacy_link') =>
  createReducer<string>(
    documentPage(page),
    take(SESSIONS, ({ shop }) => shop?.[field] || undefined),
    take(serverSettings, (settings) => settings[field] || undefined),
  );

export const offertaLink = documentLink('agency-agreement', 'offerta_link');
export const privacyLink = documentLink('personal-data', 'privacy_link');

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
