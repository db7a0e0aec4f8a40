import { linkPatterns, splitLinks } from './splitLinks';

const rules = Object.values(linkPatterns).map((pattern) => ({ pattern, onPress: () => undefined }));
const linksOf = (text: string) =>
  splitLinks(text, rules)
    .filter(({ rule }) => rule)
    .map((part) => part.text);

test.each([
  ['Write to shop@flowers.example.', ['shop@flowers.example']],
  [
    'Call +7 (912) 345-67-89, or see https://flowers.example/order?id=7445785.',
    ['+7 (912) 345-67-89', 'https://flowers.example/order?id=7445785'],
  ],
  ['Order 7445785 is for 2026, card 4444 4444 4444 4444', []],
  ['Ring 611 22 23 33 or 911-222-333, not 50415 or 123456789', ['611 22 23 33', '911-222-333']],
  ['From 2025-12-25 10 to 26-12-2025 18:30, at 9 10 11 12 13', []],
  ['www.flowers.example (open)', ['www.flowers.example']],
])('%s', (text, links) => {
  expect(linksOf(text)).toEqual(links);
  expect(
    splitLinks(text, rules)
      .map((part) => part.text)
      .join(''),
  ).toBe(text);
});

test('an earlier rule keeps what a later one would find in it', () => {
  const own = { pattern: /https:\/\/flowers\.example\/chat#.+/, onPress: () => undefined };
  const [, link, ...rest] = splitLinks('see https://flowers.example/chat#12 of 79123456789', [own, ...rules]);
  expect(link).toEqual({ text: 'https://flowers.example/chat#12 of 79123456789', rule: own });
  expect(rest).toEqual([]);
});
