import type { TextKey } from '@/core/texts/TextKey';
import type { TextParameters } from '@/core/texts/TEXT_PARAMETERS';
import { textTables, type TextTable } from '@/core/texts/textTables';
import { device } from '@/platform/device';

type Entry = string | TextTable | undefined;
type TextParams = Record<string, string | number>;

export function russianPlural(count: number): 'one' | 'few' | 'many' | 'other' {
  const ones = count % 10;
  const tens = count % 100;
  if (ones === 1 && tens !== 11) return 'one';
  if ([2, 3, 4].includes(ones) && ![12, 13, 14].includes(tens)) return 'few';
  return Number.isInteger(count) ? 'many' : 'other';
}

/** Every other table is written for these forms, whatever its language knows besides. */
const plural = (count: number) => ({ 0: 'zero', 1: 'one' })[count] ?? 'other';

/** A language tag's language: the part before the region. */
const languageOf = (locale: string) => (locale === 'und' ? 'en' : locale.split('-')[0]);

/** A name may hold a point itself, so the whole rest of the key is tried first. */
function findEntry(table: TextTable | undefined, key: string): Entry {
  if (!table || key in table) return table?.[key];
  const point = key.indexOf('.');
  const section = table[key.slice(0, point)];
  return point > 0 && typeof section === 'object' ? findEntry(section, key.slice(point + 1)) : undefined;
}

function chooseForm(entry: Entry, code: string, count?: string | number): Entry {
  if (typeof entry !== 'object' || count === undefined) return entry;
  const form = (code === 'ru' ? russianPlural : plural)(Number(count));
  return entry[form] ?? entry.other;
}

const fillIn = (text: string, params: TextParams) =>
  text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(params[name] ?? ''));

function missing(key: string): string {
  if (textTables.en) return `[missing ${key}]`;
  // The store comes before the words: what it reads at once would stay empty for good.
  if (Object.keys(textTables).length === 0) throw new Error(`The text ${key} is read before there are any`);
  // A page may still be waiting for the English words.
  return '';
}

export function createI18n(locale: string) {
  const codes = [...new Set([locale, languageOf(locale), 'en'])];

  /** A text whose key comes from the server, so that it may not exist. */
  const findText = (key: string, params: TextParams = {}): string | undefined => {
    for (const code of codes) {
      const text = chooseForm(findEntry(textTables[code], key), code, params.count);
      if (typeof text === 'string') return fillIn(text, params);
    }
    return undefined;
  };

  return {
    /** The device's locale, by which the tables are searched. */
    locale,
    /** What requests send as `lang`. */
    language: languageOf(locale),
    findText,
    t: <Key extends TextKey>(key: Key, ...[params]: TextParameters<Key>): string =>
      findText(key, params) ?? missing(key),
  };
}

export const i18n = createI18n(device.locale);

export const { t, findText } = i18n;
