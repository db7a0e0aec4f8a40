import { SETTING_INIT_FETCH, SHOP_FETCH } from '@/core/store/actionTypes';
import { envConfig } from '@/core/config/envConfig';
import { i18n } from '@/core/texts/i18n';
import {
  createReducer,
  fulfilled,
  updateMultipleFulfilled,
  updateStateWithApiData,
} from '@/core/store/reducerToolkit';
import { SESSION_TYPES, type SessionResult } from '@/store/sessionTypes';
import type { Banners, ShopRecord } from '@/store/shop/shopRecord';
import { takeFilled } from '@/store/take';

const FOLDERS: Record<string, string> = { ru: 'ru', uk: 'ua' };

/** The marketplace's own page, until the server names another one. */
const documentPage = (name: string) => `${envConfig.API.HOST}${FOLDERS[i18n.language] ?? 'en'}/docs/${name}/`;

const documentLink = (page: string, field: string) =>
  createReducer<string>(documentPage(page), {
    ...takeFilled<string>(SESSION_TYPES, 'shop', field),
    ...takeFilled<string>([SETTING_INIT_FETCH], field),
  });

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
  {
    [fulfilled(SHOP_FETCH)]: updateStateWithApiData((_state, result: ShopRecord | null) => result?.banners),
    ...updateMultipleFulfilled<Banners>(SESSION_TYPES, (_state, result: SessionResult | null) => {
      const shop = result?.shop;
      return withoutEmpty({
        partnersTgLink: shop?.partners_tg_link,
        attributesLink: shop?.attributes_link,
        druvoBannerLink: shop?.druvoBannerLink,
        qvSchoolBannerLink: shop?.qvSchoolBannerLink,
        sellerBlogLink: shop?.sellerBlogLink,
      });
    }),
  },
);
