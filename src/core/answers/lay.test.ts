import { lay } from '@/core/answers/lay';
import { flag, list, or, part, record, text, type Reader } from '@/core/answers/readers';

const address = record({ city: text, street: text });
const shop = record({
  name: or(text, ''),
  email: text,
  isOpen: flag,
  tags: list(text),
  address: part(address),
});
const held = {
  name: 'Rosa',
  email: 'a@b.c',
  isOpen: true,
  tags: ['new'],
  address: { city: 'Vigo', street: 'Sol' },
};

test.each<[string, Reader<object>, unknown, object]>([
  ['a whole record', shop, { name: 'Iris', email: null }, { name: 'Iris' }],
  ['a part', part(shop), { name: 'Iris' }, { ...held, name: 'Iris' }],
  ['nothing', part(shop), { name: null, tags: [] }, { ...held, name: '', tags: [] }],
  [
    'nothing that has a value',
    part(shop),
    { email: null, isOpen: null },
    { ...held, email: 'none', isOpen: undefined },
  ],
  ['a part of a part', part(shop), { address: { street: null } }, { ...held, address: { city: 'Vigo' } }],
])('%s is laid over what is held', (_name, read, raw, expected) => {
  expect(lay<object>(held, read(raw)!, { email: 'none' })).toEqual(expected);
});

test('what did not change stays the very same', () => {
  expect(lay<object>(held, part(shop)({ name: 'Rosa', tags: ['new'] })!)).toBe(held);
  const changed = lay<typeof held>(held, { ...structuredClone(held), name: 'Iris' });
  expect(changed.tags).toBe(held.tags);
});
