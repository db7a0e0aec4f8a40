import { generateHashedURI, signedText } from '@/core/request/generateHashedURI';

test.each([
  [
    'values in the order of their keys',
    'order_id=77&lang=en&token=tok&m_id=5&partner_id=1017',
    'en5771017tok',
  ],
  ['digits, capitals, underscore, small letters', 'b=5&_=4&B=2&Z=3&1=1', '12345'],
  ['a key before those that begin with it', 'm_id=2&m=1&m_i=x', '1x2'],
  ['equal keys as they stand', 'a=2&a=1&a=3', '213'],
  ['decoded values', 'a=%D0%B4%20b+c%23', 'д b c#'],
  ['a broken escape as written', 'a=100%&b=%20', '100% '],
  ['lists and records as nothing', 'a=1&ids[0]=5&ids%5B1%5D=6&x[y]=7&z=2', '12'],
  ['a key that is encoded as nothing', 'a%20b=5&c+d=6&e=1', '1'],
  ['a value with an equals sign whole', 'a=b=c&d', 'b=c'],
  ['nothing after a second question mark', 'a=1?b=2', '1'],
])('signs %s', (_, query, text) => {
  expect(signedText(`https://api.example/api2/shop/?${query}`)).toBe(text);
});

test('the signature is a digest made with the key, and the address stays as it was', () => {
  const url = 'https://api.example/api2/order/?order_id=77&lang=en&token=tok&m_id=5&partner_id=1017';
  // Made by another tool.
  expect(generateHashedURI(url)).toBe(`${url}&hash=a4a97ad6585ef4cd270307820f535cba`);
});
