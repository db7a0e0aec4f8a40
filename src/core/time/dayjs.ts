import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import duration from 'dayjs/plugin/duration';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';

import { i18n } from '@/core/texts/i18n';

/** Only the device's own is read. */
const LANGUAGES: Record<string, (() => unknown) | undefined> = {
  ru: () => require('dayjs/locale/ru'),
  uk: () => require('dayjs/locale/uk'),
  es: () => require('dayjs/locale/es'),
  az: () => require('dayjs/locale/az'),
  fr: () => require('dayjs/locale/fr'),
  hu: () => require('dayjs/locale/hu'),
  'pt-br': () => require('dayjs/locale/pt-br'),
  pt: () => require('dayjs/locale/pt'),
  tr: () => require('dayjs/locale/tr'),
  pl: () => require('dayjs/locale/pl'),
  kk: () => require('dayjs/locale/kk'),
  de: () => require('dayjs/locale/de'),
  it: () => require('dayjs/locale/it'),
};

dayjs.extend(utc);
dayjs.extend(customParseFormat);
dayjs.extend(duration);
dayjs.extend(localizedFormat);

const locale = i18n.locale.toLowerCase();
(LANGUAGES[locale] ?? LANGUAGES[i18n.language])?.();
dayjs.locale(i18n.locale);

/** The date library with the app's plugins and language. Import it from here only. */
export { dayjs };
export type { Dayjs } from 'dayjs';
