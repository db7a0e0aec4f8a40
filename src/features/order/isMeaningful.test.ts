import { isMeaningful } from './isMeaningful';

test.each([
  ['yard', true],
  ['bar', false],
  [' bar ', false],
  ['', false],
])('"%s" explains something: %p', (text, expected) => expect(isMeaningful(text)).toBe(expected));
