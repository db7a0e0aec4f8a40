import {
  dictionary,
  flag,
  integer,
  list,
  listed,
  needed,
  number,
  oneOf,
  or,
  part,
  record,
  takeLeftOut,
  text,
  type Reader,
} from './readers';

const member = record({ id: needed(integer), name: or(text, ''), phone: text });

test.each<[string, Reader<unknown>, unknown, unknown]>([
  ['a text', text, 'a', 'a'],
  ['a number as a text', text, 4242, '4242'],
  ['null as a text', text, null, undefined],
  ['a record as a text', text, {}, undefined],
  ['a sum in a text', number, '12.50', 12.5],
  ['an empty text as a number', number, '', undefined],
  ['a word as a number', number, '12 pcs', undefined],
  ['an id in a text', integer, '7', 7],
  ['a yes', flag, '1', true],
  ['a no', flag, '0', false],
  ['a no as an empty text', flag, '', false],
  ['no answer to a question', flag, null, undefined],
  ['a known code in a text', oneOf(2, 3), '3', 3],
  ['an unknown code', oneOf(2, 3), 4, undefined],
  ['a list numbered from 1', list(integer), { 1: '5', 2: 6 }, [5, 6]],
  ['an empty record sent as a list', dictionary(integer), [], {}],
  ['a record', member, { id: '5', phone: null, more: 1 }, { id: 5, name: '' }],
  ['a record without what it needs', member, { name: 'Ada' }, undefined],
  ['a part', part(member), { id: 5, phone: null }, { id: 5, phone: null }],
  [
    'a part of which the rest is empty',
    part(member),
    { id: 5, name: null, phone: [] },
    { id: 5, name: '', phone: null },
  ],
  ['a part with what can’t be read', part(member), { id: 5, phone: { code: 1 } }, { id: 5 }],
  ['a list with such a record', list(member), [{ name: 'Ada' }, { id: 1 }], [{ id: 1, name: '' }]],
  ['a list of such records alone', list(member), [{ name: 'Ada' }], undefined],
  ['an absent list that the answer is about', listed(member), null, []],
])('%s is read', (_name, read, raw, expected) => expect(read(raw)).toStrictEqual(expected));

test('what is left out is known without what it held', () => {
  takeLeftOut();
  list(member)([{ name: 'Ada' }]);
  expect(takeLeftOut()).toEqual(['a record without id', 'an entry of a list']);
  expect(takeLeftOut()).toEqual([]);
});
