import { readNumber, spellDecimal, spellNumbers } from './readNumber';

test.each<[string, number, string[]]>([
  ['12', 12, []],
  ['1,5', 1.5, []],
  ['0.125', 0.125, []],
  ['1.2345', 1.2345, []],
  ['1.200', NaN, ['1200', '1.2']],
  ['1,000', NaN, ['1000', '1']],
  ['1.255', NaN, ['1255', '1.2550']],
  ['1.200,5', NaN, ['1200.5']],
  ['1.200.000', NaN, ['1200000']],
  ['much', NaN, []],
])('"%s" means %d, or one of %j', (typed, number, spellings) => {
  expect(readNumber(typed)).toBe(number);
  expect(spellNumbers(typed)).toEqual(spellings);
  spellings.forEach((spelling) => expect(readNumber(spelling)).toBeGreaterThan(0));
});

test.each(['1.255', '1.200', '12.5', '0.125', '1200', ''])('the server’s "%s" stays what it is', (sent) =>
  expect(readNumber(spellDecimal(sent))).toBe(Number(sent)),
);
