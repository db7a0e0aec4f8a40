import { formatPhone, isPossiblePhone, readPhone } from './readPhone';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** What the field holds after each key. */
const type = (held: string, text: string, home: string) =>
  [...text].reduce((value, key) => readPhone(value, formatPhone(value) + key, home), held);

const AS_AT_HOME: [home: string, code: string, typed: string, number: string][] = [
  ['RU', '7', '8 916 100 00 03', '79161000003'],
  ['RU', '7', '8 495 123 45 67', '74951234567'],
  ['RU', '7', '8 800 555 35 35', '78005553535'],
  ['BY', '375', '8 029 123 45 67', '375291234567'],
  ['BY', '375', '8 017 212 34 56', '375172123456'],
  ['KZ', '7', '8 701 234 56 78', '77012345678'],
  ['UA', '380', '050 123 45 67', '380501234567'],
  ['AZ', '994', '050 123 45 67', '994501234567'],
  ['AM', '374', '091 123456', '37491123456'],
  ['GE', '995', '0555 12 34 56', '995555123456'],
  ['BR', '55', '0 11 98765 4321', '5511987654321'],
  ['GB', '44', '07400 123456', '447400123456'],
  ['AE', '971', '050 123 4567', '971501234567'],
  ['TR', '90', '0501 234 56 78', '905012345678'],
  ['DE', '49', '0151 23456789', '4915123456789'],
  ['FR', '33', '06 12 34 56 78', '33612345678'],
  ['HU', '36', '06 20 123 4567', '36201234567'],
  ['US', '1', '1 212 555 1234', '12125551234'],
];

describe.each(AS_AT_HOME)('a number of %s', (home, code, typed, number) => {
  test.each([
    ['typed into an empty field', () => type('', typed, home)],
    ['typed behind the calling code', () => type(code, typed, home)],
    ['pasted into an empty field', () => readPhone('', typed, home)],
    ['pasted behind the calling code', () => readPhone(code, code + typed, home)],
    ['typed with its calling code', () => type('', number, home)],
  ])('%s', (_, read) => {
    expect(digitsOf(read())).toBe(number);
  });
});

test.each([
  ['a Belarusian number on a phone from Russia', 'RU', '7', '8 029 123 45 67', '375291234567'],
  ['a Russian number on a phone from Belarus', 'BY', '375', '8 916 100 00 03', '79161000003'],
  ['a Belarusian number on a phone from elsewhere', 'ES', '', '8 029 123 45 67', '375291234567'],
  ['a Chinese number on a phone from Russia', 'RU', '', '86 138 1234 5678', '8613812345678'],
  ['a Japanese number on a phone from Belarus', 'BY', '', '81 90 1234 5678', '819012345678'],
  ['a number as it is dialled from abroad', 'DE', '', '0034 600 111 222', '34600111222'],
  ['an Italian number keeps its 0', 'IT', '39', '06 1234 5678', '390612345678'],
])('%s', (_, home, held, typed, number) => {
  expect(digitsOf(type(held, typed, home))).toBe(number);
});

test.each([
  ['typing goes on', '34 6', '34 60', '34 60'],
  ['a pasted national number keeps the code in front of it', '34', '34600111222', '34600111222'],
  ['a pasted national number without any code', '', '600 111 222', '34600111222'],
  ['a pasted number with its country', '34', '34+7 701 234 56 78', '7 701 234 56 78'],
  ['a pasted number with its country and no plus', '34', '3434600111222', '34600111222'],
  ['a pasted number as it is dialled in Russia', '7', '78 916 100-00-03', '79161000003'],
  ['the same in an empty field', '', '8 916 100 00 03', '79161000003'],
  ['a number of a country whose code begins with 8', '', '+84 912 345 678', '84 912 345 678'],
  ['letters', '34', '34a', '34'],
])('%s', (_, before, text, expected) => {
  expect(readPhone(before, text, 'ES')).toBe(expected);
});

test.each([
  ['34600111222', true],
  ['+34 600 111 222', true],
  ['++34600111222', true],
  ['346001', false],
  ['3460011122233344', false],
  ['+', false],
  ['', false],
])('%j may be a phone number: %s', (phone, isPossible) => {
  expect(isPossiblePhone(phone)).toBe(isPossible);
});

test.each([
  ['79123456789', '7 912 345 67 89'],
  ['+79123456789', '7 912 345 67 89'],
  ['7 912 34', '7 912 34'],
  ['', ''],
])('the phone number %p is shown as %p', (value, shown) => {
  expect(formatPhone(value)).toBe(shown);
});
