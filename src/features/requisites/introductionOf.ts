import { t } from '@/core/texts/i18n';
import {
  isArmeniaCountry,
  isAZCountry,
  isBrasilCountry,
  isBYCountry,
  isEUCountry,
  isGBCountry,
  isGeorgiaCountry,
  isKZCountry,
  isRussiaCountry,
  isTRCountry,
  isUAECountry,
  isUkraineCountry,
} from '@/store/shop/countrySelectors';
import type { RootState } from '@/store/types';

interface Introduction {
  title: string;
  text?: string;
  /** Stands over the button that saves. */
  warning?: { title?: string; text: string };
}

const WARNING = { title: t('finance.account_warn_title_eu'), text: t('finance.account_warn_desc_eu') };

const INTRODUCTIONS: [((state: RootState) => boolean)[], Introduction][] = [
  [
    [isEUCountry, isGeorgiaCountry, isTRCountry, isAZCountry, isGBCountry],
    { title: t('finance.choose_method_details'), text: t('finance.choose_method_desc'), warning: WARNING },
  ],
  [
    [isRussiaCountry, isArmeniaCountry],
    {
      title: t('finance.choose_method_details'),
      text: t('finance.account_desc_ru'),
      warning: { text: t('finance.account_warn_ru') },
    },
  ],
  [
    [isUkraineCountry],
    {
      title: t('finance.account_title_ua'),
      text: t('finance.account_desc_ua'),
      warning: { text: t('finance.account_warn_ua') },
    },
  ],
  [
    [isBrasilCountry],
    {
      title: t('finance.title_br'),
      text: t('finance.choose_method_desc'),
      warning: { text: t('finance.banner_text').replace(/\n +/g, '\n') },
    },
  ],
  [[isUAECountry], { title: t('finance.choose_method_details_eu'), warning: WARNING }],
  [
    [isBYCountry],
    {
      title: t('finance.title_br'),
      text: t('finance.account_desc_ua'),
      warning: { text: t('finance.account_warn_ua') },
    },
  ],
  [
    [isKZCountry],
    { title: t('finance.choose_method_details'), text: t('requisites_kz.desc'), warning: WARNING },
  ],
];

const ELSEWHERE: Introduction = { title: t('finance.account_title'), text: t('finance.account_desc') };

/** What the form tells the shops of a country before it asks. */
export const introductionOf = (state: RootState): Introduction =>
  INTRODUCTIONS.find(([countries]) => countries.some((isThere) => isThere(state)))?.[1] ?? ELSEWHERE;
