// Loads the files that a page asks for later.
import '@/platform/toolkit';

import { insistOnFile } from '@/core/start/insistOnFile';
import { needFile } from '@/core/start/needFile';
import { device } from '@/platform/device';

/** Texts by their names, in sections. */
export interface TextTable {
  [name: string]: string | TextTable;
}

/** One file a language: a page loads only those that it reads. */
const files: Record<string, () => Promise<{ default: TextTable }>> = {
  en: () => import('../../../locales/en.json'),
  ru: () => import('../../../locales/ru.json'),
  uk: () => import('../../../locales/uk.json'),
  es: () => import('../../../locales/es.json'),
  az: () => import('../../../locales/az.json'),
  fr: () => import('../../../locales/fr.json'),
  hu: () => import('../../../locales/hu.json'),
  'pt-BR': () => import('../../../locales/pt-BR.json'),
  tr: () => import('../../../locales/tr.json'),
  pl: () => import('../../../locales/pl.json'),
  kk: () => import('../../../locales/kk.json'),
  de: () => import('../../../locales/de.json'),
  it: () => import('../../../locales/it.json'),
};

export const textTables: Record<string, TextTable | undefined> = {};

const load = async (code: string) => {
  textTables[code] = (await files[code]()).default;
};

/** Goes on once the page has the words of its language. The English ones, for those that it lacks, may come later. */
export async function withTextTables(start: () => void) {
  const own = [device.locale, device.locale.split('-')[0]].find((code) => code in files) ?? 'en';
  const loading = needFile(() => load(own));
  if (own !== 'en') insistOnFile(() => load('en')).catch(() => undefined);
  await loading;
  start();
}
