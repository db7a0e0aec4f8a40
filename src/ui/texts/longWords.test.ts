import { isEmailValid } from '@/core/texts/isEmailValid';
import { readPhone } from '@/core/texts/readPhone';
import { redactURL } from '@/core/request/redact';

import { linkPatterns, splitLinks } from './splitLinks';

const rules = Object.values(linkPatterns).map((pattern) => ({ pattern, onPress: () => undefined }));

/** Whatever people or the marketplace write passes through these. */
const readers: [string, (text: string) => unknown][] = [
  ['links in a message', (text) => splitLinks(text, rules)],
  ['an e-mail address', isEmailValid],
  ['a phone number', (text) => readPhone('34', text, 'ES')],
  ['an address in a log', redactURL],
];

const words = ['a', 'a.', 'a-', '1', '1 ', '+', '@', 'a@', 'a@a.', 'www.', 'http://', '&', '?a', '(', '.,!'];

test.each(readers)('a word of 50,000 letters is read at once: %s', (_, read) => {
  const slow = words.filter((word) => {
    const text = word.repeat(50_000 / word.length);
    const start = performance.now();
    read(text);
    read(`a@${text}!`);
    return performance.now() - start > 700;
  });
  expect(slow).toEqual([]);
});
