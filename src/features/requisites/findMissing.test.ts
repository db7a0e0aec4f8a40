import type { FinanceAccount, FounderRecord } from '@/store/financeNew/types';

import { findMissing } from './findMissing';
import { brFields_1 } from './tables/brazil';
import { esFields_1 } from './tables/spain';
import { kzFields_2 } from './tables/kazakhstan';
import type { RequisitesTable } from './tables/RequisitesTable';
import { russianFields_0 } from './tables/russia';

const DIRECTOR = { isManagerFounder: true } as FounderRecord;
const EMPTY = { full_name: '', iin: '', document_type: '1' } as FounderRecord;
const NAMED = { ...EMPTY, full_name: 'Ким Анна' };
const COMPLETE = {
  ...NAMED,
  full_name_latin: 'Kim Anna',
  birth_date: '01.02.1990',
  birth_place: 'Алматы',
  citizenship: 'Казахстан',
  iin: '900201400123',
  document_number: '041',
  document_issued_by: 'МВД',
  document_issue_date: '01.02.2020',
  document_expiry_date: '01.02.2030',
};

const founders = (...list: FounderRecord[]) => ({ founders: list });

const CASES: [string, RequisitesTable, FinanceAccount, string | undefined][] = [
  ['a blank text', russianFields_0, { legal_name: 'Rose', inn: ' ' }, 'inn'],
  ['a field that may stay empty', russianFields_0, { kpp: '' }, undefined],
  ['what the account lacks', russianFields_0, {}, undefined],
  ['what the marketplace holds as nothing', russianFields_0, { inn: null }, undefined],
  ['a rate is always chosen', russianFields_0, { nds: '' }, undefined],
  ['the rate that is kept elsewhere', esFields_1, { nds: '' }, undefined],
  ['the first of several', brFields_1, { address_city: '', cnpj: '' }, 'cnpj'],
  ['no founders', kzFields_2, {}, 'founders'],
  ['only the director', kzFields_2, founders(DIRECTOR), undefined],
  ['an empty founder beside the director', kzFields_2, founders(DIRECTOR, EMPTY), undefined],
  ['a half-told founder beside the director', kzFields_2, founders(DIRECTOR, NAMED), 'founders'],
  ['only an empty founder', kzFields_2, founders(EMPTY), 'founders'],
  ['an empty founder beside a complete one', kzFields_2, founders(COMPLETE, EMPTY), undefined],
];

test.each(CASES)('what is missing: %s', (_name, table, account, missing) => {
  expect(findMissing(table, account)?.item.name).toBe(missing);
});
