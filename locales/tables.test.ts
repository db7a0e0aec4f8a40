import { createHash } from 'crypto';
import { readFileSync } from 'fs';
import { join } from 'path';

import { TEXT_PARAMETERS } from '@/core/texts/TEXT_PARAMETERS';

type Tree = { [name: string]: string | Tree };
type Texts = Map<string, string>;

// The README beside it tells what it locks.
type Contract = { translated: string[]; agreed: Record<string, Record<string, string>> };

const load = <T>(name: string): T => JSON.parse(readFileSync(join(__dirname, `${name}.json`), 'utf8')) as T;

const flatten = (tree: Tree, head = '', texts: Texts = new Map()): Texts => {
  for (const [name, value] of Object.entries(tree)) {
    if (typeof value === 'string') texts.set(head + name, value);
    else flatten(value, `${head}${name}.`, texts);
  }
  return texts;
};

const digest = (text: string) => createHash('sha256').update(text).digest('hex').slice(0, 8);

const placeholders = (text: string) => [...new Set(text.match(/\{\{\w+\}\}/g) ?? [])].sort().join(' ');

const contract = load<Contract>('contract');
const english = flatten(load<Tree>('en'));

// A plural entry is a group with the forms `one` and `other`; a lone key `other` is an ordinary text.
const plurals = [...english.keys()]
  .filter((key) => key.endsWith('.one') && english.has(key.replace(/one$/, 'other')))
  .map((key) => key.slice(0, -'.one'.length));

const pluralForms = (code: string) => (code === 'ru' ? ['one', 'few', 'many', 'other'] : ['one', 'other']);

/** The English text that a key answers to: further plural forms answer to `other`. */
const reference = (key: string) => {
  const entry = key.replace(/\.(few|many)$/, '');
  return english.get(entry !== key && plurals.includes(entry) ? `${entry}.other` : key);
};

test('the type check knows the gaps of the English texts', () => {
  const gaps: Record<string, string[]> = {};
  const add = (key: string, names: string[]) => {
    if (names.length > 0) gaps[key] = [...new Set([...(gaps[key] ?? []), ...names])].sort();
  };
  plurals.forEach((entry) => add(entry, ['count']));
  for (const [key, text] of english) {
    const entry = key.replace(/\.(one|other)$/, '');
    add(plurals.includes(entry) ? entry : key, text.match(/(?<=\{\{)\w+(?=\}\})/g) ?? []);
  }
  const known = Object.entries(TEXT_PARAMETERS).map(([key, names]) => [key, [...names].sort()]);
  expect(Object.fromEntries(known)).toEqual(gaps);
});

describe.each(Object.keys(contract.agreed))('text table %s', (code) => {
  let texts: Texts;
  beforeAll(() => {
    texts = flatten(load<Tree>(code));
  });

  it('keeps the texts agreed with the marketplace', () => {
    const changed = Object.entries(contract.agreed[code])
      .filter(([key, expected]) => digest(texts.get(key) ?? '(missing)') !== expected)
      .map(([key]) => key);
    expect(changed).toEqual([]);
  });

  it('has lost no text that every language has', () => {
    const missing = contract.translated.filter((key) => {
      const text = texts.get(key);
      if (text === undefined) return true;
      return text === '' && english.get(key) !== '' && !(key in contract.agreed[code]);
    });
    expect(missing).toEqual([]);
  });

  it('has no key that English lacks', () => {
    expect([...texts.keys()].filter((key) => reference(key) === undefined)).toEqual([]);
  });

  it('uses the placeholders of the English texts', () => {
    const different = [...texts]
      .filter(([key, text]) => text !== '' && placeholders(text) !== placeholders(reference(key) ?? ''))
      .map(([key]) => key);
    expect(different).toEqual([]);
  });

  it('has complete plural entries', () => {
    const forms = (entry: string) =>
      ['zero', 'one', 'two', 'few', 'many', 'other'].filter((form) => texts.has(`${entry}.${form}`));
    const incomplete = plurals.filter((entry) => {
      const present = forms(entry);
      return present.length > 0 && present.join() !== pluralForms(code).join();
    });
    expect(incomplete).toEqual([]);
  });
});
