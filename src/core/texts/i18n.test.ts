import de from '../../../locales/de.json';
import en from '../../../locales/en.json';
import ptBR from '../../../locales/pt-BR.json';
import ru from '../../../locales/ru.json';

import { createI18n, russianPlural, t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { textTables } from '@/core/texts/textTables';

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

test.each([
  ['ru-RU', 21, 'Нужен 21 товар'],
  ['ru-RU', 22, 'Нужно 22 товара'],
  ['ru', 25, 'Нужно 25 товаров'],
  ['en-US', 1, '1 item required'],
  ['en-US', 0, '0 items required'],
])('%s counts %d', (locale, count, text) => {
  expect(createI18n(locale).t('order.need_count_products', { count })).toBe(text);
});

test('a misspelt parameter doesn’t pass the type check', () => {
  // @ts-expect-error The text names `sum`.
  expect(t('finance.withdrawal_limit_error', { summ: 5 })).not.toContain('5');
});

describe('a key', () => {
  const own = {
    empty: '',
    group: { name: 'Name' },
    'with.point': 'Point',
    count: { one: 'One', other: 'Many' },
  };
  const english = {
    empty: 'Text',
    group: 'Group',
    only: 'English {{name}}',
    count: { one: '1', other: '2' },
  };
  let find: ReturnType<typeof createI18n>['findText'];
  beforeAll(() => {
    Object.defineProperty(textTables, 'uk', { value: { test: own } });
    Object.defineProperty(textTables, 'en', { value: { test: english } });
    find = createI18n('uk-UA').findText;
  });

  test.each([
    ['that has an empty text shows nothing', 'empty', ''],
    ['that ends at a group goes on to English', 'group', 'Group'],
    ['that a table lacks goes on to English', 'only', 'English Rose'],
    ['may hold a point', 'with.point', 'Point'],
    ['of a plural entry takes its form by the rule of most tables', 'count', 'Many'],
    ['that runs through a text is not there', 'empty.more', undefined],
    ['that no table has is not there', 'none.at.all', undefined],
  ])('%s', (_, key, text) => {
    expect(find(`test.${key}`, { name: 'Rose', count: 22 })).toBe(text);
  });

  test('that no table has shows its name', () => {
    // @ts-expect-error A misspelt key doesn't pass the type check.
    const key: TextKey = 'common.dnoe';
    expect(createI18n('uk-UA').t(key)).toBe('[missing common.dnoe]');
  });
});
