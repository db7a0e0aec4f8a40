import { findErrors } from './findErrors';

const SHOP = { name: 'Роза', nameEN: 'Rose', email: 'rose@shop.example', phone: '34600000001' };

test.each([
  ['nothing', {}, {}],
  ['blanks for a name', { nameEN: ' ' }, { nameEN: true }],
  ['half an address', { email: 'rose@' }, { email: true }],
  ['no phone and no address', { phone: '', email: '' }, { phone: true, email: true }],
])('what is wrong about a shop: %s', (_name, typed, errors) =>
  expect(findErrors({ ...SHOP, ...typed })).toEqual(errors),
);
