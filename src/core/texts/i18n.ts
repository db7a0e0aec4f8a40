import { I18n } from 'i18n-js';

import { textTables } from '@/core/texts/textTables';
import { device } from '@/platform/device';

export function russianPlural(count: number): 'one' | 'few' | 'many' | 'other' {
  const ones = count % 10;
  const tens = count % 100;
  if (ones === 1 && tens !== 11) return 'one';
  if ([2, 3, 4].includes(ones) && ![12, 13, 14].includes(tens)) return 'few';
  return Number.isInteger(count) ? 'many' : 'other';
}

/** A language tag's language: the part before the region. */
const languageOf = (locale: string) => (locale === 'und' ? 'en' : locale.split('-')[0]);

type TextParams = Record<string, string | number>;

export function createI18n(locale: string) {
  const engine = new I18n({}, { locale, defaultLocale: 'en', enableFallback: true });
  // Handed over whole: the engine's own `store` would copy each text one by one.
  engine.translations = textTables;
  engine.pluralization.register('ru', (_engine, count) => [russianPlural(count)]);
  return {
    /** The device's locale, by which the tables are searched. */
    locale,
    /** What requests send as `lang`. */
    language: languageOf(locale),
    t: (key: string, params?: TextParams): string => engine.t(key, params),
  };
}

export const i18n = createI18n(device.locale);

export const t = i18n.t;
