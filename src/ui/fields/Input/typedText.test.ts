import { applyRules, DATE_MASK, DIGIT, type TextRules } from './typedText';

const CNPJ = [DIGIT, DIGIT, '.', DIGIT, DIGIT, DIGIT, '/', DIGIT, '-', DIGIT];

const cases: [what: string, rules: TextRules, typed: string, kept: string][] = [
  ['a mask puts its fixed characters between digits', { useMask: DATE_MASK }, '24122026', '24.12.2026'],
  ['a mask adds nothing behind the last digit, so backspace works', { useMask: DATE_MASK }, '24', '24'],
  ['a mask drops what fits no place', { useMask: DATE_MASK }, '2a4-1', '24.1'],
  [
    'a mask takes a pasted text that is in form already',
    { useMask: DATE_MASK },
    '24.12.2026 x',
    '24.12.2026',
  ],
  ['a date with short numbers', { useMask: DATE_MASK }, '1.4.1990', '01.04.1990'],
  ['a short day, as soon as its point is typed', { useMask: DATE_MASK }, '1.', '01.'],
  ['a date that begins with the year', { useMask: DATE_MASK }, '1990-04-12', '12.04.1990'],
  ['a mask with several fixed characters', { useMask: CNPJ }, '1234567', '12.345/6-7'],
  ['special characters would break a form body', { cleanSpecialSymbols: true }, 'a=b#c&d+e', 'abcd+e'],
  ['no Cyrillic', { cleanCyrillic: true }, 'ООО Rose 5', ' Rose 5'],
  ['Cyrillic only', { cyrillicOnly: true }, 'ООО «Роза» Rose 5', 'ООО «Роза»  '],
  ['Cyrillic and digits', { cyrillicNumOnly: true }, 'Роза Rose 5', 'Роза  5'],
  ['Kazakh names in any Cyrillic letters', { kzOnly: true }, 'Қала Їжак Rose 7', 'Қала Їжак  '],
  ['Kazakh and digits', { kzNumOnly: true }, 'Әл w7', 'Әл 7'],
  ['the start comes back when it is deleted', { minValue: '55' }, '5', '55'],
  ['the start comes back when the field is emptied', { minValue: 'ES' }, '', 'ES'],
  ['deleting inside the start loses nothing behind it', { minValue: '55' }, '511', '5511'],
  ['a number pasted without its start gets it', { minValue: '55' }, '11 987', '5511 987'],
  ['what is typed behind the start stays', { minValue: '55' }, '55 11', '55 11'],
];

test.each(cases)('%s', (_what, rules, typed, kept) => {
  expect(applyRules(typed, rules)).toBe(kept);
});
