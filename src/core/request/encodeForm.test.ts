import { encodeForm } from '@/core/request/encodeForm';

test.each([
  ['fields in their order', { b: 1, a: 'x' }, 'b=1&a=x'],
  ['blanks and marks', { 'a b': "d (e)!*'~-_." }, 'a%20b=d%20%28e%29%21%2A%27~-_.'],
  ['other alphabets', { a: 'é' }, 'a=%C3%A9'],
  ['lists and records', { items: [{ name: 'x' }], at: { lat: 1 } }, 'items%5B0%5D%5Bname%5D=x&at%5Blat%5D=1'],
  ['empty, null, absent, false', { a: '', b: null, c: undefined, d: false }, 'a=&b=&d=false'],
])('writes %s', (_, fields, text) => {
  expect(encodeForm(fields)).toBe(text);
});
