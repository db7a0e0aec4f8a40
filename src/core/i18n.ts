import { I18n } from 'i18n-js';

import { device } from '@/platform/device';

/** One table a language. A table is read only when a text is looked up in it, so a start reads two at most. */
const tables = {
  get en() {
    return require('../../locales/en.json');
  },
  get ru() {
    return require('../../locales/ru.json');
  },
  get uk() {
    return require('../../locales/uk.json');
  },
  get es() {
    return require('../../locales/es.json');
  },
  get az() {
    return require('../../locales/az.json');
  },
  get fr() {
    return require('../../locales/fr.json');
  },
  get hu() {
    return require('../../locales/hu.json');
  },
  get 'pt-BR'() {
    return require('../../locales/pt-BR.json');
  },
  get tr() {
    return require('../../locales/tr.json');
  },
  get pl() {
    return require('../../locales/pl.json');
  },
  get kk() {
    return require('../../locales/kk.json');
  },
  get de() {
    return require('../../locales/de.json');
  },
  get it() {
    return require('../../locales/it.json');
  },
};

export function russianPlural(count: number): 'one' | 'few' | 'many' | 'other' {
  const ones = count % 10;
  const tens = count % 100;
  if (ones === 1 && tens !== 11) return 'one';
  if ([2, 3, 4].includes(ones) && ![12, 13, 14].includes(tens)) return 'few';
  return Number.isInteger(count) ? 'many' : 'other';
}

/** A language tag's language: the part before the region. */
export const languageOf = (locale: string) => (locale === 'und' ? 'en' : locale.split('-')[0]);

export type TextParams = Record<string, string | number>;

export function createI18n(locale: string) {
  const engine = new I18n({}, { locale, defaultLocale: 'en', enableFallback: true });
  // Handed over whole: the engine's own `store` would copy each text one by one.
  engine.translations = tables;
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
