import { readSuggestion, withPickedBank } from './readSuggestion';

const ROSE = { value: 'Rose', inn: '7701', kpp: '', legal_address: 'Moscow' };

test.each([
  ['a bank', { value: 'Bank', bic: '044', inn: '77' }, 'bank', { bank: 'Bank', bik: '044' }],
  ['a bank without its number', { value: 'Bank', inn: '77' }, 'bank', undefined],
  ['a company', ROSE, 'legal_name', { legal_name: 'Rose', inn: '7701', legaladdress: 'Moscow' }],
  ['a company without its number', { value: 'Rose', bic: '044' }, 'legal_name', undefined],
  [
    'a person',
    { value: 'Lee', inn: '7', type: 'INDIVIDUAL' },
    'inn',
    { legal_name: 'Lee', inn: '7', face: 'Lee' },
  ],
  ['nothing', undefined, 'inn', undefined],
])('what a suggestion brings: %s', (_name, found, mode, fields) =>
  expect(readSuggestion(found, mode)).toEqual(fields),
);

test.each([
  [undefined, 'Old bank'],
  ['Old bank', 'Old bank'],
  ['Old ban', ''],
  ['', ''],
])('with "%s" typed, the bank is "%s"', (typed, bank) =>
  expect(withPickedBank({ bank: 'Old bank', bik: '044' }, typed)).toEqual({ bank, bik: '044' }),
);
