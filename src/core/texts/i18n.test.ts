import de from '../../../locales/de.json';
import en from '../../../locales/en.json';
import ptBR from '../../../locales/pt-BR.json';
import ru from '../../../locales/ru.json';

import { createI18n, russianPlural } from '@/core/texts/i18n';

test.each([
  ['pt-BR', 'pt', ptBR],
  ['pt-PT', 'pt', en],
  ['ru-RU', 'ru', ru],
  ['de', 'de', de],
  ['en-GB', 'en', en],
  ['ja-JP', 'ja', en],
  ['und', 'en', en],
])('%s sends %s and reads its table', (locale, language, table) => {
  const { t, language: sent } = createI18n(locale);
  expect(sent).toBe(language);
  expect(t('common.done')).toBe(table.common.done);
});

test.each([
  ['one', [1, 21, 101]],
  ['few', [2, 3, 24]],
  ['many', [0, 5, 11, 12, 14, 20, 111]],
  ['other', [1.5]],
])('Russian "%s"', (form, counts) => {
  expect(counts.map(russianPlural)).toEqual(counts.map(() => form));
});
